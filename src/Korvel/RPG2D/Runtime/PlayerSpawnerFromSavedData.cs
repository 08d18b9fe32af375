using SceneTools;
using Tools;

namespace RPG2D;

/// <summary>Spawns the player at the saved position, or else at the scene's start point.</summary>
public class PlayerSpawnerFromSavedData : Component
{
    [Authored] private GameSceneList _sceneList = null!;
    [Authored] private PlayerPositionSavedDataHolder _playerSavedData = null!;
    [Authored] private SpawnPointVariable _spawnPointVariable = null!;
    [Authored] private string _tag = "Player";
    /// <summary>A position that overlaps these layers is invalid.</summary>
    [Authored] private LayerMask _blockingLayers;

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

    /// <summary>True if the saved position is in this scene and not blocked.</summary>
    public bool IsSavedPositionOk() =>
        !_playerSavedData.IsUnknow() && _sceneList.GetTag(Object.Scene.Path) is { } tag && tag == _playerSavedData.SceneTag
        && CanStandAt(GetSpawnPosition());

    /// <summary>Does nothing if a spawn point was requested for this scene load.</summary>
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

    private bool CanStandAt(Vector2 position)
    {
        var feet = position + (this.Get<Collider>()?.Offset ?? Vector2.Zero);
        if (!float.IsFinite(feet.X + feet.Y) || Scenes.Find<SceneMap>()?.Map.Bounds.Contains(feet) == false)
            return false;

        var found = new List<Collider>();
        PhysicsWorld.FindAt(feet, _blockingLayers, found);
        return found.TrueForAll(static collider => collider.IsTrigger);
    }
}
