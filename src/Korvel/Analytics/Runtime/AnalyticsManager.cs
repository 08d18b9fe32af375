using Tools;

namespace Analytics;

/// <summary>Holds the <see cref="IAnalyticPlatform"/>. Until one is set, events are discarded.</summary>
public sealed class AnalyticsManager : LazySingleton<AnalyticsManager>
{
    private IAnalyticPlatform? _platform;

    public static IAnalyticPlatform CurrentPlatform => Instance.Platform;

    public IAnalyticPlatform Platform => _platform ?? new DummyAnalyticsPlatform();

    public bool IsInit => _platform != null;

    public bool IsInitAndPlatformRunning => _platform is { IsInitialized: true };

    /// <summary>Sets the platform. Later calls are ignored.</summary>
    public void Init(IAnalyticPlatform analyticPlatform) => _platform ??= analyticPlatform;
}
