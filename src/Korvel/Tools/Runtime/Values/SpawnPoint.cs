namespace Tools;

/// <summary>Knows the number of the place at which somebody arrives.</summary>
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

    /// <summary>True for the place at which the player first comes to the scene.</summary>
    public bool IsInitial => _isInitial;
}
