using Tools;

/// <summary>The words that were chosen for today, at this local time.</summary>
public sealed record WordsToReviewToday(DateTime Time, string[]? Keys)
{
    public SerializableDailyCheckData ToSerializableData() => new() { T = Time.ToSeconds(), K = Keys };

    public static WordsToReviewToday? FromSerializableData(SerializableDailyCheckData? data) =>
        data == null ? null : new WordsToReviewToday(DateTimeUtils.CreateFromSeconds(data.T), data.K?.OfType<string>().ToArray());
}

/// <summary>The contents of the slot's daily file.</summary>
public sealed class SerializableDailyCheckData
{
    public long T;
    public string?[]? K;
    /// <summary>The player has been advised to rest on that day.</summary>
    public bool W;
}
