using System.Text;

namespace Engine2D;

/// <summary>Content repeats the same short texts thousands of times; each is made once and then found again, by any thread.</summary>
internal static class NameTable
{
    private const int LongestName = 32;

    private static readonly string?[] Names = new string?[8192];

    public static string Get(ReadOnlySpan<byte> text)
    {
        if (text.Length is 0 or > LongestName)
            return Encoding.UTF8.GetString(text);

        var hash = (uint)text.Length;
        foreach (var letter in text)
            hash = hash * 31 + letter;

        // Threads that meet at a place overwrite each other's text, and both have the right one.
        ref var place = ref Names[hash % Names.Length];
        return place is { } name && Ascii.Equals(text, name) ? name : place = Encoding.UTF8.GetString(text);
    }
}
