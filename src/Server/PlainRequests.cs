using System.Text.Json;

namespace Server;

/// <summary>Requests outside the protocol of <see cref="Calls"/>, from browsers for example. Their answer is the HTTP status.</summary>
internal static class PlainRequests
{
    /// <summary>Refuses a sender's request when it is one too many, and one that is too large, cut short or malformed.</summary>
    public static RequestDelegate Limited(RateLimit limit, RequestDelegate answer) => async context =>
    {
        if (!limit.TryCount(RateLimit.Sender(context)))
        {
            context.Response.StatusCode = StatusCodes.Status429TooManyRequests;
            return;
        }

        try
        {
            await answer(context);
        }
        // Half a surrogate pair in JSON is an invalid operation.
        catch (Exception fault) when (fault is JsonException or InvalidDataException or InvalidOperationException or IOException)
        {
            context.Response.StatusCode = StatusCodes.Status400BadRequest;
        }
    };
}
