using System.Globalization;
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;

namespace Tools.Story;

/// <summary>Collects what is made of the script: files of content, and the rows of the tables that hold its texts.</summary>
public sealed partial class StoryBook
{
    private readonly JapaneseWriting _japanese;
    private readonly CourseTable _japaneseTexts;
    private readonly Dictionary<string, string> _japaneseKeys = [];
    private readonly HashSet<string> _usedJapaneseKeys = [];
    private readonly List<string[]> _texts = [["Key", "English", "French", "Japanese"]];
    private readonly Dictionary<string, JsonObject> _textReferences = [];
    private readonly SortedDictionary<string, JsonArray> _events = new(StringComparer.Ordinal);
    private readonly SortedDictionary<string, string> _files = new(StringComparer.Ordinal);

    public StoryBook(string content)
    {
        Content = content;
        Script = Script.Read(Path.Combine(content, "Story", "Script"), new CourseTable(content, "lessons"));
        Waiting = new Waiting(Path.Combine(content, "Story", "Script"));
        Spots = new MapSpots(content);
        _japanese = new JapaneseWriting(content, Script);
        _japaneseTexts = new CourseTable(content, "japanese_texts");
        foreach (var (key, row) in _japaneseTexts.Rows)
            _japaneseKeys.TryAdd(row["Content"], key);
    }

    public Script Script { get; }

    public Waiting Waiting { get; }

    public MapSpots Spots { get; }

    /// <summary>The folder "content".</summary>
    public string Content { get; }

    /// <summary>The children of the template "Story/Deeds".</summary>
    public JsonArray Deeds { get; } = [];

    /// <summary>Writes a data asset to a path below "content/Story" and returns its content path.</summary>
    public string AddAsset(string path, string type, JsonObject values)
    {
        values.Insert(0, "type", type);
        return AddTemplate(path, values);
    }

    public string AddSound(string name) => AddAsset("Sounds/" + name, "GameSound", new() { ["value"] = "Sounds/" + name });

    /// <summary>Writes a template to a path below "content/Story" and returns its content path.</summary>
    public string AddTemplate(string path, JsonObject values)
    {
        _files[$"Story/{path}.json"] = ContentWriter.Write(values);
        return "Story/" + path;
    }

    public void AddTable(string name, IEnumerable<string[]> rows) => _files[$"Tables/{name}.tsv"] = CourseTable.Write(rows);

    /// <summary>Adds a trigger object to the scene of a map, optionally on one of its marks.</summary>
    public void AddEvent(string map, JsonObject waiting, string? mark = null)
    {
        var path = $"Places/{map}/{(mark == null ? "events" : "mark/" + mark)}";
        if (!_events.TryGetValue(path, out var others))
            _events[path] = others = [];
        others.Add(waiting);
    }

    /// <summary>The content path of a map's scene reference; null if it doesn't exist.</summary>
    public string? FindScene(string map) => Find("Travel/" + map);

    /// <summary>The content path of a lesson; null if it doesn't exist.</summary>
    public string? FindLesson(string key) => Find("Lessons/" + key);

    /// <summary>The content path of a screen, whose file begins with a capital; null if it doesn't exist.</summary>
    public string? FindScreen(string name) => Find($"Screens/{char.ToUpperInvariant(name[0])}{name[1..]}");

    /// <summary>Stores a text of the script under a key, and returns the JSON that refers to it.</summary>
    public JsonObject AddText(ScriptText text, string key, ScriptRecord record)
    {
        if (!_textReferences.TryGetValue(key, out var reference))
            _textReferences[key] = reference = WriteText(text, key, record);
        return (JsonObject)reference.DeepClone();
    }

    /// <summary>The JSON that refers to a purely Japanese text.</summary>
    public JsonObject AddJapanese(string japanese, ScriptRecord record) => JapaneseWriting.IsMeaningless(japanese)
        ? WritePlain(japanese)
        : new() { ["key"] = FindJapanese(japanese, record), ["dictionary"] = "Text/Japanese" };

    /// <summary>What a Japanese line means.</summary>
    public ScriptText Translate(string japanese, ScriptRecord record)
    {
        var row = _japaneseTexts.Rows[FindJapanese(japanese, record)];
        return new(row["Note_en"], row["Note_fr"]);
    }

    /// <summary>The JSON for a literal text that is in no table.</summary>
    public static JsonObject WritePlain(string text) => new() { ["key"] = JapaneseWriting.WritePlain(text) };

    /// <summary>Replaces all Japanese in a text with "japaneseText" tags, for texts that have their own table.</summary>
    public string InsertLines(string text, ScriptRecord record) =>
        Inserted().Replace(text, match => $"<japaneseText={FindJapanese(match.Groups[1].Value, record)}>");

    /// <summary>All generated files, by their path relative to "content".</summary>
    public IReadOnlyDictionary<string, string> Finish()
    {
        foreach (var (path, waiting) in _events)
            AddTemplate(path, new() { ["children"] = waiting });
        foreach (var key in _japaneseTexts.Rows.Keys.Where(key => MadeKey().IsMatch(key) && !_usedJapaneseKeys.Contains(key)).ToArray())
            _japaneseTexts.Rows.Remove(key);
        _files["Tables/japanese_texts.tsv"] = _japaneseTexts.ToString();
        _files["Tables/story.tsv"] = CourseTable.Write(_texts);
        return _files;
    }

    private string? Find(string path) => File.Exists(Path.Combine(Content, path + ".json")) ? path : null;

    private JsonObject WriteText(ScriptText text, string key, ScriptRecord record)
    {
        var (english, french, japaneseKey) = (InsertJapanese(text.English, record), InsertJapanese(text.French, record), "");
        var hasTags = (english + french).AsSpan().ContainsAny('<', '#');
        if (text.Japanese is { } japanese)
        {
            if (JapaneseWriting.IsMeaningless(japanese))
                return WritePlain(japanese);

            japaneseKey = FindJapanese(japanese, record);
            if (english.Length == 0 && Translate(japanese, record) is { English.Length: > 0 } meaning)
                (english, french) = ($"<style=Meaning>{meaning.English}</style>", $"<style=Meaning>{meaning.French}</style>");
        }

        _texts.Add([key, english, french, japaneseKey]);
        var reference = new JsonObject { ["key"] = key, ["dictionary"] = "Text/Story" };
        if (hasTags)
            reference["formatters"] = new JsonArray("Text/StoryTags");
        return reference;
    }

    /// <summary>Replaces a single dictionary word with a tag for its key, and longer Japanese with a tag for a line.</summary>
    private string InsertJapanese(string text, ScriptRecord record) => Inserted().Replace(text, match =>
    {
        var japanese = match.Groups[1].Value;
        if (JapaneseWriting.IsMeaningless(japanese))
            return JapaneseWriting.WritePlain(japanese);

        return japanese[0] != '=' && SingleWord().Match(_japanese.Write(japanese, record)) is { Success: true } word
            ? $"<word={word.Groups[1].Value}>"
            : $"<japaneseText={FindJapanese(japanese, record)}>";
    });

    /// <summary>The key of a line that the table has, or of a new one. Lines keep their keys and their voices as long as they are used.</summary>
    private string FindJapanese(string japanese, ScriptRecord record)
    {
        if (japanese[0] == '=')
            return _japaneseTexts.Rows.ContainsKey(japanese[1..]) ? japanese[1..] : throw record.Error($"japanese_texts.tsv has no line \"{japanese[1..]}\"{Spelling.Suggest(japanese[1..], _japaneseTexts.Rows.Keys)}");

        var markup = _japanese.Write(japanese, record);
        if (!_japaneseKeys.TryGetValue(markup, out var key))
        {
            var number = _japaneseTexts.Rows.Keys.Where(known => MadeKey().IsMatch(known)).Select(known => int.Parse(known[1..], CultureInfo.InvariantCulture)).DefaultIfEmpty().Max() + 1;
            var index = _japaneseTexts.Rows.Values.Max(row => int.Parse(row["Index"], CultureInfo.InvariantCulture)) + 1;
            _japaneseKeys[markup] = key = $"s{number:000}";
            _japaneseTexts.Rows[key] = new() { ["Key"] = key, ["Content"] = markup, ["Index"] = index.ToString(CultureInfo.InvariantCulture), ["Note_en"] = "", ["Note_fr"] = "" };
        }

        _usedJapaneseKeys.Add(key);
        return key;
    }

    [GeneratedRegex(@"\{([^}]*)\}")]
    private static partial Regex Inserted();

    [GeneratedRegex("^[^|]+~w:(K[0-9]+)~$")]
    private static partial Regex SingleWord();

    [GeneratedRegex("^s[0-9]+$")]
    private static partial Regex MadeKey();
}
