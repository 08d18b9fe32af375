using System.Diagnostics;
using System.Text;

namespace Engine2D;

/// <summary>A tab-separated file with the column names in its first line. The first column is the key, and the first row of each key wins.</summary>
public sealed class Table
{
    private readonly Dictionary<string, TableRow> _byKey = [];
    private readonly List<TableRow> _rows = [];

    private Table(string path) => Path = path;

    public string Path { get; }

    public IReadOnlyList<string> Columns { get; private set; } = [];

    public IReadOnlyList<TableRow> Rows => _rows;

    public TableRow? Find(string key) => _byKey.GetValueOrDefault(key);

    /// <summary>The index of a column. Throws if the table doesn't have it.</summary>
    public int IndexOf(string column)
    {
        for (var i = 0; i < Columns.Count; i++)
            if (Columns[i] == column)
                return i;

        throw ContentException.At(Path + ".tsv", 1, $"There is no column \"{column}\"{Spelling.Suggest(column, Columns)}");
    }

    internal static Table Load(string path)
    {
        var table = new Table(path);
        table.Read();
        Assets.Watch(path + ".tsv", table.Read);
        return table;
    }

    private void Read()
    {
        var lines = Decode(ContentFolder.Read(Path + ".tsv")).Split(["\r\n", "\n", "\r"], StringSplitOptions.None);
        var columns = lines[0].Split('\t');
        if (columns.Distinct().Count() != columns.Length)
            throw ContentException.At(Path + ".tsv", 1, "Two columns have the same name.");

        Columns = columns;
        _rows.Clear();
        _byKey.Clear();
        for (var i = 1; i < lines.Length; i++)
            if (lines[i].Length > 0)
                Add(new TableRow(this, i + 1, lines[i].Split('\t')));
    }

    private void Add(TableRow row)
    {
        if (row.Key.Length == 0)
            LogDropped(row, "it has no key");
        else if (!_byKey.TryAdd(row.Key, row))
            LogDropped(row, $"the key \"{row.Key}\" stands in line {_byKey[row.Key].Line} already");
        else
            _rows.Add(row);
    }

    private string Decode(byte[] text)
    {
        try
        {
            return new UTF8Encoding(false, throwOnInvalidBytes: true).GetString(text).TrimStart('\uFEFF');
        }
        catch (DecoderFallbackException fault)
        {
            throw ContentException.At(Path + ".tsv", 1, "This file is not UTF-8.", fault);
        }
    }

    [Conditional("DEBUG")]
    private void LogDropped(TableRow row, string reason) =>
        Log.Warning($"content/{Path}.tsv line {row.Line} is left out: {reason}.");
}

/// <summary>One line of a table.</summary>
public sealed class TableRow(Table table, int line, string[] cells)
{
    public string Key => cells[0];

    /// <summary>The line in the file, from 1, for messages.</summary>
    public int Line => line;

    public string this[string column] => this[table.IndexOf(column)];

    /// <summary>The cell at a column index; empty if the line is shorter.</summary>
    public string this[int column] => column < cells.Length ? cells[column] : "";
}
