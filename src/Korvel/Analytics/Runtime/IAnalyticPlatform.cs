namespace Analytics;

/// <summary>A service that collects gameplay events and errors.</summary>
public interface IAnalyticPlatform
{
    bool IsInitialized { get; }

    string Name { get; }

    /// <summary>Attaches the value to every later report.</summary>
    void SetCustomKey(string key, string value);

    /// <summary>Reports a non-fatal exception.</summary>
    void LogException(Exception exception);

    void LogEvent(string eventName);

    void LogEvent(string eventName, string value);

    void LogEvent(string eventName, double value);

    void LogEvent(string eventName, long value);

    void LogEvent(string eventName, bool value);

    void LogEvent(string eventName, string value, bool success);

    void LogEvent(string eventName, double value, bool success);

    void LogEvent(string eventName, long value, bool success);
}
