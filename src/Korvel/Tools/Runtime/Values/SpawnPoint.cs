namespace Tools;

/// <summary>Provides the number of a spawn point.</summary>
public interface ISpawnPoint
{
    int SpawnPointValue { get; }
}

/// <summary>A place in a scene at which the player can arrive.</summary>
public sealed class SpawnPoint : DataAsset, ISpawnPoint
{
    [Authored] private int _spawnPoint = 1;
    [Authored] private bool _isInitial;

    public int SpawnPointValue => _spawnPoint;

    /// <summary>True for the point at which the player first enters the scene.</summary>
    public bool IsInitial => _isInitial;
}
