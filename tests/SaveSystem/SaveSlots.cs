/*
 * Tests how the save manager makes, chooses, loads and deletes slots, and how a cloud copy can
 * hold up a load. OpenGame creates three holders and a scene with the manager, and the tests then
 * act on SaveManager.Instance. SaveTest.Journal is the shared record of events: the integrity
 * checker and the subscription in OpenGame add to it, so tests can compare the order of steps. The
 * cloud class here answers only when a test pushes a value into its subject, which lets a load be
 * observed while it waits.
 */
using ErrorSystem;
using SaveSystem;
using Tools;
using UITools;

namespace Tests.SaveSystemTests;

public sealed class NotedIntegrityChecker : BaseSaveIntegrityChecker
{
    /// <summary>
    /// Notes the version that is on disk during the repair. That shows whether the version file is
    /// still the old one at this point.
    /// </summary>
    public override void CheckIntegrity(string saveDirectory) =>
        SaveTest.Journal.Add($"repair {File.ReadAllText($"{saveDirectory}/version.data")}");
}

/// <summary>A cloud copy whose responses the test controls.</summary>
public sealed class TestCloudSaveData : BaseCloudSaveData
{
    /// <summary>
    /// Each request for metadata gets this same subject, so a load waits until the test sends a
    /// value or an error, and a later value reaches whoever still listens.
    /// </summary>
    public Subject<CloudFileMetadata?> Metadata { get; } = new();

    protected override bool AreOnlineFeatureAllowedByPlayer => true;

    protected override bool IsCheckingCloudMetadataIncreaseProfileVersion => true;

    /// <summary>
    /// Completes at once with no bytes, which stands for a download that finds nothing.
    /// </summary>
    protected override Observable<byte[]?> DownloadFromCloudProcess(string saveDirectory, string url) => Observable.Return<byte[]?>(null);

    protected override Observable<CloudSaveUploadResult> UploadToTheCloudProcess(string filePath, int profileVersion) =>
        Observable.Return(new CloudSaveUploadResult(CloudSaveUploadStatus.Ok, profileVersion + 2));

    protected override Observable<CloudFileMetadata?> GetCloudFileMetadata(string cloudFileName, string saveDirectory) => Metadata;

    protected override int GetProfileVersionIncrement() => 2;

    protected override bool IsAccountLinkedByPlayer(string saveDirectory) => true;
}

public sealed class SaveSlots : SaveTest
{
    /// <summary>
    /// Looked up at each use, so that it gives the current holder after a restart too.
    /// </summary>
    private NotesSavedData Early => Assets.Load<NotesSavedData>("Saves/Early");

    private SaveManager OpenGame(string fields = "")
    {
        Notes("One");
        Notes("Two");
        // Stands between the other two in the manager's list, so only its priority can make it
        // load first.
        Notes("Early", """ "isCrypted": false, "loadPriority": 10 """);
        OpenScene(ManagerOf(""" "Saves/One", "Saves/Early", "Saves/Two" """, fields));
        // Subscribed before any load, so "loaded" appears in the journal for each completed one.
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
        // Sets the root of the assets again after the restart, before OpenGame loads holders from
        // it.
        Assets.Root = PathOf("");
        OpenGame();
        // The loader in this scene starts the load, so the test does not call Load itself the
        // second time.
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

        // The version reaches the migration as a number without its dots: 1.00.0003 becomes
        // 1000003. The repair still sees the old version on disk, and One and Two, with equal
        // priority, keep the order of the list.
        Assert.Equal(["migrate 1000003", "repair 1.00.0003", "load Early", "load One", "load Two", "loaded"], Journal);
        Assert.Equal("1.00.0015", File.ReadAllText(FileInSlot("version.data")));
    }

    [Fact]
    public void The_slot_with_the_file_written_last_is_loaded()
    {
        var manager = OpenGame();
        string[] slots = [.. Enumerable.Range(0, 3).Select(_ => manager.GenerateNewSaveSlot(SaveManager.DefaultSaveDirectory))];
        // The newest file lies in a subdirectory and is dated a minute ahead, so the search must
        // look below the top level and cannot be decided by the order in which the slots were
        // made.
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
        // These variables live outside the holders, so the manager has to reset them when the slot
        // changes.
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
        // Reads the old slot directly from disk while the new one is loaded, then loads it again
        // to show that it is still usable.
        Assert.Equal("old", Early.ReadData(old)!.N);
        manager.LoadFromFullDirectory(old);
        Assert.Equal("old", Early.Notes.N);
    }

    /// <summary>
    /// A path is judged after it is resolved: "Save/other/../slot/" is the slot, while
    /// "Save/slot/.." is the folder of all slots. "Saved" begins with the same letters as "Save"
    /// but lies beside it, so a plain comparison of prefixes would not do.
    /// </summary>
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
        // No folder for deleted saves may remain, whether or not the slot was removed.
        Assert.False(Directory.Exists($"{Files.DataFolder}/Deleted"));
    }

    /// <summary>
    /// Only an unanswered conflict keeps the slot from loading. With equal versions the slot's 4 is
    /// saved as 5, while a missing copy or a failure leaves it at 4.
    /// </summary>
    [Theory]
    [InlineData("no copy", true, 4)]
    [InlineData("same version", true, 5)]
    [InlineData("failure", true, 4)]
    [InlineData("conflict", false, 4)]
    [InlineData("conflict, ignored", true, 4)]
    [InlineData("conflict, uploaded", true, 10)]
    [InlineData("conflict, downloaded nothing", true, 4)]
    public void The_copy_in_the_cloud_is_asked_before_the_slot_loads(string events, bool isLoaded, int savedVersion)
    {
        Write("Saves/Cloud.json", """{ "type": "TestCloudSaveData", "saveFileName": "cloud", "versioning": "Saves/Versions" }""");
        var manager = OpenGame(""", "cloudSaveData": "Saves/Cloud", "cloudSaveDownloadErrorText": { "key": "Lost: #ERROR." } """);
        var cloud = Assets.Load<TestCloudSaveData>("Saves/Cloud");
        var slot = manager.GenerateNewSaveSlot(SaveManager.DefaultSaveDirectory);
        // Gives the slot version 4 before the load, so that the metadata below conflicts unless
        // its version is set to 4 too.
        cloud.WriteData(slot, new() { U = new() { P = 4 } });
        var older = new CloudFileMetadata("save.gz", 8, new DateTime(2020, 1, 1), 1, "");
        var errors = new List<IError>();
        ErrorManager.Instance.OnError.Subscribe(errors.Add);
        manager.Load();
        // The metadata has not arrived yet, and the load must wait for it.
        Assert.False(manager.DataLoadedAtLeastOnce);

        foreach (var name in events.Split(", "))
            switch (name)
            {
                case "no copy": cloud.Metadata.OnNext(null); break;
                case "same version": cloud.Metadata.OnNext(older with { ProfileVersion = 4 }); break;
                case "failure": cloud.Metadata.OnCompleted(new Exception("no network")); break;
                case "conflict": cloud.Metadata.OnNext(older); break;
                case "ignored": cloud.IgnoreConflict(); break;
                // After the upload the same metadata is sent again, and this time it must no
                // longer stop the load.
                case "uploaded": cloud.UploadToTheCloud(force: true).Subscribe(); Frames(2); goto case "conflict";
                // The download brings no bytes, so the slot loads with its own files once the
                // answer says that there is no copy.
                case "downloaded nothing": cloud.DownloadFromTheCloud(slot, force: true).Subscribe(); goto case "no copy";
            }

        Assert.Equal(savedVersion, cloud.ReadData(slot)!.U!.P);
        // Exactly one load is expected, even where metadata arrives twice.
        Assert.Equal(isLoaded ? 1 : 0, Journal.Count(entry => entry == "loaded"));
        // A failed request is the only case that reports an error, with the exception's message in
        // place of #ERROR, and the slot loads all the same.
        Assert.Equal(events == "failure" ? [new BasicError(10, "Lost: no network.", true)] : [], errors);
    }

    [Fact]
    public void A_slot_can_load_behind_the_loading_screen()
    {
        // The fader takes 0.5 seconds to cover the screen, and the load must wait for it: nothing
        // is loaded after 0.4 seconds, everything after 0.6.
        Write("Singletons/ScreenFader.json", """{ "name": "Fader", "CanvasGroup": {}, "FadeAnimator": { "showDuration": 0.5 }, "ScreenFader": { "fadeAnimator": "#Fader" } }""");
        Write("Singletons/LoadingScreen.json", """{ "name": "Loading", "LoadingScreen": { "content": "#Content" }, "children": [{ "name": "Content", "active": false }] }""");
        var manager = OpenGame(""", "withLoadingScreenStart": true """);
        manager.Load();
        // Read right after Load returns, when no slot is current yet, so the directory is still
        // empty.
        var first = Early.GetCurrentSaveDirectory();
        Seconds(0.4);
        Assert.Equal(("", false), (first, manager.DataLoadedAtLeastOnce));

        Seconds(0.2);

        Assert.True(manager.DataLoadedAtLeastOnce);
        Assert.True(LoadingScreen.Instance.IsVisible());
    }
}
