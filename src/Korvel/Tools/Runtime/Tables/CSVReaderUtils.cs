using System.Text;

namespace Tools;

/// <summary>
/// Reads tables: one row a line, cells between separators, column names in the first line. There is no quoting,
/// so a cell holds neither a separator nor a line break.
/// </summary>
public static class CSVReaderUtils
{
    /// <summary>
    /// Reads the named columns of a file, with the keys returned separately. The first row of each key wins; rows without a key
    /// are dropped.
    /// </summary>
    public static (string Header, List<string> Keys, List<string> Content) LoadKeyContentDataCSV(
        string path, char separator, string keyHeader, string[] headers, string[] skipKeyElements)
    {
        using var file = new StreamReader(path, Encoding.UTF8);
        int[] removed = [];
        var keyIndex = 0;
        var header = FilterHeader(file.ReadLine() ?? "", separator, keyHeader, headers, ref removed, ref keyIndex);

        var (keys, content) = (new List<string>(), new List<string>());
        var dropped = new HashSet<string>(skipKeyElements) { "" };
        while (file.ReadLine() is { } line)
        {
            var key = CellAt(line, separator, keyIndex);
            if (!dropped.Add(key))
                continue;

            keys.Add(key);
            content.Add(FilterContent(line, separator, removed));
        }

        return (header, keys, content);
    }

    /// <summary>The header line without the key column and the unrequested columns. Their indices are returned through the ref parameters.</summary>
    public static string FilterHeader(
        string header, char separator, string keyHeader, string[] headers, ref int[] indexesRemoved, ref int keyHeaderIndex)
    {
        var columns = header.Split(separator);
        var keyIndex = Math.Max(Array.IndexOf(columns, keyHeader), 0);
        keyHeaderIndex = keyIndex;
        indexesRemoved = [.. Enumerable.Range(0, columns.Length).Where(i => i == keyIndex || !headers.Contains(columns[i]))];
        return FilterContent(header, separator, indexesRemoved);
    }

    /// <summary>The line without the cells at those indices.</summary>
    public static string FilterContent(string content, char separator, int[] headersIndexesToIgnore)
    {
        if (headersIndexesToIgnore.Length == 0)
            return content;
        if (headersIndexesToIgnore is [0])
            return content.IndexOf(separator) is >= 0 and var end ? content[(end + 1)..] : "";

        var cells = content.Split(separator);
        var kept = 0;
        for (var i = 0; i < cells.Length; i++)
            if (Array.IndexOf(headersIndexesToIgnore, i) < 0)
                cells[kept++] = cells[i];

        return string.Join(separator, cells, 0, kept);
    }

    private static string CellAt(string line, char separator, int index)
    {
        var start = 0;
        for (; index > 0; index--)
        {
            start = line.IndexOf(separator, start) + 1;
            if (start == 0)
                return "";
        }

        var end = line.IndexOf(separator, start);
        return end < 0 ? line[start..] : line[start..end];
    }
}
