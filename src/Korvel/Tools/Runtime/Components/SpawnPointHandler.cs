namespace Tools;

/// <summary>Stands where the player can arrive and brings the player there.</summary>
public abstract class SpawnPointHandler : Component
{
    [Authored] private SpawnPoint _spawnPoint = null!;

    public virtual int SpawnPointValue => _spawnPoint.SpawnPointValue;

    /// <summary>True where nothing can be in the way of somebody who has lost theirs.</summary>
    public virtual bool IsSafe => _spawnPoint.IsInitial;

    public abstract void Teleport();
}
