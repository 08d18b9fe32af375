/*
 * Turns the battle records of the script into assets, and builds the JSON components that start a
 * battle or notice its outcome. Write first rejects things, gifts and sequences that lead to a
 * battle, then works out which battles the story requires, and adds an asset for each battle and a
 * list of them. Deeds uses Start, NoticeVictory and NoticeStars for its effects and triggers,
 * while AddOffer puts a battle on a character. References go through ReferTo, which looks the key
 * up in the script.
 */
using System.Globalization;
using System.Text.Json.Nodes;

namespace Tools.Story;

/// <summary>Makes the battles, and lets the story start and notice them.</summary>
public sealed class Battles : IStoryKind
{
    private const string Scores = "Saves/Battles";

    public static JsonObject Start(string key, StoryBook book, ScriptRecord record) => new()
    {
        ["BattleStarter"] = new JsonObject { ["battleData"] = ReferTo(key, book, record) },
    };

    /// <summary>Lets a character whose dialogue leads to a battle start it, with a star above them while it is on offer.</summary>
    public static void AddOffer(JsonObject person, ScriptRecord talk, StoryBook book)
    {
        var offers = book.Script.FindNodesOf(talk).Where(static node => node.All("do").Any(IsBattle)).ToArray();
        // The limit is one node for a talk and none for other types, so a sequence with a single
        // battle node already fails here.
        if (offers.Length > (talk.Type == "talk" ? 1 : 0))
            throw talk.Error($"Only a talk offers a battle, and only with one node, but this {talk.Type} leads to {string.Join(" and ", offers.Select(static offer => offer.Key))}.");
        // After the check above this leaves either no offer, which needs no components, or exactly
        // one.
        if (offers is not [var node])
            return;

        person["TriggerAfterDialogue"] = new JsonObject { ["lastDialogueNode"] = "Dialogue/EndNode", ["trigger"] = Conversations.ReferTo(node.Key, book, talk) };
        // A JSON node can have only one parent, so the values are cloned out of the object that
        // Start made before they are attached to the person.
        foreach (var (type, values) in Start(node.All("do").First(IsBattle)[1], book, node))
            person[type] = values?.DeepClone();
        person["BattleVisualIndicatorSpawnerDependingToDialogueAndObjective"] = new JsonObject { ["questSaveData"] = "Saves/Quests", ["indicatorPrefab"] = "World/BattleStar" };
    }

    /// <summary>The trigger for a won battle; optionally it also fires when the scene opens later.</summary>
    public static JsonObject NoticeVictory(string key, bool alsoLater, StoryBook book, ScriptRecord record) => new()
    {
        ["TriggerAfterFirstBattleVictory"] = new JsonObject
        {
            ["battle"] = ReferTo(key, book, record),
            ["battleSavedData"] = Scores,
            ["triggerOnStartIfBattleCompleted"] = alsoLater,
        },
    };

    /// <summary>The trigger for winning all stars of a battle.</summary>
    public static JsonObject NoticeStars(string key, StoryBook book, ScriptRecord record) => new()
    {
        ["TriggerAfterPerfectBattleVictory"] = new JsonObject { ["battle"] = ReferTo(key, book, record), ["savedData"] = Scores, ["triggerOnStartIfCompleted"] = true },
    };

    public void Write(StoryBook book)
    {
        // The empty object is thrown away: AddOffer is called only for its error, as these types
        // may not lead to a battle.
        foreach (var other in book.Script.Records.Where(static record => record.Type is "thing" or "gift" or "sequence"))
            AddOffer([], other, book);

        // A battle is required when a line "by battle KEY" of some record names it, because
        // something then depends on winning it.
        var required = book.Script.Records.SelectMany(static record => record.All("by")).Where(static by => by[0] == "battle").Select(static by => by[1]).ToHashSet();
        var battles = book.Script.All("battle").Select(battle => (JsonNode)WriteBattle(battle, !required.Contains(battle.Key), book));
        book.AddAsset("Battles", "BattleDataList", new() { ["value"] = new JsonArray([.. battles]) });
    }

    private static string WriteBattle(ScriptRecord battle, bool isOptional, StoryBook book)
    {
        // The three texts are told apart only by their order: before the battle, after a victory,
        // after a defeat.
        if (battle.Values is not [var person] || battle.One("words") is not [var prefecture, var groups] || battle.One("test") is not [var test]
            || battle.Texts.ToArray() is not [var before, var won, var lost])
            throw battle.Error("A battle needs a person, words, a test and three texts.");

        // The music shows the rank: "battle" for an optional one, even against the rival; a
        // required one has "rival_battle" or "master_battle".
        var described = new JsonObject
        {
            ["key"] = battle.Key,
            ["npcData"] = People.ReferTo(person, book, battle),
            ["prefecture"] = int.Parse(prefecture, CultureInfo.InvariantCulture),
            ["groups"] = new JsonArray([.. Quests.GroupsOf(groups).Select(static group => (JsonNode)group)]),
            ["testConfig"] = "Battles/Tests/" + test,
            ["music"] = "Music/" + (isOptional ? "battle" : person == "rival" ? "rival_battle" : "master_battle"),
        };
        if (isOptional)
            described["isOptional"] = true;
        described["introductionText"] = book.AddText(before, "battle/" + battle.Key, battle);
        described["endDialogues"] = new JsonArray(book.AddText(won, $"battle/{battle.Key}/won", battle), book.AddText(lost, $"battle/{battle.Key}/lost", battle));
        return book.AddAsset(PathOf(battle.Key), "BattleData", described);
    }

    private static bool IsBattle(string[] action) => action[0] == "battle";

    /// <summary>
    /// References carry the prefix "Story/", but the path given to AddAsset in WriteBattle does
    /// not.
    /// </summary>
    private static string ReferTo(string key, StoryBook book, ScriptRecord record) => "Story/" + PathOf(book.Script.Find("battle", key, record).Key);

    private static string PathOf(string key) => "Battles/" + key;
}
