using System.Globalization;

namespace Tools;

public static class DateTimeExtensions
{
    private const string Long = "yyyy-MM-dd HH:mm:ss";

    /// <summary>Converts a UTC date to the device's time zone.</summary>
    public static DateTime ToLocalTimeZone(this DateTime dateTime) =>
        TimeZoneInfo.ConvertTimeFromUtc(DateTime.SpecifyKind(dateTime, DateTimeKind.Utc), Time.Calendar.LocalTimeZone);

    public static string ToInvariantShortString(this DateTime dateTime) => dateTime.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture);

    public static string ToInvariantString(this DateTime dateTime) => dateTime.ToString(Long, CultureInfo.InvariantCulture);

    /// <summary>Parses the format of <see cref="ToInvariantString"/>; <see cref="DateTime.MinValue"/> for any other text.</summary>
    public static DateTime ToInvariantDateTime(this string? str) =>
        DateTime.TryParseExact(str, Long, CultureInfo.InvariantCulture, DateTimeStyles.None, out var dateTime) ? dateTime : DateTime.MinValue;

    /// <summary>Whole seconds since the year 1. The following methods do the same for other units.</summary>
    public static long ToSeconds(this DateTime dateTime) => dateTime.Ticks / TimeSpan.TicksPerSecond;

    public static long ToMinutes(this DateTime dateTime) => dateTime.Ticks / TimeSpan.TicksPerMinute;

    public static long ToHours(this DateTime dateTime) => dateTime.Ticks / TimeSpan.TicksPerHour;

    public static int ToDays(this DateTime dateTime) => (int)(dateTime.Ticks / TimeSpan.TicksPerDay);

    /// <summary>Truncates to the second. The following methods do the same for other units.</summary>
    public static DateTime RoundToSeconds(this DateTime dateTime) => Cut(dateTime, TimeSpan.TicksPerSecond);

    public static DateTime RoundToMinutes(this DateTime dateTime) => Cut(dateTime, TimeSpan.TicksPerMinute);

    public static DateTime RoundToHour(this DateTime dateTime) => Cut(dateTime, TimeSpan.TicksPerHour);

    public static DateTime RoundToDay(this DateTime dateTime) => Cut(dateTime, TimeSpan.TicksPerDay);

    public static DateTime RoundToMonth(this DateTime dateTime) => new(dateTime.Year, dateTime.Month, 1);

    /// <summary>The start of the next Sunday, which is never the same day.</summary>
    public static DateTime RoundToWeek(this DateTime dateTime) => dateTime.RoundToDay().AddDays(7 - (int)dateTime.DayOfWeek);

    public static bool IsToday(this DateTime dateTime) => dateTime.Date == Time.LocalNow.Date;

    private static DateTime Cut(DateTime dateTime, long unit) => new(dateTime.Ticks - dateTime.Ticks % unit);
}
