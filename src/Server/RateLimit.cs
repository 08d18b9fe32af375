using System.Net.Sockets;

namespace Server;

/// <summary>Limits the attempts for each key within a period; all counts reset when the period ends.</summary>
internal sealed class RateLimit(int attempts, TimeSpan period, TimeProvider clock)
{
    private readonly Dictionary<string, int> _counts = [];
    private DateTimeOffset _periodEnd;

    /// <summary>The sender's address. One IPv6 user has a whole /64 network, so only that part counts.</summary>
    public static string Sender(HttpContext context) => context.Connection.RemoteIpAddress switch
    {
        { IsIPv4MappedToIPv6: true } mapped => mapped.MapToIPv4().ToString(),
        { AddressFamily: AddressFamily.InterNetworkV6 } address => Convert.ToHexString(address.GetAddressBytes(), 0, 8),
        var address => address?.ToString() ?? "",
    };

    /// <summary>Counts an attempt, and refuses the call when it is one too many.</summary>
    public void Count(string key)
    {
        if (!TryCount(key))
            throw new Refusal(ErrorCode.APIClientRequestRateLimitExceeded, "Too many attempts. Please wait a few minutes.");
    }

    public bool TryCount(string key)
    {
        lock (_counts)
        {
            if (clock.GetUtcNow() >= _periodEnd)
            {
                _counts.Clear();
                _periodEnd = clock.GetUtcNow() + period;
            }

            return (_counts[key] = _counts.GetValueOrDefault(key) + 1) <= attempts;
        }
    }

    public void Forget(string key)
    {
        lock (_counts)
            _counts.Remove(key);
    }
}
