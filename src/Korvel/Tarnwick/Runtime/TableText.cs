namespace Tarnwick;

/// <summary>Parses tables that are written in the code as words separated by white space.</summary>
internal static class TableText
{
    public static IEnumerable<string[]> Rows(string text, int columns) =>
        text.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries).Chunk(columns);

    public static Dictionary<string, string> Pairs(string text) => Rows(text, 2).ToDictionary(row => row[0], row => row[1], StringComparer.Ordinal);
}
