/*
 * Registers POST calls that share one path: ForAnybody counts the sender and ForPlayer finds the
 * ticket's owner, then Read parses the body and the handler runs. Map wraps the result, or a
 * Refusal thrown on the way, into the JSON envelope. As the limit and the ticket come before Read,
 * a caller refused there never has the body parsed.
 */
using System.Text.Json;
using System.Text.Json.Serialization;
using Microsoft.AspNetCore.WebUtilities;

namespace Server;

/// <summary>What all calls of the protocol share: a JSON request, the caller's ticket, and the envelope around the answer.</summary>
internal sealed class Calls(WebApplication app, Tickets tickets)
{
    private static readonly JsonSerializerOptions Format = new()
    {
        DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingNull,
        RespectNullableAnnotations = true,
        RespectRequiredConstructorParameters = true,
    };

    /// <summary>Maps a call that needs no ticket, rate-limited by sender, and passes the sender.</summary>
    public void ForAnybody<T>(string path, RateLimit limit, Func<string, T, object> answer) => Map(path, async context =>
    {
        var sender = RateLimit.Sender(context);
        limit.Count(sender);
        return answer(sender, await Read<T>(context));
    });

    /// <summary>Maps a call that needs a ticket, and passes the ticket's player.</summary>
    public void ForPlayer<T>(string path, Func<Player, T, object> answer) => Map(path, async context =>
    {
        // The calls under /File/ take the entity ticket, the others the session ticket, each from
        // its own header.
        var header = path.StartsWith("/File/", StringComparison.Ordinal) ? Tickets.EntityHeader : Tickets.SessionHeader;
        var player = tickets.Owner(header, context.Request.Headers[header].ToString());
        return answer(player, await Read<T>(context));
    });

    public static void CheckTitle(string titleId)
    {
        if (titleId != GameServer.TitleId)
            throw new Refusal(ErrorCode.InvalidTitleId, "This server belongs to another game.");
    }

    private static async Task<T> Read<T>(HttpContext context)
    {
        try
        {
            // The JSON literal null parses without an error but gives no request, so it is refused
            // like malformed JSON.
            return await JsonSerializer.DeserializeAsync<T>(context.Request.Body, Format) ?? throw new JsonException();
        }
        catch (JsonException)
        {
            throw new Refusal(ErrorCode.InvalidParams, "The request is not the JSON that this call takes.");
        }
    }

    private void Map(string path, Func<HttpContext, Task<object>> answer) => app.MapPost(path, async context =>
    {
        try
        {
            // The answer is awaited before anything is written, so a Refusal can still set the
            // status.
            await context.Response.WriteAsJsonAsync(new { code = 200, status = "OK", data = await answer(context) }, Format);
        }
        catch (Refusal refusal)
        {
            var code = context.Response.StatusCode = refusal.HttpStatus;
            // "Bad Request" becomes "BadRequest".
            var status = ReasonPhrases.GetReasonPhrase(code).Replace(" ", "", StringComparison.Ordinal);
            await context.Response.WriteAsJsonAsync(
                new { code, status, error = refusal.Code.ToString(), errorCode = (int)refusal.Code, errorMessage = refusal.Message }, Format);
        }
        catch (BadHttpRequestException fault)
        {
            // The server's own fault while reading the request, such as a body that is too large,
            // gets its status but no envelope.
            context.Response.StatusCode = fault.StatusCode;
        }
    });
}
