/*
 * Builds a story of two cut-scenes and a town, and checks that a page already seen is passed over
 * on the next visit. GoTo enters through a temporary door, the button marks the page as seen, and
 * its teleporter leads on. Here then shows which scene was reached and the spawn point stored for
 * it. Current and Seen keep their state from step to step, so the order of visits in the test
 * matters.
 */
using CutScenes;
using SceneTools;
using Tests.SaveSystemTests;
using TextTools;
using Tools;

namespace Tests.CutScenesTests;

/// <summary>The cut-scene "storm" leads to the cut-scene "calm", and that to the town. Both use the scene "page".</summary>
public sealed class PagesOfTheStory : SaveTest
{
    public PagesOfTheStory()
    {
        Write("Scenes/town.json", """{ "objects": [] }""");
        // Both cut-scenes load this one scene, and the text shown depends on which is current. The
        // teleporter names town, yet from storm it leads to calm, so the next scene comes from the
        // cut-scene's data and not from this value.
        Write("Scenes/page.json", """
            {
              "objects": [{
                "name": "Page", "rect": {}, "Canvas": {}, "CutSceneDataContainer": { "saveData": "Current", "gameCutSceneList": "All" },
                "children": [
                  { "name": "Text", "rect": {}, "Label": {}, "TextTyper": {}, "CutSceneView": { "typer": "#Text", "sceneTeleporter": "#On" } },
                  { "name": "On", "rect": {}, "Button": {}, "MarkCutSceneAsSeenButton": { "cutScenes": "Seen" },
                    "SceneTeleporter": { "destinationScene": "town", "spawnPoint": "SpawnPoint", "saveData": "Current", "loadingType": "none" } }
                ]
              }]
            }
            """);
        Write("town.json", """{ "type": "SceneReferenceHolder", "tag": "town", "value": "Scenes/town" }""");
        Write("Second.json", """{ "type": "SpawnPoint", "spawnPoint": 2 }""");
        Write("Third.json", """{ "type": "SpawnPoint", "spawnPoint": 3 }""");
        Write("SpawnPoint.json", """{ "type": "SpawnPointVariable" }""");
        Write("storm.json", """{ "type": "CutSceneData", "tag": "storm", "value": "Scenes/page", "text": { "key": "It rained." }, "savedData": "Seen", "nextSceneToLoad": "calm", "targetSpawnPoint": "Second" }""");
        Write("calm.json", """{ "type": "CutSceneData", "tag": "calm", "value": "Scenes/page", "text": { "key": "Then it did not." }, "savedData": "Seen", "nextSceneToLoad": "town", "targetSpawnPoint": "Third" }""");
        Write("All.json", """{ "type": "GameSceneList", "value": ["town", "storm", "calm"] }""");
        Write("Current.json", """{ "type": "SceneTagSaveData", "saveFileName": "scene", "isCrypted": false }""");
        Write("Seen.json", """{ "type": "CutSceneSavedDataHolder", "saveFileName": "seen", "isCrypted": false }""");
        // The slot's folder is made before the two save holders load from it.
        Directory.CreateDirectory(Slot);
        Assets.Load<SceneTagSaveData>("Current").Load(Slot);
        Seen.Load(Slot);
    }

    private static CutSceneSavedDataHolder Seen => Assets.Load<CutSceneSavedDataHolder>("Seen");

    private static string Here => $"{Assets.Load<SceneTagSaveData>("Current").SceneTag} {Assets.Load<SpawnPointVariable>("SpawnPoint").Value}";

    /// <summary>
    /// Opens a scene with nothing but a teleporter, so that a visit does not depend on where the
    /// player was. The wait lets the target load, including any pages passed over on the way.
    /// </summary>
    private void GoTo(string scene)
    {
        OpenScene($$"""{ "name": "Door", "SceneTeleporter": { "destinationScene": "{{scene}}", "spawnPoint": "SpawnPoint", "saveData": "Current", "loadingType": "none" } }""")
            .Roots[0].Get<SceneTeleporter>()!.LoadScene();
        Seconds(2);
    }

    [Fact]
    public void A_page_is_read_once_and_later_passed_over()
    {
        GoTo("storm");
        Assert.Equal("storm 2", Here);
        var page = Scenes.FindAll<TextTyper>().Single();
        Assert.Equal("It rained.", page.Text.Text);

        var on = Scenes.FindAll<Button>().Single();
        on.Click();
        // A second click must not add the tag again.
        on.Click();
        Assert.Equal(["storm"], Seen.CutSceneTags);
        // Marking and travelling are separate steps, so the test triggers the teleporter itself.
        on.Get<SceneTeleporter>()!.Trigger();
        Seconds(2);
        Assert.Equal("calm 2", Here);
        Assert.Equal("Then it did not.", Scenes.FindAll<TextTyper>().Single().Text.Text);

        GoTo("storm");
        Assert.Equal("calm 3", Here);
        Scenes.FindAll<Button>().Single().Click();
        // Storm and calm are both seen by now, so one visit passes over the two and ends in the
        // town, at spawn point 3, the target set by calm.
        GoTo("storm");
        Assert.Equal("town 3", Here);

        Frames(3);
        // Whitespace is removed so that the layout of the JSON does not matter, only the tags and
        // the order in which they were seen.
        Assert.Contains("\"S\":[\"storm\",\"calm\"]", File.ReadAllText(FileInSlot("seen.data")).Replace(" ", "").Replace("\n", ""));
    }
}
