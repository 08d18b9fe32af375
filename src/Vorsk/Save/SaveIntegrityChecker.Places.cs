using Carriers;
using RPG2D;
using SaveSystem;
using SceneTools;

// The repairs of the player's saved scene and position.
public sealed partial class SaveIntegrityChecker
{
    /// <summary>Parts of the pond that the player can't leave on foot.</summary>
    private static readonly Area[] KourakuenPond = [new(new Vector2(-11, -5), new Vector2(5, 5)), new(new Vector2(-96, -3), new Vector2(18, 17))];

    [Authored] private GameSceneList _gameSceneList = null!;
    [Authored] private Lazy<LocationDataList> _locationsData = null!;
    [Authored] private SceneReferenceHolder _ritsurinScene = null!;
    [Authored] private SceneReferenceHolder _kourakuenScene = null!;
    [Authored] private SceneReferenceHolder _kurashikiScene = null!;
    [Authored] private SceneTagSaveData _sceneSavedData = null!;
    [Authored] private PassengerCarrierSavedDataHolder _passengerCarrierSavedData = null!;
    [Authored] private PlayerPositionSavedDataHolder _playerPositionSavedData = null!;

    /// <summary>
    /// If the saved scene does not exist, moves the player to the first location with a completed quest in the furthest prefecture.
    /// </summary>
    private void CheckScene(SlotRecords slot)
    {
        if (slot.Read(_sceneSavedData) is not { } saved || _gameSceneList.Exists(saved.Scene))
            return;

        var completed = slot.Read(_questSavedData)?.C ?? [];
        var scene = _locationsData.Value.Value
            .OrderByDescending(static location => location.PrefectureIndex)
            .ThenBy(static location => location.IndexInPrefecture)
            .Where(location => location.Quests.Any(quest => completed.Contains(quest.Key)))
            .Select(static location => location.GetMainScene())
            .FirstOrDefault(static scene => scene != null);
        slot.Write(_sceneSavedData, scene == null ? _sceneSavedData.GetDefaultValue() : new SerializableSceneTagSaveData { Scene = scene.Tag });
    }

    /// <summary>A player saved in a boat resumes on foot, because an update may have moved the water.</summary>
    private void LeavePassengerCarrier(SlotRecords slot)
    {
        if (slot.Read(_passengerCarrierSavedData) is not { C.Length: > 0 } carrier || slot.Read(_sceneSavedData)?.Scene is not { } scene
            || (scene != _ritsurinScene.Tag && scene != _kourakuenScene.Tag && scene != _kurashikiScene.Tag))
            return;

        carrier.C = "";
        slot.Write(_passengerCarrierSavedData, carrier);
        slot.Write(_playerPositionSavedData, SerializablePlayerPositionSavedData.UnknownIn(scene));
    }

    private void LeaveKourakuenPond(SlotRecords slot)
    {
        if (slot.Read(_sceneSavedData)?.Scene == _kourakuenScene.Tag && slot.Read(_playerPositionSavedData) is { } position
            && KourakuenPond.Any(water => water.Contains(new Vector2(position.X, position.Y))))
            slot.Write(_playerPositionSavedData, SerializablePlayerPositionSavedData.UnknownIn(_kourakuenScene.Tag));
    }
}
