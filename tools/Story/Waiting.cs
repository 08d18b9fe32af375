using System.Text.Json.Nodes;

namespace Tools.Story;

/// <summary>The list "waiting.tsv" beside the script: all that the script names and the game doesn't have yet. Anything else that is missing is an error.</summary>
public sealed class Waiting
{
    private const string Name = "waiting.tsv";

    private readonly string[] _listed;
    private readonly HashSet<string> _needed = [];

    public Waiting(string folder)
    {
        var file = Path.Combine(folder, Name);
        _listed = File.Exists(file) ? [.. File.ReadLines(file).Skip(1).Select(static line => line.Split('\t')[0])] : [];
    }

    /// <summary>Accepts something that can't be built yet, if it is listed.</summary>
    /// <returns>Always null, which the caller uses in its place.</returns>
    public JsonObject? For(string what, ScriptRecord record)
    {
        _needed.Add(what);
        return _listed.Contains(what) ? null : throw record.Error($"\"{what}\" can't be built and is not in {Name}{Spelling.Suggest(what, _listed)}");
    }

    /// <summary>Errors for rows whose content exists by now.</summary>
    public IEnumerable<ContentException> FindOutdated() =>
        from row in _listed.Index()
        where !_needed.Contains(row.Item)
        select new ContentException($"content/Story/Script/{Name} line {row.Index + 2}: \"{row.Item}\" waits no longer; delete its row.");
}
