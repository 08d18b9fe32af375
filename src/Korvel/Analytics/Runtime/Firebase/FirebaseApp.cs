/*
 * Queues events in memory as JSON and posts them in batches of up to 25. LogEvent shortens and
 * cleans what it is given, Send empties the queue without waiting for replies, and SendAndWait
 * empties it while blocking. Both use TakeBatch, which removes events before the request is made,
 * so a failed request loses its batch. Custom keys are stored apart from the queue and go out with
 * exception reports.
 */
using System.Text.Json.Nodes;
using Tools;

namespace Analytics;

/// <summary>Collects events and posts them to the analytics service in batches. What can't be sent is dropped.</summary>
public sealed class FirebaseApp(OnlineSettings.AnalyticsService service, string userId) : IDisposable
{
    private const int LongestQueue = 500, LargestBatch = 25, MostParameters = 25, LongestName = 40, LongestValue = 100;

    private readonly long _sessionId = DateTimeOffset.UtcNow.ToUnixTimeSeconds();
    private readonly Queue<JsonObject> _events = [];
    private readonly Dictionary<string, string> _customKeys = [];
    private readonly CompositeDisposable _requests = [];

    public void SetCustomKey(string key, string value) => _customKeys[key] = value;

    public void LogEvent(string name, params IEnumerable<(string Name, JsonNode Value)> parameters)
    {
        // A full queue drops the new event and keeps the older ones.
        if (_events.Count >= LongestQueue)
            return;

        var values = new JsonObject { ["session_id"] = _sessionId, ["engagement_time_msec"] = 1 };
        // The two values set above count towards the limit, so 25 - 2 = 23 parameters fit and the
        // rest are left out. An exception uses two of those itself, which leaves 21 for custom
        // keys. Only strings are cut; numbers pass unchanged.
        foreach (var (key, value) in parameters.Take(MostParameters - values.Count))
            values[ToName(key)] = value is JsonValue text && text.TryGetValue(out string? whole) ? Cut(whole, LongestValue) : value;
        _events.Enqueue(new() { ["name"] = ToName(name), ["params"] = values });
    }

    /// <summary>
    /// Reports the type and the method of an exception. Its message and stack are not sent, because they may contain paths and
    /// addresses.
    /// </summary>
    public void LogException(Exception exception) => LogEvent(
        "exception",
        [("description", Describe(exception)), ("fatal", 0), .. _customKeys.Select(static key => (key.Key, (JsonNode)key.Value))]);

    /// <summary>Sends all waiting events in the background.</summary>
    public void Send()
    {
        while (_events.Count > 0)
        {
            // Registered before the call starts, so that the completion handler finds it even if
            // the request completes at once.
            var request = new SingleAssignmentDisposable();
            _requests.Add(request);
            request.Disposable = Web.Send(TakeBatch()).Subscribe(static _ => { }, _ => _requests.Remove(request));
        }
    }

    /// <summary>Sends waiting events, blocking for at most a second. Used when the game quits.</summary>
    public void SendAndWait()
    {
        // One time limit covers the whole loop, not each batch.
        using var limit = new CancellationTokenSource(TimeSpan.FromSeconds(1));
        try
        {
            while (_events.Count > 0)
                Web.SendAndWait(TakeBatch(), limit.Token);
        }
        catch (WebFailure)
        {
            // After a failure the remaining events are given up, so that quitting isn't held up by
            // further attempts.
            _events.Clear();
        }
    }

    public void Dispose()
    {
        // Drops unsent events and ends the subscriptions of requests still under way.
        _events.Clear();
        _requests.Dispose();
    }

    private static string Describe(Exception exception)
    {
        // Picks the innermost frame outside the listed namespaces, comparing only the first part:
        // "System.Linq" counts as "System". A type without a namespace is accepted; with no match,
        // only the exception's type name is reported.
        var own = new System.Diagnostics.StackTrace(exception).GetFrames()
            .Select(static frame => frame.GetMethod())
            .FirstOrDefault(static method => method?.DeclaringType?.Namespace?.Split('.')[0] is not ("System" or "Microsoft" or "R3") && method != null);
        return own == null ? exception.GetType().Name : $"{exception.GetType().Name} in {own.DeclaringType?.Name}.{own.Name}";
    }

    private static string ToName(string text) => Cut(string.Concat(text.Select(static letter => char.IsAsciiLetterOrDigit(letter) ? letter : '_')), LongestName);

    /// <summary>
    /// Never splits a surrogate pair: if a cut at 40 would end on the first half of one, 39
    /// characters are kept.
    /// </summary>
    private static string Cut(string text, int length) =>
        text.Length <= length ? text : text[..(char.IsHighSurrogate(text[length - 1]) ? length - 1 : length)];

    private WebCall TakeBatch()
    {
        var events = new JsonArray();
        while (events.Count < LargestBatch && _events.TryDequeue(out var next))
            events.Add(next);

        var body = new JsonObject
        {
            ["client_id"] = userId,
            ["user_id"] = userId,
            ["consent"] = new JsonObject { ["ad_user_data"] = "DENIED", ["ad_personalization"] = "DENIED" },
            ["events"] = events,
        };
        var query = $"measurement_id={Uri.EscapeDataString(service.MeasurementId)}&api_secret={Uri.EscapeDataString(service.ApiSecret)}";
        return WebCall.PostJson($"{service.Address}/mp/collect?{query}", body.ToJsonString());
    }
}
