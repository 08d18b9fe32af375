namespace Tools;

/// <summary>Series of dates. Each ends with the first date that is not before the end, and has at least one.</summary>
public static class DateTimeUtils
{
    /// <summary>The date that many seconds after the start of the year 1.</summary>
    public static DateTime CreateFromSeconds(long seconds) => new(seconds * TimeSpan.TicksPerSecond);

    public static DateTime[] GenerateMonthlyDateArray(DateTime start, DateTime end) =>
        Series(start.RoundToMonth(), end, static date => date.AddMonths(1));

    public static DateTime[] GenerateWeeklyDateArray(DateTime start, DateTime end) => GenerateDailyDateArray(start, end, 7);

    public static DateTime[] GenerateDailyDateArray(DateTime start, DateTime end, int dayInterval) =>
        Series(start.RoundToDay(), end, date => date.AddDays(dayInterval));

    public static DateTime[] GenerateHourlyDateArray(DateTime start, DateTime end) =>
        Series(start.RoundToHour(), end, static date => date.AddHours(1));

    public static DateTime[] GenerateMinutlyDateArray(DateTime start, DateTime end) =>
        Series(start.RoundToMinutes(), end, static date => date.AddMinutes(1));

    public static DateTime[] GenerateSecondlyDateArray(DateTime start, DateTime end) =>
        Series(start.RoundToSeconds(), end, static date => date.AddSeconds(1));

    private static DateTime[] Series(DateTime first, DateTime end, Func<DateTime, DateTime> next)
    {
        var dates = new List<DateTime> { first };
        while (dates[^1] < end)
            dates.Add(next(dates[^1]));
        return [.. dates];
    }
}
