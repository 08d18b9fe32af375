using System.Text;

namespace Engine2D;

/// <summary>Interns the short strings that content repeats thousands of times. Safe on any thread.</summary>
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

        // Threads that race for a slot may overwrite each other's entry, but each still returns the right string.
        ref var place = ref Names[hash % Names.Length];
        return place is { } name && Ascii.Equals(text, name) ? name : place = Encoding.UTF8.GetString(text);
    }
}
