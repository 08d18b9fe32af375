namespace Tools;

/// <summary>A spawn point, which teleports the player to its position.</summary>
public abstract class SpawnPointHandler : Component
{
    [Authored] private SpawnPoint _spawnPoint = null!;

    public virtual int SpawnPointValue => _spawnPoint.SpawnPointValue;

    /// <summary>True if the point is never blocked, so that it can be used when the saved position is invalid.</summary>
    public virtual bool IsSafe => _spawnPoint.IsInitial;

    public abstract void Teleport();
}
