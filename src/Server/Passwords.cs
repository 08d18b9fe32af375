/*
 * Hashes passwords for storage and checks them, deriving 32 bytes from the password and a random
 * salt in both cases.
 */
using System.Globalization;
using System.Security.Cryptography;

namespace Server;

/// <summary>Passwords are kept as "rounds:salt:hash" of PBKDF2 with SHA-256.</summary>
internal static class Passwords
{
    public const int Shortest = 6, Longest = 100;

    public static bool IsAllowed(string password) => password.Length is >= Shortest and <= Longest;

    public static string Hash(string password, int rounds)
    {
        var salt = RandomNumberGenerator.GetBytes(16);
        // The rounds are kept with each hash, so changing their number leaves older hashes valid.
        // Base64 has no colon, which keeps the three parts separable.
        return FormattableString.Invariant($"{rounds}:{Convert.ToBase64String(salt)}:{Convert.ToBase64String(Derive(password, salt, rounds))}");
    }

    /// <summary>
    /// Text without exactly three parts matches no password. The comparison takes the same time
    /// wherever the hashes differ.
    /// </summary>
    public static bool Matches(string password, string kept) =>
        kept.Split(':') is [var rounds, var salt, var hash] && CryptographicOperations.FixedTimeEquals(
            Derive(password, Convert.FromBase64String(salt), int.Parse(rounds, CultureInfo.InvariantCulture)), Convert.FromBase64String(hash));

    private static byte[] Derive(string password, byte[] salt, int rounds) => Rfc2898DeriveBytes.Pbkdf2(password, salt, rounds, HashAlgorithmName.SHA256, 32);
}
