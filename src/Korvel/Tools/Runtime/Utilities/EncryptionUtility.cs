/*
 * Turns text into the Base64 form of its AES-CBC encrypted UTF-8 bytes, and back. Both directions
 * need the same key and IV, and no state is kept between calls.
 */
using System.Security.Cryptography;
using System.Text;

namespace Tools;

/// <summary>Encrypts short texts against casual reading. Key and IV are Base64 texts of 32 and 16 bytes.</summary>
public static class EncryptionUtility
{
    public static string Encrypt(string plainText, string keyBase64, string ivBase64)
    {
        using var aes = Aes.Create();
        aes.Key = Convert.FromBase64String(keyBase64);
        // EncryptCbc pads with PKCS7 by default, so 16 bytes of text become 32 encrypted bytes.
        return Convert.ToBase64String(aes.EncryptCbc(Encoding.UTF8.GetBytes(plainText), Convert.FromBase64String(ivBase64)));
    }

    public static string Decrypt(string encryptedText, string keyBase64, string ivBase64)
    {
        using var aes = Aes.Create();
        aes.Key = Convert.FromBase64String(keyBase64);
        // Input that isn't Base64 throws a FormatException; padding that doesn't fit, as is usual
        // with a wrong key, throws a CryptographicException.
        return Encoding.UTF8.GetString(aes.DecryptCbc(Convert.FromBase64String(encryptedText), Convert.FromBase64String(ivBase64)));
    }
}
