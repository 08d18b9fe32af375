/*
 * Turns talks, things, looks, signs and crowds into JSON templates, one for each map, kind and
 * spot. Write picks the Describe method by record type, then AddWithPresence wraps the result in
 * components that decide when it is visible. Talks and things also get a dialogue selector from
 * AddSelector, which needs a closing "else" as the fallback. A JSON node can have just one parent,
 * so an object is built completely before it is placed, and a part taken out of another object is
 * cloned first.
 */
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

    /// <summary>
    /// The keys are record types, and Write uses them both to fetch the records and to choose the
    /// method. Their order is the order in which templates are first created.
    /// </summary>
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
        // Templates are collected first and written at the end, because several records can share
        // a spot and then become children of one template.
        var places = new OrderedDictionary<string, JsonArray>();
        foreach (var record in Kinds.Keys.SelectMany(book.Script.All))
        {
            // A record without a spot uses its key: the talk "guard" on the map "town_square" goes
            // to "Places/town_square/talk/guard".
            var path = $"Places/{record.Map}/{record.Type}/{record.Spot ?? record.Key}";
            if (!places.TryGetValue(path, out var there))
                places[path] = there = [];
            AddWithPresence(there, record, Kinds[record.Type](record, book), book);
        }

        foreach (var (path, there) in places)
            book.AddTemplate(path, new() { ["children"] = there });
    }

    /// <summary>Adds the record's object, with the components that show and hide it as the story progresses.</summary>
    public static void AddWithPresence(JsonArray place, ScriptRecord record, JsonObject described, StoryBook book)
    {
        // Sequences find people by their names, so namesakes keep theirs; only one of them is there at a time.
        described.Insert(0, "name", record.Key);
        // Each "given" or "said" line wraps what the lines before it made, so the last one is
        // outermost. The name grows with every wrap, from "guard" to "guardFrom" to
        // "guardFromUntil", and "#" plus the current name tells each wrapper which child it shows.
        // Lines with a single objective pass through unchanged and are handled together below.
        foreach (var line in record.Lines.Where(static line => line.Word is "from" or "until"))
            described = (line.Values, "#" + described["name"], line.Word == "from") switch
            {
                (["given", .. var gift], var shown, var shows) => Wrap(described, line.Word, "ObjectSpanwerAccordingToItemOwnedByNPC", Gifts.ShowAfter(gift, shown, shows, record, book)),
                (["said", var node], var shown, var shows) => Wrap(described, line.Word, "ObjectSpawnerAccordingToNote", Conversations.ShowAfter(node, shown, shows)),
                _ => described,
            };

        // The objectives share one component, whose wrapper goes around those made above.
        if (ShowBetweenObjectives("#" + described["name"], record) is { } between)
        {
            // An object that is hidden at first starts inactive. This must come before the wrap:
            // the wrapper itself has to stay active for its component to work.
            if (!between["defaultShowStatus"]!.GetValue<bool>())
                described.Insert(1, "active", false);
            if (record.One("stays") != null)
                between["listenToObjectiveCompletion"] = false;
            described = Wrap(described, "Presence", "ObjectSpawnerRelativeToObjectiveCompletion", between);
        }

        // A thing's sprite is visible before its "from" objective, unless the thing is marked "appears".
        if (record.Type == "thing" && ShowBetweenObjectives("", record, withFrom: record.One("appears") != null) is { } picture && picture.Remove("objectToSpawn"))
            described.Insert(2, "PictureSpawnerRelativeToObjectiveCompletion", picture);
        // Here the object is the outermost wrapper, or the record's own object if nothing wrapped
        // it. A picture component implies a "Presence" wrapper, so position 2 lies between that
        // wrapper's component and its children.
        place.Add(described);
    }

    /// <summary>The component that shows an object between the objectives after each "from" and "until"; null without them.</summary>
    public static JsonObject? ShowBetweenObjectives(string shown, ScriptRecord record, bool withFrom = true)
    {
        // Lines with exactly one value name an objective; "given" and "said" lines have more and
        // don't count here. "until" lines are taken in any case, "from" lines just when the caller
        // wants them.
        var changes = record.Lines.Where(line => line is { Word: "until", Values: [_] } || withFrom && line is { Word: "from", Values: [_] }).ToArray();
        // The default is the opposite of what the first change does. "from a" and then "until b"
        // give a hidden default and the list b (hide), a (show): nothing is completed, so hidden;
        // a is completed, so shown; b as well, so hidden again.
        return changes.Length == 0 ? null : new()
        {
            ["questData"] = Progress,
            ["objectToSpawn"] = shown,
            ["defaultShowStatus"] = changes[0].Word == "until",
            // The first completed objective of the list decides, so the last of the story comes first.
            ["objectives"] = new JsonArray([.. changes.Reverse().Select(static line => new JsonObject { ["objective"] = "Story/" + Quests.PathOf(line.Values[0]), ["showOnCompleted"] = line.Word == "from" })]),
        };
    }

    /// <summary>
    /// Puts the object into a new parent that carries the component: "guard" with the suffix "from"
    /// becomes a child of "guardFrom". The inner object needs its name already and must not have a
    /// parent yet.
    /// </summary>
    private static JsonObject Wrap(JsonObject inner, string suffix, string type, JsonObject values) =>
        new() { ["name"] = $"{inner["name"]}{char.ToUpperInvariant(suffix[0])}{suffix[1..]}", [type] = values, ["children"] = new JsonArray(inner) };

    private static JsonObject DescribePerson(ScriptRecord talk, StoryBook book)
    {
        var person = new JsonObject
        {
            ["use"] = "World/Talker",
            ["NPCDataContainer"] = new JsonObject { ["data"] = People.ReferTo(talk.Key, book, talk) },
        };
        // Without tasks the component is left out altogether, and likewise "children" below when
        // there are no lessons to mark.
        if (Quests.TasksFor(talk, book) is { Count: > 0 } tasks)
            person["NPCInteractable"] = new JsonObject { ["tasks"] = tasks, ["questData"] = Progress };
        AddSelector(person, talk, book);
        Battles.AddOffer(person, talk, book);
        // Collects the lessons from all nodes that belong to this talk, not just from the one it
        // opens with.
        var marks = new JsonArray([.. book.Script.FindNodesOf(talk).SelectMany(node => MarkLessons(node, book))]);
        if (marks.Count > 0)
            person["children"] = marks;
        return person;
    }

    /// <summary>
    /// Marks a teacher while the next dialogue can lead to the lesson. The node's deed starts the lesson, so the trigger here is disabled.
    /// </summary>
    private static IEnumerable<JsonObject> MarkLessons(ScriptRecord node, StoryBook book) =>
        from action in node.All("do")
        where action[0] == "lesson" && book.FindLesson(action[1]) != null
        select new JsonObject
        {
            // Act returns a whole object of which one component is needed here. That component
            // still belongs to the returned object, so it is cloned; adding it directly would
            // throw.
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
        // The same priority as characters, so that the nearer of the two is chosen.
        var interaction = new JsonObject { ["priorityLevel"] = 2, ["objectName"] = book.AddText(thing.Texts.First(), "thing/" + thing.Key, thing) };
        // Matches a thing with exactly two values, the second of them "info".
        if (thing.Values is [_, "info"])
            interaction["isInfoBox"] = true;

        // The first text of a thing is its name, so at least one is required. What the player
        // reads on approaching it comes from the selector that is added below.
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
        // The direction is remembered until the next text uses it. "up", text A, text B gives A
        // the direction "top" and B none. Of two directions in a row, the later one wins.
        var (texts, direction) = (new JsonArray(), "");
        foreach (var line in sign.Lines)
        {
            // "up" is called "top" in the data; the other three words are used as they are. The
            // line goes on to the text check, so a direction with a text of its own applies to
            // that text.
            if (line.Word is "left" or "right" or "up" or "down")
                direction = line.Word == "up" ? "top" : line.Word;
            if (line.Text == null)
                continue;

            // The number in the key counts texts from 1, so lines that only set a direction leave
            // no gaps.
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
        // Numbers run over the kept lines, texts and images together, and start at 1.
        var lines = crowd.Lines.Where(static line => line.Text != null || line.Word == "images").Select((line, i) => Sequences.AddBubble(line, "bubbles", i + 1, crowd, book));
        return new JsonObject { ["use"] = "World/Chatter", ["ChatterLines"] = new JsonObject { ["lines"] = new JsonArray([.. lines]) } };
    }

    /// <summary>Lets the story choose among the lines, by one kind of condition.</summary>
    private static void AddSelector(JsonObject to, ScriptRecord record, StoryBook book)
    {
        // Looks at the last of all "when" and "else" lines, which must be an "else" with exactly
        // one value. A record with neither word fails too, and so does a "when" after the "else".
        // The value is the node for the case that no condition holds.
        if (record.Lines.FindLast(static line => line.Word is "when" or "else") is not { Word: "else", Values: [var last] })
            throw record.Error("The last choice must be \"else\".");

        var conditions = record.All("when").ToArray();
        // An object gets a single selector component, and each component tests one sort of
        // condition. Two "done" lines are fine, while "done" and "kanji" together are an error
        // that names both.
        if (conditions.Select(static condition => condition[0]).Distinct().ToArray() is [var one, var other, ..])
            throw record.Error($"One {record.Type} tests one kind of condition, but this one has \"{one}\" and \"{other}\".");

        // Finds is asked first. If it adds a selector, the conditions of the record are not looked
        // at any further here.
        if (Finds.TryAddSelector(to, record, Conversations.ReferTo(last, book, record), book))
            return;

        // DescribeSelector gives an object with one property, whose name is the component type and
        // whose value holds its fields. With no conditions, or when it gives null, the record
        // falls back to its "else" dialogue alone.
        if (conditions.Length > 0 && DescribeSelector(conditions, record, book)?.GetAt(0) is var (type, values))
        {
            // The fallback is added here so that the arms of DescribeSelector don't have to repeat
            // it. The fields still belong to the described object, which is why a clone is stored.
            values!["defaultDialogue"] = Conversations.ReferTo(last, book, record);
            to[type] = values.DeepClone();
        }
        else
            to["SingleDialogueSelector"] = new JsonObject { ["dialogue"] = Conversations.ReferTo(last, book, record) };
    }

    /// <summary>The selector for conditions of one kind, without its default.</summary>
    private static JsonObject? DescribeSelector(string[][] conditions, ScriptRecord record, StoryBook book)
    {
        // Reads a condition from its end: in "done boat.find guard.thanks", "boat.find" is what is
        // tested and "guard.thanks" the node to open. Entries keep the order of the script.
        JsonArray Entries(string field, Func<string, JsonNode> value) =>
            [.. conditions.Select(condition => new JsonObject { [field] = value(condition[^2]), ["dialogue"] = Conversations.ReferTo(condition[^1], book, record) })];
        // Throws on anything that isn't a whole number.
        static JsonNode Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);

        // The first condition stands for all, since AddSelector has made sure that there is at
        // least one and that they are of one kind. "won" takes exactly one condition, because its
        // component has room for a single battle. An unknown kind is reported to the book as
        // waiting.
        return conditions[0][0] switch
        {
            "done" => new()
            {
                ["DialogueBasedOnQuestObjectiveSelector"] = new JsonObject { ["questData"] = Progress, ["dialogueBasedOnObjectives"] = Entries("objective", static key => "Story/" + Quests.PathOf(key)) },
            },
            "kanji" => new()
            {
                ["DialogueBasedOnKanjiUnlockedSelector"] = new JsonObject { ["wordSavedData"] = "Saves/Words", ["dialogues"] = Entries("kanjiNumber", Number) },
            },
            "wears" => new()
            {
                ["DialogueBasedOnSkinSelector"] = new JsonObject
                {
                    ["skinSavedData"] = "Saves/Skin",
                    ["unlockedSkinData"] = "Saves/UnlockedSkins",
                    ["dialogues"] = Entries("skins", key => Collection.ElementsOf(book.Script.Find("outfit", key, record))),
                },
            },
            "floor" => new()
            {
                ["DialogueSelectorAccordingToCurrentFloor"] = new JsonObject { ["currentFloor"] = "World/Floors/Current", ["dialogues"] = Entries("floor", Number) },
            },
            "won" => conditions is not [[_, var battle, var node]] ? throw record.Error($"One {record.Type} asks for one battle only.") : new()
            {
                ["DialogueBasedOnBattleFinishedSelector"] = new JsonObject
                {
                    ["battleSavedData"] = "Saves/Battles",
                    ["battle"] = "Story/Battles/" + battle,
                    ["afterWinningBattleDialogue"] = Conversations.ReferTo(node, book, record),
                },
            },
            var kind => book.Waiting.For("when " + kind, record),
        };
    }
}
