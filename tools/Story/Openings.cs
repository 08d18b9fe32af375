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

        var steps = new JsonArray();
        foreach (var step in book.Script.All("step"))
            steps.Add(DescribeStep(step, steps.Count + 1, book));
        if (steps.Count > 0)
            book.AddAsset("Introduction", "IntroductionData", new()
            {
                ["introductionScene"] = "Travel/Introduction", ["nextScene"] = "Story/" + PathOf(FirstCutScene), ["spawnPointIndex"] = 1, ["steps"] = steps,
            });
    }

    /// <summary>What content writes for a cut-scene; nothing while the place behind it has no scene.</summary>
    public static string? Find(string key, StoryBook book, ScriptRecord record) =>
        File.Exists(Path.Combine(book.Content, TravelTo(book.Script.Find("cutscene", key, record)) + ".json")) ? "Story/" + PathOf(key) : null;

    private static string PathOf(string cutScene) => "CutScenes/" + cutScene;

    private static string TravelTo(ScriptRecord cutScene) => $"Travel/{char.ToUpperInvariant(cutScene.Values[0][0])}{cutScene.Values[0][1..]}";

    private static JsonObject Describe(ScriptRecord cutScene, StoryBook book)
    {
        var described = new JsonObject
        {
            ["tag"] = cutScene.Key, ["value"] = "Scenes/CutScene", ["text"] = AddPages(cutScene, "cutscene/" + cutScene.Key, book),
            ["savedData"] = "Saves/CutScenes", ["nextSceneToLoad"] = TravelTo(cutScene), ["targetSpawnPoint"] = "Travel/FirstPlace",
        };
        if (cutScene.One("music") is { } music)
            described["music"] = "Music/" + music[0];
        if (cutScene.One("once") == null)
            described["displayOnlyOnce"] = false;
        return described;
    }

    private static JsonObject DescribeStep(ScriptRecord step, int number, StoryBook book)
    {
        var described = new JsonObject { ["Text"] = AddPages(step, $"introduction/{number}", book), ["ScreenType"] = step.Key };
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
