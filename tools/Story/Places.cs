using System.Globalization;
using System.Text.Json.Nodes;

namespace Tools.Story;

/// <summary>
/// Makes what the player meets in the scenes: people who speak, things, signs and the talk of the crowd. Each stands in a template
/// "Places/MAP/KIND/SPOT", where a scene finds it for the spots of its map.
/// </summary>
public sealed class Places : IStoryKind
{
    private const string Progress = "Saves/Quests";

    private static readonly Dictionary<string, Func<ScriptRecord, StoryBook, JsonObject>> Kinds = new()
    {
        ["talk"] = DescribePerson,
        ["thing"] = DescribeThing,
        ["look"] = DescribeTexts,
        ["sign"] = DescribeSign,
        ["bubbles"] = DescribeCrowd,
    };

    public void Write(StoryBook book)
    {
        var places = new OrderedDictionary<string, JsonArray>();
        foreach (var record in book.Script.Records.Where(static record => Kinds.ContainsKey(record.Type)))
        {
            // Who waits everywhere has the same spot in all scenes: "everywhere.entrance".
            var path = record.Values[0].Split('.') switch
            {
                ["everywhere", var spot] => $"Places/everywhere/{record.Type}/{spot}",
                [var location, var scene, .. var place] => $"Places/{location}_{scene}/{record.Type}/{place.FirstOrDefault(record.Key)}",
                _ => throw record.Error($"\"{record.Values[0]}\" is no place LOCATION.SCENE."),
            };
            if (!places.TryGetValue(path, out var there))
                places[path] = there = [];
            AddWithPresence(there, record, Kinds[record.Type](record, book), book);
        }

        foreach (var (path, there) in places)
            book.AddTemplate(path, new() { ["children"] = there });
    }

    /// <summary>Adds what the record describes, and what lets it come and go with the story.</summary>
    public static void AddWithPresence(JsonArray place, ScriptRecord record, JsonObject described, StoryBook book)
    {
        var name = place.Any(other => (string?)other!["name"] == record.Key) ? $"{record.Key}{place.Count}" : record.Key;
        described.Insert(0, "name", name);

        var changes = new JsonArray();
        foreach (var (word, shows) in (ReadOnlySpan<(string, bool)>)[("until", false), ("from", true)])
            if (FindObjective(record.One(word), book, record) is { } objective)
                changes.Add(new JsonObject { ["objective"] = objective, ["showOnCompleted"] = shows });
        if (changes.Count == 0)
        {
            place.Add(described);
            return;
        }

        var isThereFromTheStart = record.One("from") == null;
        if (!isThereFromTheStart)
            described.Insert(1, "active", false);
        var presence = new JsonObject
        {
            ["name"] = name + "Presence",
            ["ObjectSpawnerRelativeToObjectiveCompletion"] = new JsonObject
            {
                ["questData"] = Progress,
                ["objectToSpawn"] = "#" + name,
                ["defaultShowStatus"] = isThereFromTheStart,
                ["objectives"] = changes,
            },
            ["children"] = new JsonArray(described),
        };
        if (record.Type == "thing" && FindObjective(record.One("until"), book, record) is { } end)
            presence.Insert(2, "PictureSpawnerRelativeToObjectiveCompletion", new JsonObject
            {
                ["questData"] = Progress,
                ["defaultShowStatus"] = true,
                ["objectives"] = new JsonArray(new JsonObject { ["objective"] = end, ["showOnCompleted"] = false }),
            });
        place.Add(presence);
    }

    private static JsonObject DescribePerson(ScriptRecord talk, StoryBook book)
    {
        var person = new JsonObject
        {
            ["use"] = "World/Talker",
            ["NPCDataContainer"] = new JsonObject { ["data"] = People.ReferTo(talk.Key, book, talk) },
        };
        AddSelector(person, talk, book);
        Battles.AddOffer(person, talk, book);
        var marks = new JsonArray([.. Conversations.ReachableFrom(talk, book).SelectMany(node => MarkLessons(node, book))]);
        if (marks.Count > 0)
            person["children"] = marks;
        return person;
    }

    /// <summary>Marks a teacher while the next talk can lead to the lesson. It is started by the deed after the node, so the trigger here rests.</summary>
    private static IEnumerable<JsonObject> MarkLessons(ScriptRecord node, StoryBook book) =>
        from action in node.All("do")
        where action[0] == "lesson" && book.FindLesson(action[1]) != null
        select new JsonObject
        {
            ["name"] = "lesson." + action[1],
            ["TriggerAfterDialogue"] = new JsonObject
            {
                ["enabled"] = false,
                ["lastDialogueNode"] = "Dialogue/EndNode",
                ["trigger"] = Conversations.ReferTo(node.Key, book, node),
            },
            ["LessonStarter"] = Deeds.Act(action, node, book)!["LessonStarter"]!.DeepClone(),
            ["LessonVisualIndicatorBasedOnDialogueAndObjectiveCompletionSpawner"] = new JsonObject
            {
                ["questSaveData"] = Progress,
                ["indicatorTemplate"] = "World/LessonMark",
            },
        };

    private static JsonObject DescribeThing(ScriptRecord thing, StoryBook book)
    {
        // As important as people: of both, the player means what they face.
        var interaction = new JsonObject { ["priorityLevel"] = 2, ["objectName"] = book.AddText(thing.Texts.First(), "thing/" + thing.Key, thing) };
        if (thing.Values is [_, "info"])
            interaction["isInfoBox"] = true;

        var described = new JsonObject { ["ObjectWithDialogueInteractable"] = interaction };
        // The map shows the thing, the dialogue a picture of it.
        if (thing.One("picture") is [var picture])
            described.Insert(0, "SpriteRenderer", new JsonObject { ["sprite"] = picture, ["enabled"] = false });
        AddSelector(described, thing, book);
        return described;
    }

    private static JsonObject DescribeTexts(ScriptRecord look, StoryBook book) => new()
    {
        ["ObjectInteractable"] = new JsonObject
        {
            ["priorityLevel"] = 1,
            ["interactionColor"] = "Colors/Thing",
            ["interactionMessages"] = new JsonArray([.. look.Texts.Select((text, i) => book.AddText(text, $"look/{look.Key}/{i + 1}", look))]),
        },
    };

    /// <summary>A direction puts an arrow on the text after it.</summary>
    private static JsonObject DescribeSign(ScriptRecord sign, StoryBook book)
    {
        var (texts, direction) = (new JsonArray(), "");
        foreach (var line in sign.Lines)
        {
            if (line.Word is "left" or "right" or "up" or "down")
                direction = line.Word == "up" ? "top" : line.Word;
            if (line.Text == null)
                continue;

            var text = book.AddText(line.Text, $"sign/{sign.Key}/{texts.Count + 1}", sign);
            if (direction.Length > 0)
                text["direction"] = direction;
            texts.Add(text);
            direction = "";
        }

        return new JsonObject { ["SignInteractable"] = new JsonObject { ["priorityLevel"] = 1, ["color"] = "Colors/Thing", ["interactionMessages"] = texts } };
    }

    /// <summary>Lines that somebody says from time to time.</summary>
    private static JsonObject DescribeCrowd(ScriptRecord crowd, StoryBook book)
    {
        var lines = crowd.Texts.Select((text, i) => book.AddAsset($"Bubbles/{crowd.Key}/{i + 1}", "GameTextBasedBubbleDialogue", new()
        {
            ["gameText"] = book.AddText(text, $"bubbles/{crowd.Key}/{i + 1}", crowd),
        }));
        return new JsonObject { ["use"] = "World/Chatter", ["ChatterLines"] = new JsonObject { ["lines"] = new JsonArray([.. lines]) } };
    }

    /// <summary>Lets the story choose among the lines. Where it goes by what the game can't ask yet, only the last line is left.</summary>
    private static void AddSelector(JsonObject to, ScriptRecord record, StoryBook book)
    {
        var usual = Conversations.ReferTo(record.One("else")?[0] ?? throw record.Error("The last line must be \"else\"."), book, record);
        if (Finds.TryAddSelector(to, record, usual, book))
            return;

        var (byObjective, byKanji) = (new JsonArray(), new JsonArray());
        foreach (var condition in record.All("when"))
        {
            var line = Conversations.ReferTo(condition[^1], book, record);
            if (condition is ["kanji", var number, _])
                byKanji.Add(new JsonObject { ["kanjiNumber"] = int.Parse(number, CultureInfo.InvariantCulture), ["dialogue"] = line });
            else if (FindObjective(condition[..^1], book, record) is { } objective)
                byObjective.Add(new JsonObject { ["objective"] = objective, ["dialogue"] = line });
        }

        if (byKanji.Count > 0)
            to["DialogueBasedOnKanjiUnlockedSelector"] = new JsonObject
            {
                ["wordSavedData"] = "Saves/Words",
                ["dialogues"] = byKanji,
                ["defaultDialogue"] = usual,
            };
        else if (byObjective.Count > 0)
            to["DialogueBasedOnQuestObjectiveSelector"] = new JsonObject
            {
                ["questData"] = Progress,
                ["dialogueBasedOnObjectives"] = byObjective,
                ["defaultDialogue"] = usual,
            };
        else
            to["SingleDialogueSelector"] = new JsonObject { ["dialogue"] = usual };
    }

    /// <summary>The objective of a condition, which may stand there alone or behind "done"; none for other conditions.</summary>
    private static string? FindObjective(string[]? condition, StoryBook book, ScriptRecord record)
    {
        var key = condition switch { ["done", var named] => named, [var named] => named, _ => null };
        if (key == null)
            return null;

        // Some quests have an objective for each lesson of their prefecture.
        return book.Script.Has("objective", key) || book.Script.Has("lessons", key.Split('.')[0])
            ? "Story/" + Quests.PathOf(key)
            : throw record.Error($"There is no objective \"{key}\".");
    }
}
