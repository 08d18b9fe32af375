using System.Net;
using System.Text.Json;
using System.Text.Json.Serialization;
using Tools;

namespace PlayFabHelper;

/// <summary>The protocol of the backend: a JSON request for each call, and an envelope around its result or error.</summary>
internal static class PlayFabClient
{
    private static readonly JsonSerializerOptions Format = new()
    {
        DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingNull,
        RespectNullableAnnotations = true,
        RespectRequiredConstructorParameters = true,
    };

    public static string TitleId => Backend.TitleId;

    private static OnlineSettings.BackendService Backend =>
        OnlineSettings.Instance.Backend ?? throw new InvalidOperationException($"{OnlineSettings.FileName} names no backend.");

    /// <summary>Sends the request when subscribed, with the ticket of the login if one is given.</summary>
    public static Observable<T> Call<T>(string path, object request, LoginResult? login = null) where T : class
    {
        var address = Backend.Address + path;
        return MainThread.InBackground(cancellation =>
        {
            var call = WebCall.PostJson(address, JsonSerializer.Serialize(request, Format));
            if (login != null && path.StartsWith("/File/", StringComparison.Ordinal))
                call.Headers["X-EntityToken"] = login.EntityToken.EntityToken;
            else if (login != null)
                call.Headers["X-Authorization"] = login.SessionTicket;
            return Read<T>(Web.SendAndWait(call, cancellation));
        });
    }

    public static bool IsTicketRefused(PlayFabCustomError failure) => failure.PlayFabError.HttpStatus == (int)HttpStatusCode.Unauthorized;

    private static T Read<T>(WebAnswer answer) where T : class
    {
        Envelope<T>? envelope;
        try
        {
            envelope = JsonSerializer.Deserialize<Envelope<T>>(answer.Body, Format);
        }
        catch (JsonException)
        {
            envelope = null;
        }

        return (answer.Status, envelope) switch
        {
            (200, { data: { } result }) => result,
            ( >= 400, { errorCode: { } code, error: { } name }) => throw new PlayFabCustomError(new((PlayFabErrorCode)code, name, envelope.errorMessage ?? name, answer.Status)),
            _ => throw new WebFailure(WebFailureKind.BadAnswer),
        };
    }

    private sealed record Envelope<T>(T? data = null, int? errorCode = null, string? error = null, string? errorMessage = null) where T : class;
}
