namespace SaveSystem;

public sealed class SerializableGameDurationSavedData
{
    public long D;
}

/// <summary>How long the slot has been played.</summary>
public sealed class GameDurationSavedDataHolder : JsonBasedSaveData<SerializableGameDurationSavedData>
{
    /// <summary>A hundred years. A larger or negative value means a damaged file and is read as 0.</summary>
    private const long MostSeconds = 100 * 365 * TimeSpan.SecondsPerDay;

    private long _gameDurationSec;

    public TimeSpan Duration => TimeSpan.FromSeconds(_gameDurationSec);

    /// <summary>Reads the play time of any slot; zero if it is missing.</summary>
    public TimeSpan ReadDuration(string saveDirectory) => TimeSpan.FromSeconds(SecondsOf(FindData(saveDirectory)));

    public void IncrementGameDuration(long deltaInSec, bool save)
    {
        _gameDurationSec += deltaInSec;
        if (save)
            Save();
    }

    protected override void ClearContent() => _gameDurationSec = 0;

    protected override void Load(SerializableGameDurationSavedData data) => _gameDurationSec = SecondsOf(data);

    protected override SerializableGameDurationSavedData ToSerializableData() => new() { D = _gameDurationSec };

    private static long SecondsOf(SerializableGameDurationSavedData? data) => data is { D: > 0 and <= MostSeconds } ? data.D : 0;
}
