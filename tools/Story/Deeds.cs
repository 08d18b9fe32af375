using System.Globalization;
using System.Text.Json.Nodes;

namespace Tools.Story;

/// <summary>
/// Writes "Story/Deeds", a template that every world scene uses. A deed is a player action, such as finishing a dialogue or a lesson; the
/// template has a trigger for each, with what it completes, starts or unlocks.
/// </summary>
public sealed class Deeds : IStoryKind
{
    /// <summary>Adds the effect of a deed. Deeds that can only be detected in one scene are added to that scene.</summary>
    /// <param name="by">The kind of deed and its values, as written after "by" in the script.</param>
    public static void Add(string[] by, ScriptRecord record, JsonObject effect, StoryBook book)
    {
        if (by is ["gift", var item, var people, .. var count] && people.Split('|') is { Length: > 1 } either)
        {
            foreach (var person in either)
                Add(["gift", item, person, .. count], record, effect, book);
            return;
        }

        if (by is ["lesson", _, _, ..])
        {
            book.Deeds.Add(AfterAll(by[1..], record, effect, book));
            return;
        }

        if (Describe(by, record, book) is { } trigger)
            book.Deeds.Add(Combine(record, trigger, effect));
    }

    /// <summary>Builds the trigger and effect for a dialogue that ends on this node.</summary>
    public static JsonObject After(ScriptRecord node, JsonObject effect, StoryBook book)
    {
        var trigger = Describe(["node", node.Key], node, book)!;
        // A text or a screen follows only when the dialogue has left the screen.
        if (effect.ContainsKey("TextInfoDialogueStarter") || effect.ContainsKey("ScreenOpener"))
            trigger["TriggerAfterDialogues"]!["delaySec"] = 0.5;
        return Combine(node, trigger, effect);
    }

    public void Write(StoryBook book)
    {
        foreach (var node in book.Script.All("node"))
            // Battles are started by the character who offers them, and floors by their lift.
            foreach (var action in node.All("do").Where(static action => action[0] is not ("battle" or "floor")))
                if (action is ["rivalname", var name])
                    book.Deeds.Add(NameRival(name, node, book));
                else if (action is ["sequence", var key] && Act(action, node, book) is { } start)
                    book.AddEvent(book.Script.Find("sequence", key, node).Map, After(node, start, book));
                else if (action[0] is "enable" or "disable")
                    foreach (var map in book.Script.FindMapsOf(node).Where(book.Spots.HasMap))
                        book.AddEvent(map, After(node, Act(action, node, book)!, book));
                else if (Act(action, node, book) is { } effect)
                    book.Deeds.Add(After(node, effect, book));

        book.AddTemplate("Deeds", new() { ["children"] = book.Deeds });
    }

    /// <summary>All lessons count, in any order: each waits for the one before.</summary>
    private static JsonObject AfterAll(string[] lessons, ScriptRecord record, JsonObject effect, StoryBook book)
    {
        JsonObject Notice(string lesson) => NoticeLesson(lesson, book) ?? throw record.Error($"There is no lesson \"{lesson}\".");

        var deed = Combine(record, Notice(lessons[^1]), effect);
        for (var i = lessons.Length - 2; i >= 0; i--)
        {
            deed["active"] = false;
            var before = Combine(record, Notice(lessons[i]), new() { ["ObjectEnabler"] = new JsonObject { ["gameObject"] = "#" + deed["name"] } });
            before["name"] = $"{NameOf(record)}.{lessons[i]}";
            before["children"] = new JsonArray(deed);
            deed = before;
        }

        return deed;
    }

    /// <summary>The trigger for a deed. Saved deeds also fire when a scene opens, in case the game stopped before their effects.</summary>
    private static JsonObject? Describe(string[] by, ScriptRecord record, StoryBook book) => by[0] switch
    {
        "node" => new()
        {
            ["TriggerAfterDialogues"] = new JsonObject
            {
                ["lastDialogueNode"] = "Dialogue/EndNode",
                ["triggers"] = new JsonArray([.. by[1..].Select(node => Conversations.ReferTo(node, book, record))]),
            },
        },
        "gift" => Gifts.Notice(by[1..], record, book),
        "lesson" => NoticeLesson(by[1], book) ?? book.Waiting.For("lesson " + by[1], record),
        "quest" => new()
        {
            ["TriggerAfterQuestCompletion"] = new JsonObject
            {
                ["savedData"] = "Saves/Quests",
                ["quest"] = "Story/" + Quests.PathOf(book.Script.Find("quest", by[1], record).Key),
                ["triggerOnStartIfCompleted"] = true,
                // A minigame may complete the quest while the world is inactive.
                ["forceTriggerEvenIfDisabled"] = true,
            },
        },
        "feature" => new()
        {
            ["TriggerAfterFeatureUnlockement"] = new JsonObject
            {
                ["saveFeatureData"] = "Saves/Features",
                ["feature"] = "Story/" + Collection.PathOf("feature", book.Script.Find("feature", by[1], record).Key),
                ["triggerOnStartIfCompleted"] = true,
            },
        },
        "battle" => Battles.NoticeVictory(by[1], alsoLater: true, book, record),
        "secret" or "hanko" or "game" => Finds.Notice(by, record, book),
        "stars" => Battles.NoticeStars(by[1], book, record),
        // A player in a world scene has finished the introduction.
        "step" => new() { ["TriggerOnStart"] = new JsonObject() },
        _ => book.Waiting.For("by " + by[0], record),
    };

    private static JsonObject NameRival(string name, ScriptRecord node, StoryBook book) => new()
    {
        ["name"] = node.Key,
        ["RivalNameSetterBasedOnDialogueChoice"] = new JsonObject
        {
            ["characterNameSavedData"] = "Saves/RivalName",
            ["lastDialogue"] = "Dialogue/EndNode",
            ["dialogueNodeTrigger"] = Conversations.ReferTo(node.Key, book, node),
            ["localizedKey"] = "RivalName/" + name,
        },
    };

    /// <summary>The components for an action written after "do" or "then" in the script. Null for what is listed in <see cref="Waiting"/>.</summary>
    public static JsonObject? Act(string[] action, ScriptRecord node, StoryBook book) => action[0] switch
    {
        "battle" => Battles.Start(action[1], book, node),
        "sequence" => Sequences.Start(action[1], book, node),
        "quest" => new()
        {
            ["QuestStarter"] = new JsonObject { ["questSaveData"] = "Saves/Quests", ["quest"] = "Story/" + Quests.PathOf(book.Script.Find("quest", action[1], node).Key) },
        },
        "feature" => Ways.Tell(action[1], book, node) ?? Collection.UnlockFeature(book.Script.Find("feature", action[1], node)),
        "show" => new()
        {
            ["ItemContentScreenDisplayer"] = new JsonObject
            {
                ["itemData"] = "Story/Items/" + book.Script.Find("item", action[1], node).Key,
                ["itemVariable"] = "Items/Shown",
                ["popupInfoScreen"] = "Screens/Item",
                ["delaySec"] = 0.2,
            },
        },
        "loot" => Collection.Loot(book.Script.Find("item", action[1], node), int.Parse(action[2], CultureInfo.InvariantCulture)),
        "lesson" => book.FindLesson(action[1]) is not { } lesson ? book.Waiting.For("lesson " + action[1], node)
            : new() { ["LessonStarter"] = StartLesson(lesson, again: action is [.., "again"]) },
        "scene" => Ways.GoTo(action[1], book, node) ?? Ways.Tell("unbuilt", book, node),
        "screen" => book.FindScreen(action[1]) is { } screen ? new() { ["ScreenOpener"] = new JsonObject { ["screen"] = screen } } : book.Waiting.For("screen " + action[1], node),
        "trace" => new()
        {
            ["CalligraphyOpener"] = new JsonObject { ["word"] = action[1], ["wordCalligraphyPopup"] = "Screens/Calligraphy", ["characterVariable"] = "Strokes/Characters" },
        },
        "board" => new() { ["BoatBoarder"] = new JsonObject() },
        "enable" or "disable" => new() { ["NamedObjectEnabler"] = new JsonObject { ["objectName"] = action[1], ["enable"] = action[0] == "enable" } },
        "secret" or "game" => Finds.Act(action, node, book),
        _ => book.Waiting.For("do " + action[0], node),
    };

    private static JsonObject StartLesson(string lesson, bool again)
    {
        var start = new JsonObject { ["minigameData"] = lesson, ["lessonSavedData"] = "Saves/Lessons" };
        if (again)
            start["alsoIfCompleted"] = true;
        return start;
    }

    /// <summary>The type is a prefix because a medal may share its key with a character, whom sequences find by name.</summary>
    private static string NameOf(ScriptRecord record) => $"{record.Type}.{record.Key}";

    private static JsonObject Combine(ScriptRecord record, params ReadOnlySpan<JsonObject> components)
    {
        var deed = new JsonObject { ["name"] = NameOf(record) };
        foreach (var component in components)
            foreach (var (type, values) in component)
                deed[type] = values?.DeepClone();
        return deed;
    }

    private static JsonObject? NoticeLesson(string key, StoryBook book) => book.FindLesson(key) is not { } lesson ? null : new()
    {
        ["TriggerAfterLessonCompleted"] = new JsonObject { ["lesson"] = lesson, ["lessonSavedData"] = "Saves/Lessons", ["triggerOnStartIfCompleted"] = true },
    };
}
