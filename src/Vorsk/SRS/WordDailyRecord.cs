/// <summary>One review of a word, with the delay until the next one. The date is in UTC.</summary>
public sealed class WordDailyRecord(DateTime date, bool success, long reviewDelaySec, SRSData? srs)
{
    public readonly DateTime Date = date;
    public readonly bool Success = success;
    public readonly long ReviewDelaySec = reviewDelaySec;
    public readonly float FloatMasteryLevel = srs?.GetFloatMasteryLevel(reviewDelaySec) ?? 0;

    /// <summary>Clamped to <see cref="DateTime.MaxValue"/>.</summary>
    public DateTime DueDate => ReviewDelaySec < (DateTime.MaxValue - Date).Ticks / TimeSpan.TicksPerSecond
        ? Date.AddTicks(ReviewDelaySec * TimeSpan.TicksPerSecond)
        : DateTime.MaxValue;
}
