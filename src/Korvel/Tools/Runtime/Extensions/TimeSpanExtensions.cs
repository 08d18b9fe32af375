/*
 * Builds a format string from the seconds upwards, putting each larger unit in front, then applies
 * it to the span once.
 */
using System.Globalization;

namespace Tools;

public static class TimeSpanExtensions
{
    /// <summary>Such as "2d 3h 0min 7s", starting with the largest non-zero unit.</summary>
    public static string ToTimeString(this TimeSpan timeSpan, CultureInfo cultureInfo)
    {
        var format = "{0:%s}s";
        if (timeSpan.Minutes > 0 || timeSpan.Hours > 0)
            format = "{0:%m}min " + format;
        // TotalHours also counts the days, so 2 days and 5 minutes keep a zero: "2d 0h 5min 0s".
        if (timeSpan.TotalHours >= 1)
            format = "{0:%h}h " + format;
        if (timeSpan.Days > 0)
            format = "{0:%d}d " + format;
        return string.Format(cultureInfo, format, timeSpan);
    }

    public static string ToTimeString(this TimeSpan timeSpan, string cultureName) =>
        timeSpan.ToTimeString(CultureInfo.GetCultureInfo(cultureName));
}
