namespace SaveSystem;

public sealed class SerializableGameDurationSavedData
{
    public long D;
}

/// <summary>How long the slot has been played.</summary>
public sealed class GameDurationSavedDataHolder : JsonBasedSaveData<SerializableGameDurationSavedData>
{
    private long _gameDurationSec;

    public TimeSpan Duration => TimeSpan.FromSeconds(_gameDurationSec);

    /// <summary>The time in another slot, none when it does not tell.</summary>
    public TimeSpan ReadDuration(string saveDirectory) => TimeSpan.FromSeconds(FindData(saveDirectory)?.D ?? 0);

    public void IncrementGameDuration(long deltaInSec, bool save)
    {
        _gameDurationSec += deltaInSec;
        if (save)
            Save();
    }

    protected override void ClearContent() => _gameDurationSec = 0;

    protected override void Load(SerializableGameDurationSavedData data) => _gameDurationSec = data.D;

    protected override SerializableGameDurationSavedData ToSerializableData() => new() { D = _gameDurationSec };
}
