/*
 * Holds the last known position and scene in memory and converts them to and from a serializable
 * record. Updates only mark the state as unwritten; the file is written when a caller asks for it
 * and something is pending.
 */
using SaveSystem;
using Tools;

namespace RPG2D;

public sealed class SerializablePlayerPositionSavedData
{
    public float X = float.NegativeInfinity;
    public float Y = float.NegativeInfinity;
    public string? S = "";

    /// <summary>A record without a position, so that the player starts at the scene's spawn point.</summary>
    public static SerializablePlayerPositionSavedData UnknownIn(string sceneTag) => new() { S = sceneTag };
}

/// <summary>Where the player last was, and in which scene.</summary>
public sealed class PlayerPositionSavedDataHolder : JsonBasedSaveData<SerializablePlayerPositionSavedData>
{
    /// <summary>The value that means no position is saved.</summary>
    public static readonly Vector2 UnknownPosition = new(float.NegativeInfinity);

    private Vector2 _playerPosition = UnknownPosition;
    private string _sceneTag = "";
    private bool _isWritten = true;

    public Vector2 PlayerWordPosition => _playerPosition;

    public string SceneTag => _sceneTag;

    /// <summary>
    /// Half of negative infinity is still negative infinity, so an X of -1000000 counts as known. Y
    /// is not looked at.
    /// </summary>
    public bool IsUnknow() => _playerPosition.X <= UnknownPosition.X / 2;

    public void UpdatePlayerPosition(Vector2 position, string sceneTag, bool save)
    {
        // A negligible move within the same scene changes neither the stored position nor the
        // flag.
        if (!position.IsAlmostEqualTo(_playerPosition) || sceneTag != _sceneTag)
            (_playerPosition, _sceneTag, _isWritten) = (position, sceneTag, false);
        // If Save returns false, the flag stays false and the next saving call tries again, even
        // without a move.
        if (save && !_isWritten)
            _isWritten = Save();
    }

    /// <summary>
    /// Cleared data counts as written, so clearing alone leaves nothing to save.
    /// </summary>
    protected override void ClearContent() => (_playerPosition, _sceneTag, _isWritten) = (UnknownPosition, "", true);

    protected override void Load(SerializablePlayerPositionSavedData data) =>
        (_playerPosition, _sceneTag) = (new Vector2(data.X, data.Y), data.S ?? "");

    protected override SerializablePlayerPositionSavedData ToSerializableData() =>
        new() { X = _playerPosition.X, Y = _playerPosition.Y, S = _sceneTag };
}
