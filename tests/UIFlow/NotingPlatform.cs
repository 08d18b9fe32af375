/*
 * Turns each call of the analytics interface into one line of text, its parts joined by single
 * spaces, so that a test can hand an instance to AnalyticsManager and compare the lists
 * afterwards. Keys and events are kept apart, each in the order of the calls.
 */
using Analytics;

namespace Tests.UIFlowTests;

/// <summary>An analytics service that only records its events.</summary>
public sealed class NotingPlatform : IAnalyticPlatform
{
    public List<string> Keys { get; } = [];

    public List<string> Events { get; } = [];

    public bool IsInitialized => true;

    public string Name => "Noting";

    public void SetCustomKey(string key, string value) => Keys.Add($"{key} {value}");

    /// <summary>
    /// Shares the list of the events and keeps only the message, not the type of the exception.
    /// </summary>
    public void LogException(Exception exception) => Events.Add(exception.Message);

    public void LogEvent(string eventName) => Events.Add(eventName);

    public void LogEvent(string eventName, string value) => Events.Add($"{eventName} {value}");

    public void LogEvent(string eventName, double value) => Events.Add($"{eventName} {value}");

    public void LogEvent(string eventName, long value) => Events.Add($"{eventName} {value}");

    public void LogEvent(string eventName, bool value) => Events.Add($"{eventName} {value}");

    public void LogEvent(string eventName, string value, bool success) => Events.Add($"{eventName} {value} {success}");

    public void LogEvent(string eventName, double value, bool success) => Events.Add($"{eventName} {value} {success}");

    public void LogEvent(string eventName, long value, bool success) => Events.Add($"{eventName} {value} {success}");
}
