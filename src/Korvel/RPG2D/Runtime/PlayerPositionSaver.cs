/*
 * Feeds the object's position and scene tag into the shared saved data. Updates record it at a
 * limited rate, while disabling, a closing save slot and unloading data each force a last write.
 * Those last writes happen only after an update has recorded a position and while the data is
 * initialized.
 */
using SaveSystem;
using SceneTools;
using Tools;

namespace RPG2D;

/// <summary>Records the player's position once a second while they move, and again when they leave the scene.</summary>
public sealed class PlayerPositionSaver : Component
{
    /// <summary>Seconds.</summary>
    private const float SaveRate = 1;

    [Authored] private PlayerPositionSavedDataHolder _playerData = null!;
    [Authored] private GameSceneList _gameSceneList = null!;
    /// <summary>Also writes the file each time, not only when the player leaves.</summary>
    [Authored] private bool _autoSave;

    private double _lastSaveTime;
    /// <summary>
    /// Infinitely far away, so that the first comparison counts as a move.
    /// </summary>
    private Vector2 _lastPosition = new(float.PositiveInfinity);
    private string _currentSceneTag = "";
    private bool _isInit;

    public void SavePosition() => SavePosition(save: true);

    public void SavePosition(bool save)
    {
        // Needed when another component, such as PlayerSpawnerFromSavedData, saves before
        // OnStarted has run here.
        if (_currentSceneTag.Length == 0)
            RefreshCurrentSceneTag();

        _playerData.UpdatePlayerPosition(Transform.Position, _currentSceneTag, save);
        (_lastSaveTime, _lastPosition) = (Time.Now, Transform.Position);
    }

    public void SaveIfNeededAndPossible()
    {
        if (_isInit && _playerData.IsInitialized())
            SavePosition();
    }

    public void RefreshCurrentSceneTag() => _currentSceneTag = _gameSceneList.GetTag(Object.Scene.Path) ?? "";

    protected override void OnStarted()
    {
        RefreshCurrentSceneTag();
        SaveManager.OnSlotClosing.Subscribe(_ => SaveIfNeededAndPossible()).AddTo(this);
        _playerData.OnDataUnload.Subscribe(_ =>
        {
            // Must come before the flag is reset, because the save checks it.
            SaveIfNeededAndPossible();
            _isInit = false;
        }).AddTo(this);
    }

    protected override void OnUpdate()
    {
        // A move made too early is not lost: _lastPosition stays as it was, so a later update
        // still sees the difference.
        if (!HasMoved() || Time.Now - _lastSaveTime < SaveRate)
            return;

        _isInit = true;
        SavePosition(_autoSave);
    }

    protected override void OnDisabled() => SaveIfNeededAndPossible();

    private bool HasMoved() => !Transform.Position.IsAlmostEqualTo(_lastPosition);
}
