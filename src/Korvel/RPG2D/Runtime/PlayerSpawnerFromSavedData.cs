using SceneTools;
using Tools;

namespace RPG2D;

/// <summary>Puts the player back to where they were when they left the game, or to where the scene begins.</summary>
public class PlayerSpawnerFromSavedData : Component
{
    [Authored] private GameSceneList _sceneList = null!;
    [Authored] private PlayerPositionSavedDataHolder _playerSavedData = null!;
    [Authored] private SpawnPointVariable _spawnPointVariable = null!;
    [Authored] private string _tag = "Player";

    public void RefreshPositionFromSavedData()
    {
        if (!IsSavedPositionOk())
        {
            TeleportToSafestPositionIfPossible();
            return;
        }

        (Transform.Position, Transform.Depth) = (GetSpawnPosition(), 0);
        this.Get<PlayerPositionSaver>()?.SavePosition();
    }

    /// <summary>True when the saved place is in this scene.</summary>
    public bool IsSavedPositionOk() =>
        !_playerSavedData.IsUnknow() && _sceneList.GetTag(Object.Scene.Path) is { } tag && tag == _playerSavedData.SceneTag;

    /// <summary>Does nothing when the way here led to a certain place.</summary>
    public void TeleportToSafestPositionIfPossible()
    {
        if (!_spawnPointVariable.IsDefined)
            Scenes.FindAll<SpawnPointHandler>().Find(point => point.IsSafe && point is ITag tagged && tagged.Tag == _tag)?.Teleport();
    }

    public Vector2 GetSavePosition() => _playerSavedData.PlayerWordPosition;

    public virtual Vector2 GetSpawnPosition() => GetSavePosition();

    protected override void OnStarted()
    {
        if (_playerSavedData.IsInitialized())
            RefreshPositionFromSavedData();
    }
}
