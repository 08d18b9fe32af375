/*
 * Adapts IAnalyticPlatform to the FirebaseApp. On creation it finds the initializer and registers
 * with AnalyticsManager, which keeps the first platform it gets. The LogEvent overloads turn their
 * arguments into "value" and "success" parameters and pass them to Send. App is read anew on each
 * call, so calls do nothing while the service is stopped and work again once it restarts, without
 * registering again.
 */
using System.Text.Json.Nodes;

namespace Analytics;

/// <summary>Forwards analytics events to the service run by the <see cref="FirebaseInitializer"/> on the same object.</summary>
public sealed class FirebasePlatform : Component, IAnalyticPlatform
{
    private FirebaseInitializer? _initializer;

    public bool IsInitialized => _initializer is { IsInitialized: true };

    public string Name => "Firebase";

    public void SetCustomKey(string key, string value) => _initializer?.App?.SetCustomKey(key, value);

    public void LogException(Exception exception) => _initializer?.App?.LogException(exception);

    public void LogEvent(string eventName) => Send(eventName);

    public void LogEvent(string eventName, string value) => Send(eventName, Value(value));

    public void LogEvent(string eventName, double value) => Send(eventName, Value(value));

    public void LogEvent(string eventName, long value) => Send(eventName, ("value", value));

    /// <summary>
    /// A lone flag is sent as "success", not as "value".
    /// </summary>
    public void LogEvent(string eventName, bool value) => Send(eventName, Success(value));

    public void LogEvent(string eventName, string value, bool success) => Send(eventName, Value(value), Success(success));

    public void LogEvent(string eventName, double value, bool success) => Send(eventName, Value(value), Success(success));

    public void LogEvent(string eventName, long value, bool success) => Send(eventName, ("value", value), Success(success));

    protected override void OnCreated()
    {
        // Found before registering, so that the manager never hands out a platform that hasn't
        // looked for its initializer.
        _initializer = this.Get<FirebaseInitializer>();
        AnalyticsManager.Instance.Init(this);
    }

    /// <summary>
    /// A null string is sent as an empty one.
    /// </summary>
    private static (string, JsonNode) Value(string? value) => ("value", value ?? "");

    /// <summary>JSON has no infinite numbers.</summary>
    private static (string, JsonNode) Value(double value) => ("value", double.IsFinite(value) ? value : 0);

    /// <summary>
    /// Flags are sent as the numbers 1 and 0, not as JSON booleans.
    /// </summary>
    private static (string, JsonNode) Success(bool success) => ("success", success ? 1 : 0);

    private void Send(string eventName, params (string, JsonNode)[] parameters) => _initializer?.App?.LogEvent(eventName, parameters);
}
