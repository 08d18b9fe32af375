/*
 * Tests how doors, a saved scene tag and a developer command choose the next scene and the spawn
 * point in it. The constructor writes small scenes and the assets that refer to them; Door opens a
 * scene with a teleporter that uses the same save data and spawn point variable as the tests.
 * Triggering it changes _saved and _spawnPoint, which are then compared with the scene that is
 * really open. _saved has to be loaded from the slot before a door is used.
 */
using DevConsole;
using SaveSystem;
using SceneTools;
using Tests.SaveSystemTests;
using Tools;

namespace Tests.SceneToolsTests;

/// <summary>A skippable transition scene with a spawn point for the scene after it.</summary>
public sealed class Interlude : SceneReferenceHolder, ITransitionScene, ISpawnPoint
{
    [Authored] private SceneReferenceHolder _next = null!;
    /// <summary>
    /// Applies to this scene when it is played, and to the next one when this one is skipped.
    /// </summary>
    [Authored] private int _arrival = 1;
    [Authored] private bool _isSkipped;

    public IScene NextScene => _next;

    public bool SkipAndGoDirectlyToNextScene => _isSkipped;

    public int SpawnPointValue => _arrival;
}

/// <summary>Where doors lead, and what the save slot remembers of it.</summary>
public sealed class Travelling : SaveTest
{
    /// <summary>
    /// Both are the assets that the doors refer to by name, so the tests see what a door writes.
    /// </summary>
    private readonly SceneTagSaveData _saved;
    private readonly SpawnPointVariable _spawnPoint;

    public Travelling()
    {
        foreach (var name in (string[])["town", "shop", "play", "dream"])
            Write($"Scenes/{name}.json", """{ "objects": [] }""");
        Write("town.json", """{ "type": "SceneReferenceHolder", "tag": "town", "value": "Scenes/town" }""");
        Write("shop.json", """{ "type": "SceneReferenceHolder", "tag": "shop", "value": "Scenes/shop" }""");
        Write("play.json", """{ "type": "Interlude", "tag": "play", "value": "Scenes/play", "next": "town", "arrival": 7 }""");
        Write("skipped.json", """{ "type": "Interlude", "tag": "dream", "value": "Scenes/dream", "next": "town", "arrival": 4, "isSkipped": true }""");
        // Leads to another skipped scene, so a door has to follow more than one step.
        Write("skipped2.json", """{ "type": "Interlude", "tag": "dream", "value": "Scenes/dream", "next": "skipped", "arrival": 5, "isSkipped": true }""");
        Write("skippedToPlay.json", """{ "type": "Interlude", "tag": "dream", "value": "Scenes/dream", "next": "play", "arrival": 6, "isSkipped": true }""");
        Write("Arrival.json", """{ "type": "SpawnPoint", "spawnPoint": 3 }""");
        Write("SpawnPoint.json", """{ "type": "SpawnPointVariable" }""");
        Write("Current.json", """{ "type": "SceneTagSaveData", "saveFileName": "scene", "isCrypted": false, "spawnPoint": "SpawnPoint", "defaultValue": { "Scene": "town" } }""");
        // The play and dream scenes are left out, so a tag is only looked up among these two.
        Write("All.json", """{ "type": "GameSceneList", "value": ["town", "shop"] }""");
        _saved = Assets.Load<SceneTagSaveData>("Current");
        _spawnPoint = Assets.Load<SpawnPointVariable>("SpawnPoint");
    }

    private static string Here => Scenes.Active.Name;

    /// <summary>
    /// The last scene with a spawn point on the way decides. Shop has none, so the door's 3 stays.
    /// For skipped2 the way is 5, then 4 from "skipped", then town, which has none: 4. For
    /// skippedToPlay the 6 is replaced by the 7 of "play", which is not skipped and is where the
    /// door ends.
    /// </summary>
    [Theory]
    [InlineData("shop", "shop", "shop", 3)]
    [InlineData("play", "play", "play", 7)]
    [InlineData("skipped", "town", "town", 4)]
    [InlineData("skipped2", "town", "town", 4)]
    [InlineData("skippedToPlay", "play", "play", 7)]
    public void A_door_passes_over_scenes_that_are_skipped(string destination, string scene, string tag, int spawnPoint)
    {
        _saved.Load(Slot);
        Door(destination).Trigger();
        Seconds(0.5);

        Assert.Equal((scene, tag, spawnPoint), (Here, _saved.SceneTag, _spawnPoint.Value));
    }

    [Fact]
    public void A_redirected_door_keeps_its_new_destination()
    {
        _saved.Load(Slot);
        var door = Door("town");
        // Replaces both the destination and the 3 of the Arrival asset.
        door.OverrideScene(Assets.Load<SceneReferenceHolder>("shop"), 9);
        door.LoadScene();
        // The first door's load is still running, so this one must change neither the scene nor
        // the saved tag or spawn point.
        Door("play").LoadScene();
        Seconds(0.5);

        Assert.Equal(("shop", "shop", 9), (Here, _saved.SceneTag, _spawnPoint.Value));
        Assert.EndsWith("""{"Scene":"shop"}""", File.ReadAllText(FileInSlot("scene.data")));

        _saved.Unload();
        // Unloading also clears the spawn point, so that it can't reach into the next game.
        Assert.Equal(("", false), (_saved.SceneTag, _spawnPoint.IsDefined));
    }

    /// <summary>
    /// A tag that isn't in the list is reported once as a load failure of this holder, and the
    /// default "town" is opened instead.
    /// </summary>
    [Theory]
    [InlineData("shop", "shop", 0)]
    [InlineData("a place of an older game", "town", 1)]
    public void A_slot_opens_where_the_player_left_it(string saved, string opened, int faults)
    {
        WriteInSlot("scene.data", $$"""{"Scene":"{{saved}}"}""");
        OpenScene("""{ "SceneLoaderFromSavedData": { "saveData": "Current", "sceneList": "All" } }""");
        var (asked, reported) = (new List<string>(), new List<BasicSaveData>());
        // Subscribed before the slot is loaded, because that load is what starts the change of
        // scene.
        using var loads = SceneLoader.Instance.OnSceneLoadingStarted.Subscribe(asked.Add);
        using var failures = BasicSaveData.LoadExceptionObservable.Subscribe(failure => reported.Add(failure.Holder));
        _saved.Load(Slot);

        Assert.Equal(["Scenes/" + opened], asked);
        Assert.Equal(Enumerable.Repeat(_saved, faults), reported);
        Assert.Equal(opened, _saved.SceneTag);
    }

    [Fact]
    public void The_developer_goes_to_any_scene()
    {
        Write("Go.json", """{ "type": "GoToSceneCommand", "command": "go", "sceneList": "All", "saveData": "Current" }""");
        var command = Assets.Load<GoToSceneCommand>("Go");
        // Gives the tag its default "town", which the unknown name below must leave alone.
        _saved.Load(Slot);

        Assert.Equal(ErrorCodes.MissingArgument, command.Process([]));
        Assert.Equal(ErrorCodes.OK, command.Process(["-list"]));
        Assert.Equal(ErrorCodes.WrongArgument, command.Process(["nowhere"]));
        Assert.Equal("town", _saved.SceneTag);
        Assert.Equal(ErrorCodes.OK, command.Process(["shop"]));
        // No time has passed since the command for shop, so the loader is still busy and "town" is
        // refused, with the tag left at "shop".
        Assert.Equal(ErrorCodes.Error, command.Process(["town"]));
        Assert.Equal("shop", _saved.SceneTag);
    }

    /// <summary>
    /// The destination is the name of an asset such as "skipped", not the path of a scene.
    /// Transitions are off, so half a second is enough to arrive.
    /// </summary>
    private SceneTeleporter Door(string destination) => OpenScene($$"""
        { "SceneTeleporter": { "destinationScene": "{{destination}}", "destinationSpawnPoint": "Arrival", "spawnPoint": "SpawnPoint",
          "saveData": "Current", "loadingType": "none", "transitionIn": false, "transitionOut": false } }
        """).Roots[0].Get<SceneTeleporter>()!;
}
