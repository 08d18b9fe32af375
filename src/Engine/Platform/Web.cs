using System.Net;

namespace Engine2D;

/// <summary>Sends HTTP requests without holding up a frame. Redirects are not followed, and answers are limited in size.</summary>
public static class Web
{
    private static readonly Lazy<HttpClient> Client = new(static () =>
        new(new SocketsHttpHandler { AllowAutoRedirect = false, UseCookies = false, Proxy = new ProxyExceptForLoopback() }) { Timeout = Timeout.InfiniteTimeSpan });

    /// <summary>True for https, and for http to this machine.</summary>
    public static bool IsAllowed(string? address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var uri) && (uri.Scheme == Uri.UriSchemeHttps || (uri.Scheme == Uri.UriSchemeHttp && uri.IsLoopback));

    /// <summary>False when the address is on another machine and this one has no network.</summary>
    public static bool CanReach(string address) =>
        (Uri.TryCreate(address, UriKind.Absolute, out var uri) && uri.IsLoopback) || Device.HasNetwork;

    /// <summary>
    /// Sends the request on subscription. Emits one response of any HTTP status on the main thread, or fails with a
    /// <see cref="WebFailure"/>. Unsubscribing cancels the request.
    /// </summary>
    public static Observable<WebAnswer> Send(WebCall call) => MainThread.InBackground(cancellation => SendAndWait(call, cancellation));

    /// <summary>Blocks until the response arrives, so the main thread may only use it while the game quits.</summary>
    public static WebAnswer SendAndWait(WebCall call, CancellationToken cancellation = default)
    {
        if (!IsAllowed(call.Address))
            throw new WebFailure(WebFailureKind.AddressRefused);

        using var limit = CancellationTokenSource.CreateLinkedTokenSource(cancellation);
        limit.CancelAfter(TimeSpan.FromSeconds(call.TimeoutSec));
        try
        {
            return Exchange(call, limit.Token).GetAwaiter().GetResult();
        }
        catch (OperationCanceledException)
        {
            throw new WebFailure(WebFailureKind.TimedOut);
        }
        catch (Exception fault) when (fault is HttpRequestException or IOException)
        {
            throw new WebFailure(WebFailureKind.NotReached);
        }
    }

    private static async Task<WebAnswer> Exchange(WebCall call, CancellationToken cancellation)
    {
        using var request = new HttpRequestMessage(call.Method, call.Address) { Content = call.Body?.Invoke() };
        foreach (var (name, value) in call.Headers)
            if (value.AsSpan().ContainsAnyExceptInRange(' ', '~') || !request.Headers.TryAddWithoutValidation(name, value))
                throw new WebFailure(WebFailureKind.BadAnswer);

        using var response = await Client.Value.SendAsync(request, HttpCompletionOption.ResponseHeadersRead, cancellation).ConfigureAwait(false);
        using var content = await response.Content.ReadAsStreamAsync(cancellation).ConfigureAwait(false);
        using var body = new MemoryStream();
        var block = new byte[16 * 1024];
        while (await content.ReadAsync(block, cancellation).ConfigureAwait(false) is var count and > 0)
        {
            if (body.Length + count > call.AnswerLimit)
                throw new WebFailure(WebFailureKind.TooLarge);
            body.Write(block, 0, count);
        }

        return new WebAnswer((int)response.StatusCode, body.ToArray());
    }

    /// <summary>The system's proxy. Requests to this machine are not encrypted, so they never go through it.</summary>
    private sealed class ProxyExceptForLoopback : IWebProxy
    {
        public ICredentials? Credentials { get; set; } = HttpClient.DefaultProxy.Credentials;

        public Uri? GetProxy(Uri destination) => HttpClient.DefaultProxy.GetProxy(destination);

        public bool IsBypassed(Uri host) => host.IsLoopback || HttpClient.DefaultProxy.IsBypassed(host);
    }
}
