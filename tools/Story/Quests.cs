/*
 * Turns the quest and objective records of the script into assets. A quest's objectives are
 * written first, because the quest's asset lists their paths, and a list of the quests follows at
 * the end. What starts a quest or completes an objective is handed to Deeds as a component to
 * attach to that deed, except for places, which get an event of their own in their scene. Keys tie
 * it together: the part of an objective's key before the first dot is the key of its quest.
 */
using System.Globalization;
using System.Text.Json.Nodes;

namespace Tools.Story;

/// <summary>Makes the quests with their objectives, and what starts and completes them.</summary>
public sealed class Quests : IStoryKind
{
    /// <summary>
    /// The starters, completers and arrival spawners made here have to name the same save data.
    /// Sequences writes this path out as a literal, so a change has to be made there too.
    /// </summary>
    private const string Progress = "Saves/Quests";

    /// <summary>
    /// "trip.start" becomes "Quests/trip/start". References to the asset put "Story/" in front,
    /// while AddAsset takes the path without it.
    /// </summary>
    public static string PathOf(string key) => "Quests/" + key.Replace('.', '/');

    /// <summary>The word lessons of a prefecture's groups, such as "1-10".</summary>
    public static IEnumerable<string> LessonsOf(string prefecture, string groups) => GroupsOf(groups).Select(group => $"p{prefecture}g{group}");

    public static IEnumerable<int> GroupsOf(string range)
    {
        // A single number is both first and last, so "5" gives just 5, "1-3" gives 1, 2, 3, and a
        // reversed range such as "4-2" gives nothing.
        var ends = range.Split('-').Select(static end => int.Parse(end, CultureInfo.InvariantCulture)).ToArray();
        return Enumerable.Range(ends[0], Math.Max(0, ends[^1] - ends[0] + 1));
    }

    /// <summary>The objectives that a talk can complete, directly or by what it starts or accepts.</summary>
    public static JsonArray TasksFor(ScriptRecord talk, StoryBook book)
    {
        // FindNodesOf walks the dialogue anew on each enumeration, so the list keeps NeedsTalk
        // from repeating that for every objective.
        var nodes = book.Script.FindNodesOf(talk).ToList();
        var starts = nodes.SelectMany(static node => node.All("do")).ToList();
        return [.. book.Script.All("objective").Where(objective => NeedsTalk(objective.One("by"))).Select(static objective => (JsonNode)("Story/" + PathOf(objective.Key)))];

        // A "words" condition is asked again as its lessons, so "words 3 1-2" becomes "lesson p3g1
        // p3g2" and holds if a reachable node has "do lesson p3g2". One match among the listed
        // names is enough. An objective without a "by" line gives null, which falls through to
        // false.
        bool NeedsTalk(string[]? by) => by switch
        {
            ["node", .. var ends] => nodes.Exists(node => ends.Contains(node.Key)),
            ["gift", _, var people, ..] => people.Split('|').Contains(talk.Key),
            ["words", var prefecture, var groups] => NeedsTalk(["lesson", .. LessonsOf(prefecture, groups)]),
            [var kind, .. var started] => starts.Exists(action => action[0] == kind && started.Contains(action[1])),
            _ => false,
        };
    }

    public void Write(StoryBook book)
    {
        // A quest without objectives finds an empty group here rather than failing, and WriteQuest
        // then reports it.
        var objectives = book.Script.All("objective").ToLookup(static objective => objective.Key.Split('.')[0]);
        foreach (var quest in book.Script.All("quest"))
            WriteQuest(quest, [.. objectives[quest.Key].Select(objective => (JsonNode)WriteObjective(objective, book))], book);
        book.AddAsset("Quests", "QuestArrayDataHolder", new() { ["value"] = new JsonArray([.. book.Script.All("quest").Select(static quest => "Story/" + PathOf(quest.Key))]) });
    }

    private static void WriteQuest(ScriptRecord quest, JsonArray objectives, StoryBook book)
    {
        if (objectives.Count == 0 || quest.One("starts") == null)
            throw quest.Error("A quest needs a line \"starts\" and objectives.");

        var texts = quest.Texts.ToArray();
        var described = new JsonObject { ["key"] = quest.Key };
        if (quest.Values is ["optional"])
            described["isOptional"] = true;
        described["title"] = book.AddText(texts[0], "quest/" + quest.Key, quest);
        described["description"] = book.AddText(texts[1], $"quest/{quest.Key}/description", quest);
        described["objectives"] = objectives;
        var path = book.AddAsset(PathOf(quest.Key), "Quest", described);

        // A new game begins with the quests that its save file begins with.
        if (quest.One("starts") is not (null or ["new", ..]) and var start)
            Deeds.Add(start[0] == "after" ? ["quest", start[1]] : start, quest, new() { ["QuestStarter"] = new JsonObject { ["questSaveData"] = Progress, ["quest"] = path, ["followsIfRunning"] = start[0] == "node" } }, book);
    }

    private static string WriteObjective(ScriptRecord objective, StoryBook book)
    {
        var (by, texts) = (objective.One("by") ?? throw objective.Error("Nothing completes the objective."), objective.Texts.ToArray());
        var lesson = objective.One("titled")?[0];
        var described = new JsonObject
        {
            ["key"] = objective.Key,
            ["description"] = lesson != null ? new JsonObject { ["key"] = lesson, ["dictionary"] = "Text/LessonTitles" } : book.AddText(texts[0], "quest/" + objective.Key, objective),
        };
        // A lesson title replaces the written description, so the first text is then already the
        // hint. Otherwise the first text is the description and the second the hint.
        if (texts.ElementAtOrDefault(lesson != null ? 0 : 1) is { } hint)
            described["objectiveHint"] = book.AddText(hint, $"quest/{objective.Key}/hint", objective);

        // Has to be read before "words" is rewritten to "lesson" below, or the objective would get
        // the type of a lesson objective.
        var type = TypeOf(by[0]);
        if (by is ["words", var prefecture, var groups])
        {
            described["prefecture"] = int.Parse(prefecture, CultureInfo.InvariantCulture);
            described["groups"] = new JsonArray([.. GroupsOf(groups).Select(static group => JsonValue.Create(group))]);
            described["wordSavedData"] = "Saves/Words";

            // Words are known once their lessons are passed.
            by = ["lesson", .. LessonsOf(prefecture, groups)];
        }

        // Only a gift for one person gets the counting type. With several people, as in "a|b", it
        // stays a plain QuestObjective. Gifts.Count gets the description before AddAsset stores
        // it.
        var isGift = by is ["gift", _, var person, ..] && !person.Contains('|');
        if (isGift)
            Gifts.Count(described, by[1..], objective, book);

        var path = book.AddAsset(PathOf(objective.Key), isGift ? "NPCGiftRelatedQuestObjective" : type, described);
        if (by is ["reach", var place])
            WriteArrival(place.Split('.'), objective, book);
        // A cut-scene's objective is completed by the door or action that leads to it.
        else if (by[0] != "cutscene")
            Deeds.Add(by, objective, Completer(objective.Key), book);
        return path;
    }

    private static string TypeOf(string deed) => deed switch
    {
        "lesson" => "CompleteLessonObjective",
        "battle" => "BeatNpcObjective",
        "words" => "LearnWordsFromPrefectureObjective",
        _ => "QuestObjective",
    };

    /// <summary>
    /// Builds a new object on each call, since a JSON node can have only one parent and
    /// WriteArrival also inserts into the result.
    /// </summary>
    public static JsonObject Completer(string key) => new()
    {
        ["ObjectiveCompleter"] = new JsonObject { ["questSave"] = Progress, ["quest"] = "Story/" + PathOf(key.Split('.')[0]), ["objective"] = "Story/" + PathOf(key) },
    };

    /// <summary>Completes the objective when the player reaches a scene or a mark in it, but only once the previous objective is done.</summary>
    private static void WriteArrival(string[] place, ScriptRecord objective, StoryBook book)
    {
        var quest = book.Script.Find("quest", objective.Key.Split('.')[0], objective);
        var earlier = book.Script.All("objective").TakeWhile(other => other != objective);
        // Takes the nearest earlier objective of the same quest or, for a quest that starts
        // "after" another, of that other one. So the first objective of such a quest waits for the
        // last one before it, while a first objective in a quest started otherwise is refused.
        var before = earlier.LastOrDefault(other => IsPartOf(other, quest.Key) || (quest.One("starts") is ["after", var last] && IsPartOf(other, last)))
            ?? throw objective.Error("A place can only be reached after another objective.");

        // "town.school" has no third part, so starting the scene is enough. "town.school.gate"
        // needs the player to walk into the mark "gate". The trigger begins inactive, and the
        // spawner below shows it once the earlier objective is completed.
        var (arrival, mark) = (Completer(objective.Key), place.ElementAtOrDefault(2));
        arrival.Insert(0, "name", "Arrival");
        arrival.Insert(1, "active", false);
        if (mark == null)
            arrival.Insert(2, "TriggerOnStart", new JsonObject());
        else
            arrival.Insert(2, "TriggerOnWalkerWithTagEnter2D", new JsonObject { ["tag"] = "Player" });
        book.AddEvent($"{place[0]}_{place[1]}", new()
        {
            ["name"] = objective.Key,
            ["ObjectSpawnerRelativeToObjectiveCompletion"] = new JsonObject
            {
                ["questData"] = Progress,
                ["objectToSpawn"] = "#Arrival",
                ["objectives"] = new JsonArray(new JsonObject { ["objective"] = "Story/" + PathOf(before.Key), ["showOnCompleted"] = true }),
            },
            ["children"] = new JsonArray(arrival),
        }, mark);
    }

    /// <summary>
    /// The dot keeps the quest "trip" from claiming "trip2.start".
    /// </summary>
    private static bool IsPartOf(ScriptRecord objective, string quest) => objective.Key.StartsWith(quest + '.', StringComparison.Ordinal);
}
