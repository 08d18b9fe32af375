using Tools;

namespace Analytics;

/// <summary>Keeps the one service that hears what is reported; until there is one, reports go nowhere.</summary>
public sealed class AnalyticsManager : LazySingleton<AnalyticsManager>
{
    private IAnalyticPlatform? _platform;

    public static IAnalyticPlatform CurrentPlatform => Instance.Platform;

    public IAnalyticPlatform Platform => _platform ?? new DummyAnalyticsPlatform();

    public bool IsInit => _platform != null;

    public bool IsInitAndPlatformRunning => _platform is { IsInitialized: true };

    /// <summary>The first service stays for the whole run.</summary>
    public void Init(IAnalyticPlatform analyticPlatform) => _platform ??= analyticPlatform;
}
