/*
 * Looks for gaps between the script, the maps and the built scenes once the story is described.
 * Unfinished content is reported to book.Waiting, while real contradictions are returned as
 * exceptions that nobody has thrown, so that one run shows all of them. The checks rely on
 * book.FindScene to tell which maps have a scene, and mostly excuse what belongs to places that
 * aren't built yet. For objectives, FindPossibleDeeds first gathers everything the existing scenes
 * can do, and FindEndlessObjectives compares the objectives with it.
 */
namespace Tools.Story;

/// <summary>Checks that the story can be played: its locations exist, and something completes each of their objectives.</summary>
public sealed class Plot(StoryBook book)
{
    /// <summary>Notices that are part of the finished game. Any other is a placeholder for missing content.</summary>
    private static readonly string[] LastingNotices = ["closed", "backStairs", "floor"];

    private Script Script => book.Script;

    public IEnumerable<ContentException> FindMistakes()
    {
        // A place marked "soon" is known to be unfinished and isn't reported.
        foreach (var place in Script.All("place").Where(place => place.One("soon") == null && !IsBuilt(place)))
            book.Waiting.For("place " + place.Key, place);
        foreach (var notice in Script.All("notice").Where(static notice => !LastingNotices.Contains(notice.Key)))
            book.Waiting.For("notice " + notice.Key, notice);
        foreach (var unread in Script.FindUnread())
            book.Waiting.For(unread.Type, unread);

        // The searches are lazy, and the list runs them here in this order. FindOutdated comes
        // last, when everything above has been reported as waiting.
        return [.. FindUnlistedScenes(), .. FindSilentSpots(), .. FindStraySequences(), .. FindEndlessObjectives(), .. book.Waiting.FindOutdated()];
    }

    /// <summary>
    /// A map is named after its place and scene, such as "town_square". A place without "scenes"
    /// has no maps.
    /// </summary>
    private static IEnumerable<string> MapsOf(ScriptRecord place) => (place.One("scenes") ?? []).Select(scene => $"{place.Key}_{scene}");

    /// <summary>
    /// The null check is needed because All is true for an empty sequence: without it, a place with
    /// no scenes would count as built.
    /// </summary>
    private bool IsBuilt(ScriptRecord place) => place.One("scenes") != null && MapsOf(place).All(map => book.FindScene(map) != null);

    private IEnumerable<ContentException> FindUnlistedScenes()
    {
        // The list is searched as plain text. The quotes around the path keep "Story/town" from
        // being found inside "Story/town_square".
        var list = File.ReadAllText(Path.Combine(book.Content, "Travel", "Scenes.json"));
        var scenes = Script.All("place").SelectMany(place => MapsOf(place).Select(map => (Record: place, Path: book.FindScene(map))));
        var cutScenes = Script.All("cutscene").Select(cutScene => (Record: cutScene, Path: Openings.Find(cutScene.Key, book, cutScene)));
        // A null path means that the scene isn't built or the cut-scene leads nowhere yet, so its
        // absence from the list is no mistake.
        return from scene in scenes.Concat(cutScenes)
               where scene.Path != null && !list.Contains($"\"{scene.Path}\"", StringComparison.Ordinal)
               select scene.Record.Error($"\"{scene.Path}\" is missing in Travel/Scenes.json.");
    }

    /// <summary>
    /// A spot is served by a record of its kind on the same map or everywhere, matched by the
    /// record's spot or, without one, by its key. The error points at the line in the map file, not
    /// at the script.
    /// </summary>
    private IEnumerable<ContentException> FindSilentSpots() =>
        from kind in (string[])["talk", "thing", "look", "sign"]
        from spot in book.Spots.All(kind)
        where book.FindScene(spot.Map) != null
            && !Script.All(kind).Any(record => (record.Map == spot.Map || record.Map == ScriptRecord.Everywhere) && (record.Spot ?? record.Key) == spot.Name)
        select spot.Error($"The script has no {kind} for this spot.");

    /// <summary>Finds sequences started outside their own scene, where their actors can't be found.</summary>
    private IEnumerable<ContentException> FindStraySequences() =>
        from node in Script.All("node")
        from action in node.All("do")
        where action[0] == "sequence"
        let map = Script.Find("sequence", action[1], node).Map
        where !Script.FindMapsOf(node).Any(reached => reached == map || reached == ScriptRecord.Everywhere)
        select node.Error($"No dialogue in {map} comes to this node, so the sequence \"{action[1]}\" never plays.");

    private IEnumerable<ContentException> FindEndlessObjectives()
    {
        var (possible, lessons) = (FindPossibleDeeds(), new CourseTable(book.Content, "lessons"));
        foreach (var objective in Script.All("objective"))
        {
            // Every objective needs a "by" line; its first word chooses the check below.
            var by = objective.One("by")!;
            // Each arm gives what is missing, and an empty array means that the objective can be
            // completed. Lessons and words come before the prefecture check because they depend on
            // the place that teaches them. For "node" one possible node is enough, while "gift
            // apple guard|baker" needs the gift for both people and a way to get the apple. Kinds
            // without an arm are not checked.
            string[] missing = by switch
            {
                ["lesson", .. var all] => [.. all.Where(lesson => !possible.Contains("lesson " + lesson) && IsTaughtInBuiltPlace(lesson))],
                ["words", var prefecture, var groups] => [.. Quests.LessonsOf(prefecture, groups).Where(lesson => !possible.Contains("lesson " + lesson) && IsTaughtInBuiltPlace(lesson))],
                _ when !IsInBuiltPrefecture(objective) => [],
                ["node", .. var any] => any.Any(node => possible.Contains("node " + node)) ? [] : any,
                ["gift", var item, var people, ..] => [.. people.Split('|').Where(person => !possible.Contains($"gift {item} {person}") || !possible.Contains("loot " + item))],
                ["cutscene", var seen] => possible.Contains("scene " + seen) ? [] : [seen],
                ["battle" or "stars", var battle] => possible.Contains("battle " + battle) ? [] : [battle],
                ["game" or "secret", var key] => possible.Contains($"{by[0]} {key}") ? [] : [key],
                _ => [],
            };
            if (missing.Length > 0)
                yield return objective.Error($"Nothing completes {objective.Key}: no built scene leads to \"{by[0]} {string.Join(' ', missing)}\".");
        }

        // Answers whether a missing lesson is worth reporting. A lesson that is not in the table,
        // or whose location is not a place of the script, counts as taught; one whose place exists
        // but isn't built is excused.
        bool IsTaughtInBuiltPlace(string lesson) =>
            !lessons.Rows.TryGetValue(lesson, out var row) || !Script.Has("place", row["Location"]) || IsBuilt(Script.All("place").First(place => place.Key == row["Location"]));
    }

    /// <summary>The deeds that are possible in the existing scenes, such as "node torbek.lost" and "lesson p1g1".</summary>
    private HashSet<string> FindPossibleDeeds()
    {
        // What stands everywhere needs no particular scene.
        bool Exists(string map) => map == ScriptRecord.Everywhere || book.FindScene(map) != null;
        // One existing map from which a dialogue reaches the node is enough.
        var nodes = Script.All("node").Where(node => Script.FindMapsOf(node).Any(Exists)).ToArray();
        // Deeds come from the nodes and from what sequences do at their end. They are cut to two
        // words below, so that "loot apple 3" is found as "loot apple"; a gift counts if its
        // receiver talks in an existing scene.
        var actions = nodes.SelectMany(static node => node.All("do")).Concat(Script.All("sequence").Where(sequence => Exists(sequence.Map)).SelectMany(static sequence => sequence.All("then")));
        return
        [
            .. nodes.Select(static node => "node " + node.Key),
            .. actions.Select(static action => string.Join(' ', action.Take(2))),
            .. Script.All("gift").Where(gift => Script.All("talk").Any(talk => talk.Key == gift.Values[0] && Exists(talk.Map))).Select(static gift => $"gift {gift.Key} {gift.Values[0]}"),
        ];
    }

    /// <summary>A quest belongs to the prefecture that is named like it, or to that of the place that holds it.</summary>
    private bool IsInBuiltPrefecture(ScriptRecord objective)
    {
        // The objective "boat.find" belongs to the quest "boat". A prefecture with that key goes
        // before a place with a "holds" line for the quest.
        var quest = objective.Key.Split('.')[0];
        var owner = Script.All("prefecture").FirstOrDefault(prefecture => prefecture.Key == quest)
            ?? Script.All("place").FirstOrDefault(place => place.All("holds").Any(held => held[0] == "quest" && held.Contains(quest)));
        // Places belong together when their first value equals the owner's, and each must be built
        // or marked "soon". A quest without an owner counts as built, so its objectives are
        // checked.
        return owner == null || Script.All("place").Where(place => place.Values[0] == owner.Values[0]).All(place => place.One("soon") != null || IsBuilt(place));
    }
}
