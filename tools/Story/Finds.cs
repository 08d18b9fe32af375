/*
 * Turns the script's secrets, stamps, minigames and reactions into game assets, and builds the
 * JSON parts by which other story code unlocks, awaits or asks about them. Write creates the
 * assets through the Describe methods and then one list for each kind. Act, Notice and
 * TryAddSelector create no asset of their own; they refer to one by the path that PathOf gives, so
 * both sides must keep using PathOf. The three save paths are shared in the same way: an unlocker
 * and the trigger that waits for it must name the same save data.
 */
using System.Globalization;
using System.Text.Json.Nodes;

namespace Tools.Story;

/// <summary>Makes the secrets, the stamps with their pages, and the minigames with the words that they show.</summary>
public sealed class Finds : IStoryKind
{
    private const string Secrets = "Saves/Secrets";
    private const string Hankos = "Saves/Hankos";
    private const string Minigames = "Saves/Minigames";

    /// <summary>The path of a secret's, hanko's or game's asset, relative to "Story".</summary>
    public static string PathOf(string type, string key) => Collection.PathOf(type == "game" ? "minigame" : type, key);

    /// <summary>What "do secret" and "do game" do.</summary>
    public static JsonObject Act(string[] action, ScriptRecord record, StoryBook book)
    {
        // The first word is the record type and the second its key. Any type but "secret" gets the
        // minigame parts below, so callers may pass only "secret" or "game".
        var found = ReferTo(action[0], action[1], record, book);
        return action[0] == "secret"
            ? new() { ["SecretUnlocker"] = new JsonObject { ["secret"] = found, ["secretSavedData"] = Secrets } }
            : new()
            {
                ["MinigameUnlocker"] = new JsonObject { ["minigame"] = found, ["minigameSavedData"] = Minigames },
                ["MinigameOpener"] = new JsonObject { ["minigame"] = found },
            };
    }

    /// <summary>The trigger for "by secret", "by hanko" and "by game".</summary>
    public static JsonObject Notice(string[] by, ScriptRecord record, StoryBook book)
    {
        var found = ReferTo(by[0], by[1], record, book);
        if (by[0] == "hanko")
            return new() { ["TriggerAfterHankoUnlocked"] = new JsonObject { ["hanko"] = found, ["savedData"] = Hankos, ["triggerOnStartIfUnlocked"] = true } };

        // The world is inactive while a secret is found in a minigame.
        if (by[0] == "secret")
            return new()
            {
                ["TriggerAfterSecretUnlocked"] = new JsonObject
                {
                    ["secret"] = found,
                    ["secretSavedData"] = Secrets,
                    ["triggerOnStartIfCompleted"] = true,
                    ["forceTriggerEvenIfDisabled"] = true,
                },
            };

        // Only "game" is left here, because the two branches above return.
        var minigame = new JsonObject { ["minigame"] = found, ["minigameSavedData"] = Minigames };
        var notice = new JsonObject { ["TriggerAfterMinigamePlayed"] = minigame };
        // An achievement is awarded for discovering the minigame.
        if (record.Type == "achievement")
            notice["TriggerAfterMinigameDiscovered"] = minigame.DeepClone();
        // The achievement's second trigger holds a clone because a JsonNode can have only one
        // parent; adding the same object twice would throw.
        return notice;
    }

    /// <summary>Adds the selector of a talk that goes by "when secret" or "when score"; false for any other talk.</summary>
    public static bool TryAddSelector(JsonObject to, ScriptRecord talk, string? usual, StoryBook book)
    {
        // Each condition comes without its leading "when", so "when score GAME 10 NODE" is the
        // array score, GAME, 10, NODE.
        var conditions = talk.All("when").ToArray();
        // The first condition decides the kind. For "score", key is the game that the whole
        // selector is about; for "secret" it is only the first line's secret.
        if (conditions is not [["secret" or "score", var key, ..] first, ..])
            return false;
        // Mixed kinds can't share a selector, since each kind has its own component. The lengths
        // are checked too, as the loop below takes the number from index 2 and the node from the
        // end: 3 words for a secret, 4 for a score. Scores must also name one game, because the
        // component has a single "minigame" field.
        if (Array.Exists(conditions, other => other[0] != first[0] || other.Length != (first[0] == "secret" ? 3 : 4) || (first[0] == "score" && other[1] != key)))
            throw talk.Error("All conditions must be \"secret KEY NODE\", or all \"score GAME N NODE\" of one game.");

        var lines = new JsonArray();
        foreach (var condition in conditions)
        {
            JsonObject line = first[0] == "secret"
                ? new() { ["secret"] = ReferTo("secret", condition[1], talk, book) }
                : new() { ["minScore"] = int.Parse(condition[2], CultureInfo.InvariantCulture) };
            // The node is the last word in both forms, at index 2 for a secret and 3 for a score.
            line["dialogue"] = Conversations.ReferTo(condition[^1], book, talk);
            lines.Add(line);
        }

        if (first[0] == "secret")
            to["DialogueBasedOnSecretUnlockedSelector"] = new JsonObject { ["secretSavedData"] = Secrets, ["dialoguesBasedOnSecret"] = lines, ["defaultDialogue"] = usual };
        else
            to["DialogueSelectorAccordingToMinigameScore"] = new JsonObject
            {
                ["minigame"] = ReferTo("game", key, talk, book),
                ["minigameSavedData"] = Minigames,
                ["dialogueAndScores"] = lines,
                ["defaultDialogue"] = usual,
            };
        return true;
    }

    public void Write(StoryBook book)
    {
        WriteAll(book, "secret", "SecretData", DescribeSecret);
        WriteAll(book, "hanko", "HankoData", DescribeHanko);
        WriteAll(book, "game", "MinigameData", DescribeGame);
        // Texts are numbered by their place among all the texts, Japanese ones included: an
        // English text after one Japanese line gets the id "reactions/KEY/2".
        foreach (var reactions in book.Script.All("reactions"))
            book.AddAsset("Reactions/" + reactions.Key, "GameTextArrayDataHolder", new()
            {
                ["value"] = new JsonArray([.. reactions.Texts.Select((text, i) => text.Japanese is { } japanese
                    ? book.AddJapanese(japanese, reactions)
                    : book.AddText(text, $"reactions/{reactions.Key}/{i + 1}", reactions))]),
            });
    }

    private static string ReferTo(string type, string key, ScriptRecord record, StoryBook book) => "Story/" + PathOf(type, book.Script.Find(type, key, record).Key);

    private static void WriteAll(StoryBook book, string type, string assetType, Func<ScriptRecord, StoryBook, JsonObject> describe)
    {
        // The spread runs the whole Select at once, so each record's asset exists before the list
        // that names it is added.
        var written = new JsonArray([.. book.Script.All(type).Select(record => book.AddAsset(PathOf(type, record.Key), assetType, describe(record, book)))]);
        // The path for an empty key, less its last character, names the list. This needs paths
        // that end in a one-character separator and the key, as "Folder/" becomes "Folder".
        book.AddAsset(PathOf(type, "")[..^1], assetType + "List", new() { ["value"] = written });
    }

    private static ScriptText[] TextsOf(ScriptRecord record, int count) =>
        record.Texts.ToArray() is var texts && texts.Length == count ? texts : throw record.Error($"A {record.Type} has {count} texts.");

    private static JsonObject DescribeSecret(ScriptRecord secret, StoryBook book) =>
        new() { ["key"] = secret.Key, ["remark"] = book.AddText(TextsOf(secret, 1)[0], "secret/" + secret.Key, secret) };

    private static JsonObject DescribeHanko(ScriptRecord hanko, StoryBook book)
    {
        // A stamp, its prefecture and its letter are joined only by having the same key.
        var (key, prefecture, letter) = (hanko.Key, book.Script.Find("prefecture", hanko.Key, hanko), book.Script.All("letter").FirstOrDefault(letter => letter.Key == hanko.Key) ?? throw hanko.Error("The stamp has no letter."));
        var page = TextsOf(letter, 3);
        // Describing a stamp also registers the deed that unlocks it, so this method must run just
        // once for each stamp.
        Deeds.Add(hanko.One("by") ?? throw hanko.Error("Nothing earns the stamp."), hanko, new()
        {
            ["HankoUnlocker"] = new JsonObject { ["hanko"] = "Story/" + PathOf("hanko", key), ["savedData"] = Hankos },
        }, book);

        var line = page[0].Japanese ?? throw letter.Error("A letter begins with its Japanese line.");
        // The prefecture's name uses the same text id and the same text as Geography does; change
        // both together. The meaning isn't written in the letter but comes from translating its
        // Japanese line.
        return new()
        {
            ["key"] = key,
            ["image"] = "stamps/" + key,
            ["description"] = book.AddText(TextsOf(hanko, 1)[0], "hanko/" + key, hanko),
            ["prefectureName"] = book.AddText(prefecture.Texts.First(), "prefecture/" + key, prefecture),
            ["page"] = new JsonObject
            {
                ["look"] = book.AddText(page[1], $"letter/{key}/look", letter),
                ["line"] = book.AddJapanese(line, letter),
                ["meaning"] = book.AddText(book.Translate(line, letter), $"letter/{key}/meaning", letter),
                ["afterword"] = book.AddText(page[2], $"letter/{key}/afterword", letter),
            },
        };
    }

    /// <summary>
    /// One key leads to the picture, the scene and both texts, so renaming a game in the script
    /// means renaming its scene and picture as well.
    /// </summary>
    private static JsonObject DescribeGame(ScriptRecord game, StoryBook book) => new()
    {
        ["key"] = game.Key,
        ["image"] = "game_pictures/" + Collection.SpriteOf(game.Key),
        ["scene"] = "Minigames/Scenes/" + game.Key,
        ["name"] = book.AddText(TextsOf(game, 2)[0], "game/" + game.Key, game),
        ["description"] = book.AddText(TextsOf(game, 2)[1], $"game/{game.Key}/description", game),
    };
}
