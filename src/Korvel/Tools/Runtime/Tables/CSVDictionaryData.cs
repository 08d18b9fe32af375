using System.Diagnostics;

namespace Tools;

/// <summary>A column of the table: the key that code uses, and its name in the file.</summary>
public sealed record DictionaryHeader(string Key, string Value);

/// <summary>
/// The rows of one table, and how each becomes an entry. The file is read when the first row is needed,
/// and again after it has changed.
/// </summary>
public abstract class CSVDictionaryData : DataAsset, ICheckedContent
{
    /// <summary>The content path of the table.</summary>
    [Authored] private string _table = "";
    [Authored] private string _keyHeader = "Key";
    [Authored] private DictionaryHeader[] _headers = [];
    [Authored] private string[] _keysToSkip = [];

    private readonly Dictionary<string, int> _headerIndexes = [];
    private (string Key, int Index)[] _columns = [];
    private readonly Subject<Unit> _changed = new();
    private string[] _header = [];
    private string[]? _keys;
    private Dictionary<string, int>? _rows;
    private string[] _content = [];

    /// <summary>Emits when the rows have changed.</summary>
    public Observable<Unit> Changed => _changed;

    /// <summary>The kept columns, without that of the key.</summary>
    public string[] Header
    {
        get
        {
            Import();
            return _header;
        }
    }

    public string[] Keys
    {
        get
        {
            Import();
            return _keys!;
        }
    }

    public int Size => Keys.Length;

    /// <summary>The index of each row by its key.</summary>
    private Dictionary<string, int> Rows
    {
        get
        {
            var keys = Keys;
            if (_rows == null)
            {
                _rows = new(keys.Length);
                for (var i = 0; i < keys.Length; i++)
                    _rows.Add(keys[i], i);
            }

            return _rows;
        }
    }

    private string[] Content
    {
        get
        {
            Import();
            return _content;
        }
    }

    /// <summary>Creates the entry for a row. If this throws, the row is left out.</summary>
    protected abstract object GenerateDictionaryEntry(string key, string content);

    protected abstract char Separator { get; }

    /// <summary>True when an entry is made of its row alone, so that it can be made when it is first read.</summary>
    protected virtual bool MakesEntriesOnDemand => false;

    /// <summary>Looks up the column indices again before a dictionary is built.</summary>
    protected virtual void RefreshIndexesStep() => RefreshIndexes();

    protected virtual void GenerateDictionaryLog() { }

    /// <summary>The names of all columns that the file must have.</summary>
    protected virtual IEnumerable<string> Columns => _headers.Select(header => header.Value);

    public Dictionary<string, object> GenerateDictionary() => GenerateDictionary(Keys, Content);

    public Dictionary<string, T> GenerateDictionary<T>() => GenerateDictionary().ToDictionary(entry => entry.Key, entry => (T)entry.Value);

    public Dictionary<string, object> GenerateDictionary(string[] keys, string[] content)
    {
        var dictionary = new Dictionary<string, object>(keys.Length);
        RefreshIndexesStep();
        GenerateDictionaryLog();
        for (var i = 0; i < keys.Length; i++)
            if (MakeEntry(keys[i], content[i]) is { } entry && !dictionary.TryAdd(keys[i], entry))
                LogDropped(keys[i], "The key stands there already.");

        return dictionary;
    }

    /// <summary>The entries for one <see cref="DictionaryDataVariable"/>, in the current language.</summary>
    internal IReadOnlyDictionary<string, object> GenerateEntries()
    {
        if (!MakesEntriesOnDemand)
            return GenerateDictionary();

        var (keys, content) = (Keys, Content);
        RefreshIndexesStep();
        GenerateDictionaryLog();
        return new EntriesOnDemand(Rows, row => MakeEntry(keys[row], content[row]));
    }

    protected void RefreshIndexes()
    {
        _headerIndexes.Clear();
        foreach (var header in _headers)
            if (Array.IndexOf(Header, header.Value) is >= 0 and var index)
                _headerIndexes.Add(header.Key, index);
        _columns = [.. _headerIndexes.Select(column => (string.Intern(column.Key), column.Value))];
    }

    /// <summary>Called for every cell, usually with a constant string, so it compares by reference first.</summary>
    public int GetHeaderIndex(string headerKey)
    {
        foreach (ref readonly var column in _columns.AsSpan())
            if (ReferenceEquals(column.Key, headerKey))
                return column.Index;

        return _headerIndexes[headerKey];
    }

    /// <summary>The trimmed cell.</summary>
    public string GetStringContent(string headerKey, string[] splitContent) => CellAt(GetHeaderIndex(headerKey), splitContent).Trim();

    /// <summary><see cref="int.MaxValue"/> if the cell is not a number.</summary>
    public int GetIntContent(string headerKey, string[] splitContent) =>
        int.TryParse(GetStringContent(headerKey, splitContent), out var number) ? number : int.MaxValue;

    /// <summary>True for "true" in any case and for every number but 0.</summary>
    public bool GetBoolContent(string headerKey, string[] splitContent)
    {
        var cell = GetStringContent(headerKey, splitContent);
        return int.TryParse(cell, out var number) ? number != 0 : cell.Equals("true", StringComparison.OrdinalIgnoreCase);
    }

    public string GetKey(int index) => Keys[index];

    public string GetContent(int index) => Content[index];

    /// <summary>The index of the first row with the key, or -1.</summary>
    public int GetIndex(string key) => Rows.GetValueOrDefault(key, -1);

    public bool ContainsKey(string key) => GetIndex(key) >= 0;

    public string[] GetHeader() => Header;

    public char GetSeparator() => Separator;

    /// <summary>Rows that can't become entries are logged while the dictionary is built.</summary>
    IEnumerable<(string Field, string Fault)> ICheckedContent.FindFaults()
    {
        GenerateDictionary();
        yield break;
    }

    /// <summary>Spreadsheets leave out the empty cells at the end of a line.</summary>
    protected static string CellAt(int index, string[] splitContent) => index < splitContent.Length ? splitContent[index] : "";

    protected override void OnLoaded() => Forget();

    private void Forget()
    {
        (_keys, _rows) = (null, null);
        _changed.OnNext(default);
    }

    private void Import()
    {
        if (_keys != null)
            return;

        var path = Assets.FileOf(_table + ".tsv", Forget);
        var (header, keys, content) = CSVReaderUtils.LoadKeyContentDataCSV(path, Separator, _keyHeader, [.. Columns], _keysToSkip);
        (_header, _keys, _content) = (header.Split(Separator), [.. keys], [.. content]);
        if (Columns.Except(_header).FirstOrDefault() is { } missing)
            throw new ContentException($"content/{_table}.tsv line 1: {Id} needs a column \"{missing}\"{Spelling.Suggest(missing, File.ReadLines(path).First().Split(Separator))}");
    }

    /// <summary>Null for a row that can't become an entry.</summary>
    private object? MakeEntry(string key, string content)
    {
        try
        {
            return GenerateDictionaryEntry(key, content);
        }
        catch (Exception fault)
        {
            LogDropped(key, fault.Message);
            return null;
        }
    }

    [Conditional("DEBUG")]
    private void LogDropped(string key, string reason) => Log.Warning($"content/{_table}.tsv: \"{key}\" is left out of {Id}. {reason}");
}
