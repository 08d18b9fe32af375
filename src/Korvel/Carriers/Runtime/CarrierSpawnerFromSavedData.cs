using RPG2D;
using SceneTools;
using Tools;

namespace Carriers;

/// <summary>Restores a carrier and its passengers to the saved position, if the game was saved while aboard.</summary>
public sealed class CarrierSpawnerFromSavedData : Component
{
    [Authored] private PassengerCarrier _carrier = null!;
    [Authored] private CarrierInteractable _relatedInteraction = null!;
    [Authored] private GameSceneList _sceneList = null!;
    [Authored] private PlayerPositionSavedDataHolder _positionSavedData = null!;
    [Authored] private PassengerCarrierSavedDataHolder _carrierData = null!;
    [Authored] private SpawnPointVariable _spawnPointVariable = null!;
    [Authored] private string _tag = "Player";
    [Authored] private bool _delayFrameForInit;

    private bool _hasSpawnPoint;
    private Vector2? _savedPosition;

    /// <summary>
    /// Reads the saved data before any component starts, because the player's spawner overwrites the position and resets the
    /// spawn point.
    /// </summary>
    protected override void OnCreated()
    {
        _hasSpawnPoint = _spawnPointVariable.IsDefined;
        if (!_hasSpawnPoint && !_positionSavedData.IsUnknow() && _sceneList.GetTag(Object.Scene.Path) == _positionSavedData.SceneTag)
            _savedPosition = _positionSavedData.PlayerWordPosition;
    }

    protected override void OnStarted()
    {
        if (_positionSavedData.IsInitialized())
            StartRoutine(Restore());
    }

    private IEnumerator<Wait> Restore()
    {
        if (_delayFrameForInit)
            yield return Wait.EndOfFrame;

        if (_savedPosition is not { } position)
        {
            if (!_hasSpawnPoint)
                Scenes.FindAll<SpawnPointHandler>().Find(point => point.IsSafe && point is ITag tagged && tagged.Tag == _tag)?.Teleport();
            _carrierData.Clear();
        }
        else if (_carrierData.CarrierKey == _carrier.Key)
        {
            (_carrier.Transform.Position, _carrier.Transform.Depth) = (position, 0);
            _relatedInteraction.Boarding();
        }
    }
}
