/*
 * Implements the platform with empty methods, so that AnalyticsManager can hand out an object
 * instead of null and callers can log before a real platform is set.
 */
namespace Analytics;

/// <summary>Collects nothing.</summary>
public sealed class DummyAnalyticsPlatform : IAnalyticPlatform
{
    /// <summary>
    /// Stays false, so a caller that checks it doesn't take the dummy for a running service.
    /// </summary>
    public bool IsInitialized => false;

    public string Name => "Dummy";

    public void SetCustomKey(string key, string value) { }

    public void LogException(Exception exception) { }

    public void LogEvent(string eventName) { }

    public void LogEvent(string eventName, string value) { }

    public void LogEvent(string eventName, double value) { }

    public void LogEvent(string eventName, long value) { }

    public void LogEvent(string eventName, bool value) { }

    public void LogEvent(string eventName, string value, bool success) { }

    public void LogEvent(string eventName, double value, bool success) { }

    public void LogEvent(string eventName, long value, bool success) { }
}
