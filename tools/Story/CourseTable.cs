/*
 * Loads a tab-separated table into rows that can be changed in memory, and turns it back into text
 * through ToString and Write.
 */
namespace Tools.Story;

/// <summary>A table of "content/Tables", read as plain text: rows by their keys, cells by the names of their columns.</summary>
public sealed class CourseTable
{
    private readonly string _path;

    public CourseTable(string content, string name)
    {
        _path = Path.Combine(content, "Tables", name + ".tsv");
        var lines = File.ReadAllLines(_path);
        Columns = lines[0].Split('\t');
        foreach (var line in lines.Skip(1))
        {
            // A row with too few cells is filled up with empty ones, and cells beyond the last
            // column are dropped. A key that occurs twice makes Add throw.
            var cells = line.Split('\t');
            Rows.Add(cells[0], Columns.Select((column, i) => (column, Cell: cells.ElementAtOrDefault(i) ?? "")).ToDictionary(pair => pair.column, pair => pair.Cell));
        }
    }

    public string[] Columns { get; }

    /// <summary>
    /// Keeps the order of the file, so ToString writes the rows back in that order.
    /// </summary>
    public OrderedDictionary<string, Dictionary<string, string>> Rows { get; } = [];

    public static string Write(IEnumerable<string[]> rows) => string.Concat(rows.Select(cells => string.Join('\t', cells) + '\n'));

    public override string ToString() =>
        Write(Rows.Values.Select(row => Columns.Select(column => row.GetValueOrDefault(column, "")).ToArray()).Prepend(Columns));
}
