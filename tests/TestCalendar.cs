namespace Tests;

/// <summary>A calendar whose time only the test moves. Its player lives where it is as late as in UTC.</summary>
public sealed class TestCalendar(DateTime now) : TimeProvider
{
    public DateTime Now { get; set; } = now;

    public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;

    public override DateTimeOffset GetUtcNow() => new(Now, TimeSpan.Zero);
}
