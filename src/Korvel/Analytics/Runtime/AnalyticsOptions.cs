using Tools;

namespace Analytics;

/// <summary>Whether the player lets the game report how it is played.</summary>
public sealed class AnalyticsOptions : LazySingleton<AnalyticsOptions>
{
    public readonly BoolOption AnalyticsEnabled = new("analyticsEnabled", true);
}
