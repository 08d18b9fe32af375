namespace Tools.Story;

/// <summary>One text of the script: in all languages, or Japanese that is the same in all.</summary>
public sealed record ScriptText(string English, string French, string? Japanese = null);

/// <summary>One line of a record: a word with its values, or a text.</summary>
public sealed record ScriptLine(int Number, string Word, string[] Values, ScriptText? Text = null);

/// <summary>A block of lines that describes one thing, such as a person, a conversation or a quest.</summary>
public sealed record ScriptRecord(string File, int Line, string Type, string Key, string[] Values)
{
    public List<ScriptLine> Lines { get; } = [];

    public IEnumerable<ScriptText> Texts => Lines.Where(line => line.Text != null).Select(line => line.Text!);

    public IEnumerable<string[]> All(string word) => Lines.Where(line => line.Word == word).Select(line => line.Values);

    public string[]? One(string word) => All(word).FirstOrDefault();

    public ContentException Error(string fault, int line = 0) => new($"content/Story/Script/{File} line {(line > 0 ? line : Line)}: {fault}");
}

/// <summary>Everything that the writers wrote; the README beside the files explains how.</summary>
public sealed class Script
{
    private readonly ILookup<string, ScriptRecord> _byType;
    private readonly Dictionary<(string, string), ScriptRecord> _byKey = [];

    private Script(List<ScriptRecord> records)
    {
        Records = records;
        _byType = records.ToLookup(record => record.Type);
        foreach (var record in records)
            _byKey.TryAdd((record.Type, record.Key), record);
    }

    /// <summary>In the order of the files and their lines.</summary>
    public IReadOnlyList<ScriptRecord> Records { get; }

    public static Script Read(string folder) => new(
    [
        .. Directory.GetFiles(folder, "*.txt").Order(StringComparer.Ordinal).SelectMany(ReadFile),
    ]);

    public IEnumerable<ScriptRecord> All(string type) => _byType[type];

    public bool Has(string type, string key) => _byKey.ContainsKey((type, key));

    /// <summary>The record that another one names.</summary>
    public ScriptRecord Find(string type, string key, ScriptRecord namedBy) =>
        _byKey.TryGetValue((type, key), out var record) ? record : throw namedBy.Error($"There is no {type} \"{key}\".");

    private static IEnumerable<ScriptRecord> ReadFile(string path)
    {
        var (file, number) = (Path.GetFileName(path), 0);
        ScriptRecord? record = null;
        string? english = null;
        foreach (var line in File.ReadLines(path).Append(""))
        {
            number++;
            if (line.StartsWith('#'))
                continue;

            var words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            var rest = line[(line.IndexOf(' ') + 1)..];
            if (english != null && (words.Length == 0 || words[0] != "fr"))
                throw record!.Error("A French line must follow the English one.", number);

            if (words.Length == 0)
            {
                if (record != null)
                    yield return record;
                record = null;
            }
            else if (record == null)
                record = new ScriptRecord(file, number, words[0], words.ElementAtOrDefault(1) ?? "", [.. words.Skip(2)]);
            else if (words[0] == "en")
                english = rest;
            else if (words[0] == "fr")
            {
                record.Lines.Add(new(number, "text", [], new(english ?? throw record.Error("There is no English line above.", number), rest)));
                english = null;
            }
            else if (words[0] == "ja")
                record.Lines.Add(new(number, "text", [], new("", "", rest)));
            else if (words[0] == "sum")
                record.Lines.Add(new(number, "text", [], new(rest, rest)));
            else
                record.Lines.Add(new(number, words[0], words[1..]));
        }
    }
}
