/*
 * Decides whether a word of the script is valid for its kind, and lists the valid ones. Accepts
 * judges by a pattern, by parsing or by the record at hand where a plain list isn't enough, and
 * otherwise looks the word up in All. Lists that don't depend on a record come from Known, which
 * builds each one once with List, out of script records, course tables, content files or fixed
 * words. Records and files must therefore be complete before the first question about their kind.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace Tools.Story;

/// <summary>What the script may write for each kind of word of the <see cref="Grammar"/>. Most kinds are the keys of the records of that type.</summary>
public sealed partial class Names(Script script, MapSpots spots, string content)
{
    /// <summary>
    /// One set per kind, kept as long as this object: a record or file that is added after its kind
    /// was asked for doesn't show up.
    /// </summary>
    private readonly Dictionary<string, HashSet<string>> _known = [];

    /// <summary>The name of a kind in error messages.</summary>
    public static string Call(string kind) => kind switch
    {
        "N" => "whole number",
        "NEXT" => "node",
        "PEOPLE" => "person",
        "WHO" => "person or spot in this scene called",
        "ACTOR" => "person in this scene called",
        "COURSE" => "lesson or place",
        "DESTINATION" => "scene or cut-scene",
        _ => kind.ToLowerInvariant(),
    };

    /// <summary>
    /// "guard|baker" needs a person for each part. WHO and ACTOR words must be in the cast of each
    /// existing map that the record belongs to, while All unites those casts. When the guard on
    /// sounds fails, because the maps exist or the record is no sequence, the word falls through to
    /// the last arm and must be in the list.
    /// </summary>
    public bool Accepts(string kind, string word, ScriptRecord record) => kind switch
    {
        "KEY" or "WORD" => true,
        "N" => int.TryParse(word, CultureInfo.InvariantCulture, out _),
        "NUMBER" => double.TryParse(word, NumberStyles.Float, CultureInfo.InvariantCulture, out _),
        "RANGE" => Range().IsMatch(word),
        "PEOPLE" => word.Split('|').All(person => script.Has("person", person)),
        "SPOT" => AcceptsSpot(word, record),
        // A location's script may be written before its map and its sounds exist.
        "WHO" or "ACTOR" => MapsOf(record).All(map => !spots.HasMap(map) || FindCast(map, kind).Contains(word)),
        "SOUND" or "MUSIC" or "EFFECT" when record.Type == "sequence" && !MapsOf(record).All(spots.HasMap) => true,
        _ => All(kind, record).Contains(word),
    };

    /// <summary>
    /// The map "town_shop" with a spot "lamp" gives "town.shop.lamp". The short and "everywhere"
    /// forms that AcceptsSpot also takes are not listed here.
    /// </summary>
    public HashSet<string> All(string kind, ScriptRecord record) => kind switch
    {
        "SPOT" => [.. Known("SCENE"), .. spots.All(SpotKindOf(record)).Select(static spot => $"{spot.Map.Replace('_', '.')}.{spot.Name}")],
        "WHO" or "ACTOR" => [.. MapsOf(record).SelectMany(map => FindCast(map, kind))],
        _ => Known(kind),
    };

    /// <summary>
    /// Sequences and objectives point at marks; any other record points at spots of its own type.
    /// </summary>
    private static string SpotKindOf(ScriptRecord record) => record.Type is "sequence" or "objective" ? "mark" : record.Type;

    private HashSet<string> Known(string kind)
    {
        // List may come back here for another kind, as COURSE does for LESSON. That works because
        // a set is stored after it is complete, but a kind that led back to itself would recurse
        // without end.
        if (!_known.TryGetValue(kind, out var names))
            _known[kind] = names = [.. List(kind)];
        return names;
    }

    /// <summary>
    /// A kind without an arm of its own is a record type in capitals: "OUTFIT" lists the keys of
    /// the "outfit" records. Places without "scenes" add nothing to SCENE.
    /// </summary>
    private IEnumerable<string> List(string kind) => kind switch
    {
        "NEXT" => [.. Keys("node"), "end"],
        "PEOPLE" => Keys("person"),
        "SPEAKER" => [.. Keys("person"), .. Keys("thing"), "any"],
        "NAME" => [.. new CourseTable(content, "names").Rows.Keys, "role", "#RIVAL", "#PLAYER"],
        "KIND" => script.Written.Where(static record => record.Type == "refuse").Select(static refuse => refuse.Key),
        "LESSON" => new CourseTable(content, "lessons").Rows.Keys,
        "COURSE" => [.. Known("LESSON"), .. Keys("place")],
        "SCENE" => script.All("place").SelectMany(static place => (place.One("scenes") ?? []).Select(scene => $"{place.Key}.{scene}")),
        "DESTINATION" => [.. Known("SCENE"), .. Keys("cutscene")],
        "STATUS" => ["default", "correct", "wrong"],
        "DIRECTION" => ["up", "down", "left", "right"],
        "PACE" => ["wait", "stay", "once"],
        "PANEL" => ["top", "middle", "bottom"],
        "COUNTER" => ["quests", "words", "kanji", "mastered", "reviews", "focus", "days", "secrets", "outfits"],
        "SOUND" => Files("Sounds", ".ogg"),
        "MUSIC" => Files("Music", ".ogg"),
        "VOICE" => Files("Audio", ".ogg"),
        "EFFECT" => Files("Effects", ".json").Select(static effect => char.ToLowerInvariant(effect[0]) + effect[1..]),
        "GARMENT" => Files("Wardrobe/Elements", ".json"),
        "FIGURE" => Files("Figures", ".json"),
        "TEST" => Files("Battles/Tests", ".json"),
        "TUTOR" => Files("Tutorials/Speakers", ".json"),
        "BUTTON" => Files("Tutorials/Buttons", ".json"),
        "ELEMENT" => Files("Tutorials/Elements", ".json"),
        "SPRITE" => Files("Sprites", ".sprites").SelectMany(ReadSprites),
        _ => Keys(kind.ToLowerInvariant()),
    };

    private IEnumerable<string> Keys(string type) => script.Records.Where(record => record.Type == type).Select(static record => record.Key);

    /// <summary>
    /// Searches subfolders too and gives names relative to the folder, without ending and with "/"
    /// on every platform: "Figures/cast/guard.json" becomes "cast/guard".
    /// </summary>
    private IEnumerable<string> Files(string folder, string ending) =>
        from file in Directory.EnumerateFiles(Path.Combine(content, folder), "*" + ending, SearchOption.AllDirectories)
        select Path.GetRelativePath(Path.Combine(content, folder), file)[..^ending.Length].Replace('\\', '/');

    /// <summary>
    /// The second word of a "sprite " line is the name: "sprite apple" in fruit.sprites gives
    /// "fruit/apple".
    /// </summary>
    private IEnumerable<string> ReadSprites(string sheet) =>
        from line in File.ReadLines(Path.Combine(content, "Sprites", sheet + ".sprites"))
        where line.StartsWith("sprite ", StringComparison.Ordinal)
        select $"{sheet}/{line.Split(' ')[1]}";

    /// <summary>Without a third part, people and things stand on the spot that is named like their record.</summary>
    private bool AcceptsSpot(string word, ScriptRecord record)
    {
        // "everywhere.lamp" is valid if at least one map has a spot "lamp" of the record's kind.
        // Marks don't have this form, so for them the word must pass the scene check below.
        var (kind, parts) = (SpotKindOf(record), word.Split('.'));
        if (parts is ["everywhere", var everywhere] && kind != "mark")
            return spots.All(kind).Any(spot => spot.Name == everywhere);
        if (parts.Length is not (2 or 3) || !Known("SCENE").Contains($"{parts[0]}.{parts[1]}"))
            return false;

        // In the record of a thing "lamp", "town.shop" means the spot "lamp" on the map
        // "town_shop". For a mark the same word means the scene as a whole, so the name stays null
        // and no spot is looked for.
        var (map, name) = ($"{parts[0]}_{parts[1]}", parts.ElementAtOrDefault(2) ?? (kind == "mark" ? null : record.Key));
        return name == null || !spots.HasMap(map) || spots.Has(map, kind, name);
    }

    /// <summary>
    /// Dialogues on several maps can lead to one node; any other record has one map.
    /// </summary>
    private IEnumerable<string> MapsOf(ScriptRecord record) => record.Type == "node" ? script.FindMapsOf(record) : [record.Map];

    /// <summary>
    /// The names that exist in a scene: the player, its speakers and the objects of its file; unless actors are required, also things and
    /// spots.
    /// </summary>
    private HashSet<string> FindCast(string map, string kind)
    {
        // Marks and looks with a "figure" property count as actors, so they are in the cast even
        // where things and other spots are not. A map without a scene file still gets its cast
        // from the script and the map.
        var scene = Path.Combine(content, "Scenes", map + ".json");
        string[] types = kind == "ACTOR" ? ["talk"] : ["talk", "thing", "look", "sign", "mark", "door", "bubbles"];
        return
        [
            "player",
            .. script.Records.Where(record => types.Contains(record.Type) && (record.Map == map || record.Map == ScriptRecord.Everywhere)).Select(static record => record.Key),
            .. spots.Of(map).Where(spot => (spot.Kind is "mark" or "look" && spot.Properties.ContainsKey("figure")) || (kind != "ACTOR" && types.Contains(spot.Kind))).Select(static spot => spot.Name),
            .. File.Exists(scene) ? ObjectName().Matches(File.ReadAllText(scene)).Select(static match => match.Groups[1].Value) : [],
        ];
    }

    /// <summary>
    /// Matches "5" and "5-12". The two ends aren't compared, so "12-5" matches as well.
    /// </summary>
    [GeneratedRegex("^[0-9]+(-[0-9]+)?$")]
    private static partial Regex Range();

    /// <summary>
    /// Relies on the layout of the scene files, with exactly one space after the colon. It finds
    /// names at any depth.
    /// </summary>
    [GeneratedRegex("\"name\": \"([^\"]+)\"")]
    private static partial Regex ObjectName();
}
