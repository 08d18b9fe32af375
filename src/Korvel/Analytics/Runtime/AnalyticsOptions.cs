using Tools;

namespace Analytics;

/// <summary>The player's option that allows or forbids analytics.</summary>
public sealed class AnalyticsOptions : LazySingleton<AnalyticsOptions>
{
    public readonly BoolOption AnalyticsEnabled = new("analyticsEnabled", true);
}
