using System.Globalization;
using System.Text.Json.Nodes;

namespace Tools.Story;

/// <summary>Writes "Story/Gifts", a template that every world scene uses: which character accepts which item, and their replies.</summary>
public sealed class Gifts : IStoryKind
{
    private const string Given = "Saves/Gifts";

    /// <summary>The trigger for a gift, from the script's item, person and count.</summary>
    public static JsonObject Notice(string[] gift, ScriptRecord record, StoryBook book) => new()
    {
        ["TriggerOnNPCItemGiftSuccess"] = new JsonObject
        {
            ["npc"] = People.ReferTo(gift[1], book, record),
            ["item"] = ItemOf(gift[0], record, book),
            ["saveData"] = Given,
            ["minCount"] = CountOf(gift),
            ["triggerOnStartIfGiven"] = true,
        },
    };

    /// <summary>Sets the character, item and total of an objective that counts gifts.</summary>
    public static void Count(JsonObject objective, string[] gift, ScriptRecord record, StoryBook book)
    {
        objective["npc"] = People.ReferTo(gift[1], book, record);
        objective["item"] = ItemOf(gift[0], record, book);
        objective["total"] = CountOf(gift);
        objective["savedData"] = Given;
        if (CountOf(gift) == 1)
            objective["addProgressSuffix"] = false;
    }

    /// <summary>The component that shows or hides an object once an item was given to a person.</summary>
    public static JsonObject ShowAfter(string[] gift, string shown, bool shows, ScriptRecord record, StoryBook book) => new()
    {
        ["npc"] = People.ReferTo(gift[1], book, record),
        ["item"] = ItemOf(gift[0], record, book),
        ["saveData"] = Given,
        ["container"] = shown,
        ["showIfOwned"] = shows,
    };

    public void Write(StoryBook book)
    {
        var waiting = new JsonArray();
        foreach (var gift in book.Script.All("gift"))
            Places.AddWithPresence(waiting, gift, Describe(gift, book), book);
        book.AddTemplate("Gifts", new() { ["children"] = waiting });

        // The first refusal is the default for characters whose manner has none.
        var refusals = book.Script.All("refuse").Select(refuse => new JsonObject { ["type"] = "Story/Manners/" + refuse.Key, ["dialogue"] = Conversations.ReferTo(refuse.Values[0], book, refuse) }).ToArray();
        book.AddTemplate("Refusals", new()
        {
            ["NPCGiftDialogueReactionManager"] = new JsonObject
            {
                ["giftSavedData"] = Given,
                ["defaultNotInterestedDialogue"] = refusals.FirstOrDefault()?["dialogue"]?.DeepClone(),
                ["customDialoguesForType"] = new JsonArray([.. refusals.Skip(1)]),
            },
        });
    }

    private static JsonObject Describe(ScriptRecord gift, StoryBook book) => new()
    {
        ["NPCItemGiftWithDialogueReceiver"] = new JsonObject
        {
            ["npc"] = People.ReferTo(gift.Values[0], book, gift),
            ["item"] = ItemOf(gift.Key, gift, book),
            ["saveData"] = Given,
            ["dialogue"] = Conversations.ReferTo(gift.One("to")?[0] ?? throw gift.Error("A gift needs the node after \"to\"."), book, gift),
        },
    };

    private static int CountOf(string[] gift) => gift.Length > 2 ? int.Parse(gift[2], CultureInfo.InvariantCulture) : 1;

    private static string ItemOf(string item, ScriptRecord record, StoryBook book) =>
        "Story/" + Collection.PathOf("item", book.Script.Find("item", item, record).Key);
}
