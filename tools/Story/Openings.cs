/*
 * Writes a CutSceneData asset for each cut-scene that has somewhere to lead, then one introduction
 * made of the steps in script order. Find is the gate for cut-scenes: it gives null while the
 * first scene of the destination is missing, and Write then leaves out the asset, so a path from
 * Find stands for an asset that Write makes. AddPages registers the texts of both sorts, each
 * record as one text with page breaks.
 */
using System.Text.Json.Nodes;

namespace Tools.Story;

/// <summary>Makes what the story tells before and between its places: the introduction of its "steps", and the cut-scenes.</summary>
public sealed class Openings : IStoryKind
{
    /// <summary>What follows the introduction.</summary>
    private const string FirstCutScene = "takeOff";

    public void Write(StoryBook book)
    {
        foreach (var cutScene in book.Script.All("cutscene"))
            if (Find(cutScene.Key, book, cutScene) != null)
                book.AddAsset(PathOf(cutScene.Key), "CutSceneData", Describe(cutScene, book));

        // Steps are numbered from 1 by the count so far, and the number becomes part of the text
        // key, such as "introduction/3". A step inserted in the middle shifts the keys of those
        // after it.
        var steps = new JsonArray();
        foreach (var step in book.Script.All("step"))
            steps.Add(DescribeStep(step, steps.Count + 1, book));
        // Without steps no introduction is written.
        if (steps.Count > 0)
            book.AddAsset("Introduction", "IntroductionData", new()
            {
                ["introductionScene"] = "Travel/Introduction",
                ["nextScene"] = "Story/" + PathOf(FirstCutScene),
                ["spawnPointIndex"] = 1,
                ["steps"] = steps,
            });
    }

    /// <summary>The content path of a cut-scene; null while its destination has no scene.</summary>
    public static string? Find(string key, StoryBook book, ScriptRecord record) =>
        FindNext(book.Script.Find("cutscene", key, record), book) != null ? "Story/" + PathOf(key) : null;

    /// <summary>
    /// The path as AddAsset takes it. References to the asset put "Story/" in front.
    /// </summary>
    private static string PathOf(string cutScene) => "CutScenes/" + cutScene;

    private static string? FindNext(ScriptRecord cutScene, StoryBook book)
    {
        // The first value of a cut-scene names its destination, and the first of that place's
        // scenes is entered: "town" with the scenes "square" and "shop" leads to the map
        // "town_square".
        var next = book.Script.Find("place", cutScene.Values[0], cutScene);
        return next.One("scenes") is { } scenes ? book.FindScene($"{next.Key}_{scenes[0]}") : null;
    }

    private static JsonObject Describe(ScriptRecord cutScene, StoryBook book)
    {
        // FindNext can't give null here, because Write has already asked Find about the same
        // cut-scene.
        var described = new JsonObject
        {
            ["tag"] = cutScene.Key,
            ["value"] = "Scenes/CutScene",
            ["text"] = AddPages(cutScene, "cutscene/" + cutScene.Key, book),
            ["savedData"] = "Saves/CutScenes",
            ["nextSceneToLoad"] = FindNext(cutScene, book),
            ["targetSpawnPoint"] = Ways.FirstPlace,
        };
        if (cutScene.One("music") is { } music)
            described["music"] = "Music/" + music[0];
        if (cutScene.One("picture") is { } picture)
            described["picture"] = picture[0];
        // The field is written just when the script lacks "once"; otherwise it is left out and its
        // default applies.
        if (cutScene.One("once") == null)
            described["displayOnlyOnce"] = false;
        return described;
    }

    private static JsonObject DescribeStep(ScriptRecord step, int number, StoryBook book)
    {
        var described = new JsonObject { ["Text"] = AddPages(step, $"introduction/{number}", book), ["ScreenType"] = step.Key };
        // The three flags are independent and may be combined. Each is written when its word is
        // present, and left to its default otherwise.
        if (step.Values.Contains("wait"))
            described["AutoNextStep"] = false;
        if (step.Values.Contains("stay"))
            described["CanGoBack"] = false;
        if (step.Values.Contains("once"))
            described["SkipInReplay"] = true;
        if (step.One("voice") is { } voice)
            described["VoiceClip"] = "Audio/" + voice[0];
        return described;
    }

    /// <summary>All texts of the record as the pages of one.</summary>
    private static JsonObject AddPages(ScriptRecord record, string key, StoryBook book) => book.AddText(
        new ScriptText(string.Join("<page>", record.Texts.Select(text => text.English)), string.Join("<page>", record.Texts.Select(text => text.French))), key, record);
}
