/*
 * Turns the item, feature, outfit and achievement records of the script into assets and into the
 * deeds that unlock them. WriteAll adds an asset for each record of a type and then a list of
 * their paths; outfits get no asset, only a deed. Unlocking goes through Deeds.Add, which pairs
 * the effect with the trigger from the record's "by" line, except for counted achievements, which
 * are added to book.Deeds directly. UnlockFeature, Loot and PathOf also serve Deeds when it builds
 * actions and triggers.
 */
using System.Globalization;
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;

namespace Tools.Story;

/// <summary>Makes what the player collects: items, achievements and features.</summary>
public sealed partial class Collection : IStoryKind
{
    /// <summary>The kinds of counters, with the class and the save holder that count.</summary>
    private static readonly Dictionary<string, (string Type, string Field, string Holder)> Counters = new()
    {
        ["quests"] = ("QuestCompletedCountAchievementData", "savedData", "Saves/Quests"),
        ["words"] = ("WordUnlockAchievementData", "wordSavedData", "Saves/Words"),
        ["kanji"] = ("KanjiUnlockAchievementData", "wordSavedData", "Saves/Words"),
        ["mastered"] = ("WordMasteryAchievementData", "wordSavedData", "Saves/Reviews"),
        ["reviews"] = ("SmartTestPerformedAchievementData", "savedData", "Saves/ReviewTests"),
        ["secrets"] = ("SecretsDiscoveredCountAchievementData", "savedData", "Saves/Secrets"),
        ["focus"] = ("FocusTestPerformedAchievementData", "savedData", "Saves/FocusTests"),
        ["outfits"] = ("SkinUnlockAchievementData", "savedData", "Saves/UnlockedSkins"),
        ["days"] = ("DailyLoginAchievementData", "playSessionSavedData", "Saves/PlayedDays"),
    };

    /// <summary>
    /// The type is capitalised and gets a plural "s": "item" and "rope" give "Items/rope". Callers
    /// add "Story/" themselves when they need a reference rather than the path for AddAsset.
    /// </summary>
    public static string PathOf(string type, string key) => $"{char.ToUpperInvariant(type[0])}{type[1..]}s/{key}";

    public static JsonObject UnlockFeature(ScriptRecord feature) => new()
    {
        ["FeatureUnlocker"] = new JsonObject { ["featureSaveData"] = "Saves/Features", ["feature"] = "Story/" + PathOf("feature", feature.Key) },
    };

    public static JsonObject Loot(ScriptRecord item, int count) => new()
    {
        ["ItemLooter"] = new JsonObject { ["saveData"] = "Saves/Items", ["item"] = "Story/" + PathOf("item", item.Key), ["count"] = count },
    };

    /// <summary>
    /// Builds a new array on each call, since a JSON node cannot sit under two parents.
    /// </summary>
    public static JsonArray ElementsOf(ScriptRecord outfit) => ["Wardrobe/Elements/" + outfit.Values[0]];

    public void Write(StoryBook book)
    {
        WriteAll(book, "item", "ItemCatalog", WriteItem);
        WriteAll(book, "feature", "FeatureDataList", WriteFeature);
        foreach (var outfit in book.Script.All("outfit"))
            WriteOutfit(outfit, book);
        // Achievements are numbered from 1 in script order. The number rises before each call, so
        // an achievement that is left out still uses one up: if the second is waiting, the others
        // show 1 and 3.
        var order = 0;
        WriteAll(book, "achievement", "AchievementDataList", (achievement, _) => WriteAchievement(achievement, ++order, book));
    }

    /// <summary>
    /// The callback adds the asset and returns its path, or null to keep the record out of the
    /// list.
    /// </summary>
    private static void WriteAll(StoryBook book, string type, string list, Func<ScriptRecord, StoryBook, string?> write)
    {
        // Spreading into the array runs the callbacks at once, so the assets are added before the
        // list that names them.
        var written = new JsonArray([.. book.Script.All(type).Select(record => write(record, book)).Where(path => path != null)]);
        // An empty key gives "Items/", and cutting the last character leaves "Items" as the path
        // of the list.
        book.AddAsset(PathOf(type, "")[..^1], list, new() { ["value"] = written });
    }

    private static string WriteItem(ScriptRecord item, StoryBook book)
    {
        // An item needs two texts, first its name and then its description.
        var texts = item.Texts.ToArray();
        // The first value is the stack limit. It is written only when it differs from "1", so "5"
        // gives a stackLimit of 5 and "1" gives no property.
        var described = new JsonObject { ["key"] = item.Key, ["sprite"] = "items/" + SpriteOf(item.Key) };
        if (item.Values[0] != "1")
            described["stackLimit"] = int.Parse(item.Values[0], CultureInfo.InvariantCulture);
        described["name"] = book.AddText(texts[0], "item/" + item.Key, item);
        described["description"] = book.AddText(texts[1], $"item/{item.Key}/description", item);
        return book.AddAsset(PathOf("item", item.Key), "ItemData", described);
    }

    private static string WriteFeature(ScriptRecord feature, StoryBook book)
    {
        // A feature with a "notice" record of the same key gets no deed here, even if it has a
        // "by" line. Its asset is written either way.
        if (feature.One("by") is { } by && !book.Script.Has("notice", feature.Key))
            Deeds.Add(by, feature, UnlockFeature(feature), book);
        return book.AddAsset(PathOf("feature", feature.Key), "FeatureData", new()
        {
            ["key"] = feature.Key,
            ["featureText"] = book.AddText(feature.Texts.First(), "feature/" + feature.Key, feature),
        });
    }

    private static void WriteOutfit(ScriptRecord outfit, StoryBook book)
    {
        // An outfit exists only as this effect, so without a "by" line nothing could unlock it;
        // that is why the line is mandatory here but optional for features.
        var unlock = new JsonObject { ["unlockedSkinSaveData"] = "Saves/UnlockedSkins", ["skinElements"] = ElementsOf(outfit) };
        Deeds.Add(outfit.One("by") ?? throw outfit.Error("An outfit needs a line \"by\"."), outfit, new() { ["SkinElementUnlocker"] = unlock }, book);
    }

    private static string? WriteAchievement(ScriptRecord achievement, int order, StoryBook book)
    {
        // The type starts as the plain one and is replaced by the counter's class if the
        // achievement has a "count" line.
        var (texts, isSecret, type) = (achievement.Texts.ToArray(), achievement.Values is ["secret"], "AchievementData");
        var described = new JsonObject
        {
            ["key"] = achievement.Key,
            ["image"] = "medals/" + MedalOf(achievement.Key),
            ["notUnlockedImage"] = isSecret ? "medals/locked_secret" : "medals/locked",
            ["displayOrder"] = order,
        };
        if (isSecret)
            described["isSecret"] = true;
        described["title"] = book.AddText(texts[0], "achievement/" + achievement.Key, achievement);
        described["description"] = book.AddText(texts[1], $"achievement/{achievement.Key}/description", achievement);

        // Both ways of unlocking share this object. "count" wins over "by", and an achievement
        // with neither gets its asset but no deed.
        var unlock = new JsonObject { ["achievementSavedData"] = "Saves/Achievements", ["achievement"] = "Story/" + PathOf("achievement", achievement.Key) };
        if (achievement.One("count") is { } count)
        {
            if (!Counters.TryGetValue(count[0], out var counter))
            {
                // An unknown counter puts the achievement on the waiting list, and null keeps it
                // out of the assets and the list.
                book.Waiting.For("count " + count[0], achievement);
                return null;
            }

            (type, described[counter.Field], described["maxValue"]) = (counter.Type, counter.Holder, int.Parse(count[1], CultureInfo.InvariantCulture));
            if (count[0] == "quests")
                (described["includingMainQuests"], described["includingOptionals"]) = (true, true);
            // This deed has no trigger component and does not pass through Deeds.Add.
            book.Deeds.Add(new JsonObject { ["name"] = achievement.Key, ["AchievementWithProgressUnlocker"] = unlock });
        }
        else if (achievement.One("by") is { } by)
            Deeds.Add(by, achievement, new() { ["AchievementUnlocker"] = unlock }, book);

        return book.AddAsset(PathOf("achievement", achievement.Key), type, described);
    }

    /// <summary>A sprite's name is its key in snake case.</summary>
    public static string SpriteOf(string key) => Hump().Replace(key, "_$0").ToLowerInvariant();

    /// <summary>The tiers of one achievement share a medal sprite.</summary>
    private static string MedalOf(string key) => SpriteOf(key.TrimEnd("0123456789".ToCharArray())) switch
    {
        "reviews" => "review_tests",
        "focus" => "focus_tests",
        var name => name,
    };

    /// <summary>
    /// Matches a capital after a small letter or digit, and a digit after a small letter.
    /// "goldKey25" becomes "gold_key_25": the 5 follows a digit and so starts no new word. A run of
    /// capitals is not split either, so "ABTest" gives "abtest".
    /// </summary>
    [GeneratedRegex("(?<=[a-z0-9])[A-Z]|(?<=[a-z])[0-9]")]
    private static partial Regex Hump();
}
