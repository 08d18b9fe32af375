using ErrorSystem;
using SaveSystem;
using Tools;
using UITools;

namespace Tests.SaveSystemTests;

public sealed class NotedIntegrityChecker : BaseSaveIntegrityChecker
{
    public override void CheckIntegrity(string saveDirectory) =>
        SaveTest.Journal.Add($"repair {File.ReadAllText($"{saveDirectory}/version.data")}");
}

/// <summary>A copy in an account that the test answers for.</summary>
public sealed class TestCloudSaveData : BaseCloudSaveData
{
    public Subject<CloudConflictData> Conflict { get; } = new();
    public Subject<Unit> Resolved { get; } = new();
    public Subject<Unit> Ignored { get; } = new();
    public Subject<Unit> Uploaded { get; } = new();
    public Subject<CloudSaveDownloadResult> Download { get; } = new();

    public override Observable<CloudConflictData> OnConflictSpotted => Conflict;
    public override Observable<Unit> OnConflictResolved => Resolved;
    public override Observable<Unit> OnConflictIgnored => Ignored;
    public override Observable<Unit> OnSaveDataUploaded => Uploaded;

    public override Observable<CloudSaveDownloadResult> DownloadFromTheCloud(string saveDirectory, bool force) => Download;

    protected override void ClearContent() { }

    protected override void Load(CloudSaveDataSerializable data) { }

    protected override CloudSaveDataSerializable ToSerializableData() => new();
}

public sealed class SaveSlots : SaveTest
{
    private NotesSavedData Early => Assets.Load<NotesSavedData>("Saves/Early");

    private SaveManager OpenGame(string fields = "")
    {
        Notes("One");
        Notes("Two");
        Notes("Early", """ "isCrypted": false, "loadPriority": 10 """);
        OpenScene(ManagerOf(""" "Saves/One", "Saves/Early", "Saves/Two" """, fields));
        SaveManager.Instance.OnDataLoaded.Subscribe(_ => Journal.Add("loaded"));
        return SaveManager.Instance;
    }

    [Fact]
    public void The_first_start_makes_a_slot_and_the_next_one_goes_on_in_it()
    {
        OpenGame().Load();

        var slot = Assert.Single(SaveManager.Instance.GetSaveFilesPaths());
        Assert.Equal(slot, Early.GetCurrentSaveDirectory());
        Assert.Equal("1.00.0015", File.ReadAllText($"{slot}/version.data"));
        Assert.Equal("loaded", Journal[^1]);
        Early.Notes.N = "kept";
        Early.Save();

        Restart();
        Assets.Root = PathOf("");
        OpenGame();
        Write("Scenes/Start.json", """{ "objects": [{ "name": "Start", "GameLoaderOnStart": {} }] }""");
        Scenes.OpenOnTopNow("Scenes/Start");
        Frames();

        Assert.Equal((slot, "kept"), (Early.GetCurrentSaveDirectory(), Early.Notes.N));
    }

    [Fact]
    public void A_slot_is_migrated_then_repaired_then_loaded_by_priority()
    {
        WriteInSlot("version.data", "1.00.0003");

        OpenGame().Load();

        Assert.Equal(["migrate 1000003", "repair 1.00.0003", "load Early", "load One", "load Two", "loaded"], Journal);
        Assert.Equal("1.00.0015", File.ReadAllText(FileInSlot("version.data")));
    }

    [Fact]
    public void The_slot_with_the_file_written_last_is_loaded()
    {
        var manager = OpenGame();
        string[] slots = [.. Enumerable.Range(0, 3).Select(_ => manager.GenerateNewSaveSlot(SaveManager.DefaultSaveDirectory))];
        Directory.CreateDirectory($"{slots[1]}/D");
        File.WriteAllText($"{slots[1]}/D/d_1.data", "");
        File.SetLastWriteTimeUtc($"{slots[1]}/D/d_1.data", DateTime.UtcNow.AddMinutes(1));

        manager.Load();

        Assert.Equal(slots[1], Early.GetCurrentSaveDirectory());
        Assert.Equal(3, manager.GetSaveSlotNumber());
    }

    [Fact]
    public void A_new_game_leaves_the_old_slot_and_what_the_game_knew_of_it()
    {
        Write("Values/Spawn.json", """{ "type": "SpawnPointVariable" }""");
        Write("Values/Floor.json", """{ "type": "IntReactiveVariable" }""");
        var manager = OpenGame(""", "slotVariables": ["Values/Spawn", "Values/Floor"] """);
        manager.Load();
        var (spawn, floor) = (Assets.Load<SpawnPointVariable>("Values/Spawn"), Assets.Load<IntReactiveVariable>("Values/Floor"));
        spawn.Set(4);
        floor.SetValue(2);
        Early.Notes.N = "old";
        Early.Save();
        var old = Early.GetCurrentSaveDirectory();

        manager.StartNewGame();

        Assert.Equal((false, 0, "new"), (spawn.IsDefined, floor.Value, Early.Notes.N));
        Assert.NotEqual(old, Early.GetCurrentSaveDirectory());
        Assert.Equal("old", Early.ReadData(old)!.N);
        manager.LoadFromFullDirectory(old);
        Assert.Equal("old", Early.Notes.N);
    }

    [Theory]
    [InlineData("Save/slot", true)]
    [InlineData("Save/other/../slot/", true)]
    [InlineData("Save", false)]
    [InlineData("Save/", false)]
    [InlineData("Save/slot/..", false)]
    [InlineData("Save/../Saved", false)]
    [InlineData("Saved", false)]
    [InlineData("Save/gone", false)]
    public void Only_slots_can_be_deleted(string path, bool isDeleted)
    {
        var manager = OpenGame();
        var deleted = new List<string>();
        manager.OnSaveDeleted.Subscribe(deleted.Add);
        WriteInSlot("version.data", "");
        Directory.CreateDirectory($"{Files.DataFolder}/Saved");

        manager.DeleteSave($"{Files.DataFolder}/{path}");

        Assert.Equal(isDeleted, !Directory.Exists(Slot));
        Assert.Equal(isDeleted ? 1 : 0, deleted.Count);
        Assert.True(Directory.Exists($"{Files.DataFolder}/Saved"));
        Assert.False(Directory.Exists($"{Files.DataFolder}/Deleted"));
    }

    [Theory]
    [InlineData("nothing new", true)]
    [InlineData("failure", true)]
    [InlineData("conflict", false)]
    [InlineData("conflict, ignored", true)]
    [InlineData("conflict, uploaded, resolved", true)]
    [InlineData("conflict, resolved, ignored", false)]
    public void The_copy_in_the_cloud_is_asked_before_the_slot_loads(string events, bool isLoaded)
    {
        Write("Saves/Cloud.json", """{ "type": "TestCloudSaveData", "saveFileName": "cloud" }""");
        var manager = OpenGame(""", "cloudSaveData": "Saves/Cloud", "cloudSaveDownloadErrorText": { "key": "Lost: #ERROR." } """);
        var cloud = Assets.Load<TestCloudSaveData>("Saves/Cloud");
        var errors = new List<IError>();
        ErrorManager.Instance.OnError.Subscribe(errors.Add);
        manager.Load();
        Assert.False(manager.DataLoadedAtLeastOnce);

        foreach (var name in events.Split(", "))
            switch (name)
            {
                case "nothing new": cloud.Download.OnNext(new(CloudSaveDownloadStatus.NothingNewToImport)); break;
                case "failure": cloud.Download.OnCompleted(new Exception("no network")); break;
                case "conflict": cloud.Conflict.OnNext(null!); cloud.Download.OnCompleted(); break;
                case "ignored": cloud.Ignored.OnNext(default); break;
                case "uploaded": cloud.Uploaded.OnNext(default); break;
                case "resolved": cloud.Resolved.OnNext(default); break;
            }

        Assert.Equal(isLoaded ? 1 : 0, Journal.Count(entry => entry == "loaded"));
        Assert.Equal(events == "failure" ? [new BasicError(10, "Lost: no network.", true)] : [], errors);
    }

    [Fact]
    public void A_slot_can_load_behind_the_loading_screen()
    {
        Write("Singletons/ScreenFader.json", """{ "name": "Fader", "CanvasGroup": {}, "FadeAnimator": { "showDuration": 0.5 }, "ScreenFader": { "fadeAnimator": "#Fader" } }""");
        Write("Singletons/LoadingScreen.json", """{ "name": "Loading", "LoadingScreen": { "content": "#Content" }, "children": [{ "name": "Content", "active": false }] }""");
        var manager = OpenGame(""", "withLoadingScreenStart": true """);
        manager.Load();
        var first = Early.GetCurrentSaveDirectory();
        Seconds(0.4);
        Assert.Equal(("", false), (first, manager.DataLoadedAtLeastOnce));

        Seconds(0.2);

        Assert.True(manager.DataLoadedAtLeastOnce);
        Assert.True(LoadingScreen.Instance.IsVisible());
    }
}
