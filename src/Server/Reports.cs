/*
 * Receives analytics batches and feedback forms over HTTP and stores them as rows in two tables.
 * Map ties each path to its handler behind a rate limit; the handler checks the request, inserts,
 * and returns a status code that the wrapper puts on the response. The constructor creates both
 * tables, so the handlers can insert without checking for them.
 */
using System.Text.Json;
using System.Text.RegularExpressions;

namespace Server;

/// <summary>Keeps the analytics events and the feedback forms that games send, in the tables "events" and "forms".</summary>
internal sealed partial class Reports
{
    public const string MeasurementId = "kotonoha", FormId = "e/feedback";

    private const int MostEvents = 25, MostParameters = 25, LongestValue = 100;

    private readonly Database _database;
    private readonly TimeProvider _clock;
    private readonly string _apiSecret;

    public Reports(Database database, TimeProvider clock, string apiSecret)
    {
        (_database, _clock, _apiSecret) = (database, clock, apiSecret);
        database.Run("""
            CREATE TABLE IF NOT EXISTS events (time TEXT NOT NULL, client TEXT NOT NULL, name TEXT NOT NULL, parameters TEXT NOT NULL);
            CREATE TABLE IF NOT EXISTS forms (time TEXT NOT NULL, fields TEXT NOT NULL)
            """);
    }

    /// <summary>
    /// GetUtcNow has offset zero and "O" has a fixed width, so these texts sort in time order.
    /// </summary>
    private string Now => _clock.GetUtcNow().ToString("O");

    public void Map(WebApplication app)
    {
        Map("/mp/collect", mostRequests: 300, KeepEvents);
        Map($"/forms/d/{FormId}/formResponse", mostRequests: 10, KeepForm);

        // Runs once per path, so each path gets a RateLimit of its own: 300 posts to one do not
        // use up the 10 of the other.
        void Map(string path, int mostRequests, Func<HttpRequest, Task<int>> keep) => app.MapPost(path, PlainRequests.Limited(
            new RateLimit(mostRequests, TimeSpan.FromMinutes(10), _clock),
            async context => context.Response.StatusCode = await keep(context.Request)));
    }

    /// <summary>
    /// The pattern also refuses a null event, a null name and null parameters, which makes the
    /// later dereferences valid. An empty parameter list passes; a boolean, null, array or object
    /// as a value does not.
    /// </summary>
    private static bool IsValid(Event? sent) =>
        sent is { name: not null, @params.Count: <= MostParameters }
        && Name().IsMatch(sent.name)
        && sent.@params.All(static parameter => Name().IsMatch(parameter.Key) && parameter.Value.ValueKind switch
        {
            JsonValueKind.Number => true,
            JsonValueKind.String => parameter.Value.GetString()!.Length <= LongestValue,
            _ => false,
        });

    /// <summary>
    /// Allows 1 to 40 characters. \z matches only at the very end, whereas $ would also accept a
    /// trailing newline.
    /// </summary>
    [GeneratedRegex(@"^[A-Za-z][A-Za-z0-9_]{0,39}\z")]
    private static partial Regex Name();

    private async Task<int> KeepEvents(HttpRequest request)
    {
        // Checked before the body is read, so a mismatch costs no parsing.
        if (request.Query["measurement_id"] != MeasurementId || request.Query["api_secret"] != _apiSecret)
            return StatusCodes.Status403Forbidden;

        var batch = await JsonSerializer.DeserializeAsync<Batch>(request.Body);
        // One invalid event refuses the whole batch, before anything is written. An empty events
        // array passes and stores nothing.
        if (batch is not { client_id.Length: > 0 and <= LongestValue, events.Length: <= MostEvents } || !batch.events.All(IsValid))
            return StatusCodes.Status400BadRequest;

        // Sum is what runs the inserts, one per event. Now is read for each, so the times within a
        // batch can differ.
        _database.Together(() => batch.events.Sum(sent =>
            _database.Run("INSERT INTO events VALUES ($1, $2, $3, $4)", Now, batch.client_id, sent!.name, JsonSerializer.Serialize(sent.@params))));
        return StatusCodes.Status204NoContent;
    }

    private async Task<int> KeepForm(HttpRequest request)
    {
        // ReadFormAsync throws on any other content type, so this must come first.
        if (!request.HasFormContentType)
            return StatusCodes.Status400BadRequest;

        // ToString joins repeated values with commas: entry.1 sent as "a" and as "b" is kept as
        // "a,b".
        var fields = (await request.ReadFormAsync()).ToDictionary(static field => field.Key, static field => field.Value.ToString());
        if (fields.Count == 0 || !fields.Keys.All(static name => name.StartsWith("entry.", StringComparison.Ordinal)))
            return StatusCodes.Status400BadRequest;

        _database.Run("INSERT INTO forms VALUES ($1, $2)", Now, JsonSerializer.Serialize(fields));
        return StatusCodes.Status200OK;
    }

    private sealed record Batch(string? client_id, Event?[]? events);

    private sealed record Event(string? name, Dictionary<string, JsonElement>? @params);
}
