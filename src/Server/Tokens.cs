using System.Security.Cryptography;
using System.Text;

namespace Server;

/// <summary>Random access tokens. The database stores only their hash.</summary>
internal static class Tokens
{
    public static string Draw() => RandomNumberGenerator.GetHexString(64);

    public static byte[] Hash(string token) => SHA256.HashData(Encoding.UTF8.GetBytes(token));
}
