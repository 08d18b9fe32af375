namespace Tools.Story;

/// <summary>One text of the script: in all languages, or Japanese that is the same in all, perhaps with a text below it.</summary>
public sealed record ScriptText(string English, string French, string? Japanese = null);

/// <summary>One line of a record: a word with its values, or a text.</summary>
public sealed record ScriptLine(int Number, string Word, string[] Values, ScriptText? Text = null);

/// <summary>A block of lines that describes one thing, such as a person, a conversation or a quest.</summary>
public sealed record ScriptRecord(string File, int Line, string Type, string Key, string[] Values)
{
    /// <summary>The map name for records that have the same spot in all scenes.</summary>
    public const string Everywhere = "everywhere";

    public List<ScriptLine> Lines { get; } = [];

    /// <summary>The map of a record whose first value is LOCATION.SCENE.SPOT.</summary>
    public string Map => Where[0] == Everywhere ? Everywhere : string.Join('_', Where.Take(2));

    public string? Spot => Where.ElementAtOrDefault(Where[0] == Everywhere ? 1 : 2);

    private string[] Where => Values.FirstOrDefault("").Split('.');

    public IEnumerable<ScriptText> Texts => Lines.Where(line => line.Text != null).Select(line => line.Text!);

    public IEnumerable<string[]> All(string word) => Lines.Where(line => line.Word == word).Select(line => line.Values);

    public string[]? One(string word) => All(word).FirstOrDefault();

    public ContentException Error(string fault, int line = 0) => new($"content/Story/Script/{File} line {(line > 0 ? line : Line)}: {fault}");
}

/// <summary>The parsed story script; the README beside its files explains the format.</summary>
public sealed class Script
{
    private readonly ILookup<string, ScriptRecord> _byType;
    private readonly Dictionary<(string, string), ScriptRecord> _byKey = [];
    private readonly HashSet<string> _readTypes = ["lessons"];
    private Dictionary<string, SortedSet<string>>? _mapsOfNodes;

    private Script(List<ScriptRecord> written, CourseTable lessons)
    {
        Written = written;
        Records = [.. written.Where(static record => record.Type is not ("quest" or "objective" or "lessons")), .. Storyline.Arrange(written, lessons)];
        _byType = Records.ToLookup(record => record.Type);
        foreach (var record in Records)
            _byKey.TryAdd((record.Type, record.Key), record);
    }

    /// <summary>In the order of the files and their lines.</summary>
    public IReadOnlyList<ScriptRecord> Written { get; }

    /// <summary>As <see cref="Written"/>, but the quests come last, as the <see cref="Storyline"/> arranges them.</summary>
    public IReadOnlyList<ScriptRecord> Records { get; }

    public static Script Read(string folder, CourseTable lessons) =>
        new([.. Directory.GetFiles(folder, "*.txt").Order(StringComparer.Ordinal).SelectMany(ReadFile)], lessons);

    public IEnumerable<ScriptRecord> All(string type)
    {
        _readTypes.Add(type);
        return _byType[type];
    }

    /// <summary>The first record of each type that was never requested through <see cref="All"/>, and so produced no content.</summary>
    public ScriptRecord[] FindUnread() => [.. _byType.Where(type => !_readTypes.Contains(type.Key)).Select(static type => type.First())];

    /// <summary>The maps on which a dialogue can come to a node.</summary>
    public IEnumerable<string> FindMapsOf(ScriptRecord node) => (_mapsOfNodes ??= FindMapsOfNodes()).GetValueOrDefault(node.Key, []);

    /// <summary>All nodes that follow from those that a record names, whatever the player has done and answers.</summary>
    public IEnumerable<ScriptRecord> FindNodesOf(ScriptRecord record)
    {
        var (open, seen) = (new Queue<string>(record.Lines.Select(NodeOf).OfType<string>()), new HashSet<string>());
        while (open.TryDequeue(out var key))
        {
            if (!seen.Add(key) || !_byKey.TryGetValue(("node", key), out var node))
                continue;

            yield return node;
            foreach (var next in node.All("next").Concat(node.All("answer")).SelectMany(static line => line))
                open.Enqueue(next);
        }

        string? NodeOf(ScriptLine line) => (line.Word, line.Values) switch
        {
            ("when", _) when record.Type == "sequence" => null,
            ("when" or "else" or "to" or "say", [.., var node]) => node,
            ("with", ["say", .., var node]) => node,
            _ => null,
        };
    }

    public bool Has(string type, string key) => _byKey.ContainsKey((type, key));

    /// <summary>The record that another one names.</summary>
    public ScriptRecord Find(string type, string key, ScriptRecord namedBy) =>
        _byKey.TryGetValue((type, key), out var record) ? record : throw namedBy.Error($"There is no {type} \"{key}\"{Spelling.Suggest(key, _byType[type].Select(static other => other.Key))}");

    private Dictionary<string, SortedSet<string>> FindMapsOfNodes()
    {
        var maps = new Dictionary<string, SortedSet<string>>();
        foreach (var record in Records.Where(static record => record.Type is "talk" or "thing" or "sequence" or "gift"))
        {
            // A gift is taken wherever its person can be spoken to.
            var speakers = record.Type == "gift" ? _byType["talk"].Where(talk => record.Values.Contains(talk.Key)).ToArray() : [record];
            foreach (var node in FindNodesOf(record))
            {
                maps.TryAdd(node.Key, new(StringComparer.Ordinal));
                maps[node.Key].UnionWith(speakers.Select(static speaker => speaker.Map));
            }
        }

        return maps;
    }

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
