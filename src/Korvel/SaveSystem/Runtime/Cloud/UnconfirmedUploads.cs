using System.Security.Cryptography;

namespace SaveSystem;

/// <summary>
/// Keeps a file, outside the slot, for each slot whose last upload was not confirmed. It lists the hashes of archives that may have
/// arrived without a response.
/// </summary>
internal static class UnconfirmedUploads
{
    private const int MostHashes = 8;

    public static bool Exist(string slot) => File.Exists(PathOf(slot));

    public static void Mark(string slot)
    {
        if (!Exist(slot))
            Write(slot, []);
    }

    public static void Add(string slot, byte[] archive) => Write(slot, [.. Hashes(slot).TakeLast(MostHashes - 1), Hash(archive)]);

    public static bool HaveBeenSent(string slot) => Hashes(slot).Length > 0;

    public static bool Contain(string slot, byte[] archive) => Hashes(slot).Contains(Hash(archive));

    public static void Clear(string slot) => FileUtils.DeleteFileIfExisting(PathOf(slot));

    private static string PathOf(string slot) => $"{Files.DataFolder}/Unconfirmed/{Path.GetFileName(slot)}";

    private static string Hash(byte[] archive) => Convert.ToHexString(SHA256.HashData(archive));

    private static string[] Hashes(string slot) => Exist(slot) ? File.ReadAllLines(PathOf(slot)) : [];

    private static void Write(string slot, string[] hashes)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(PathOf(slot))!);
        Files.Write(PathOf(slot), string.Join('\n', hashes));
    }
}
