/*
 * Plays up to the bag on the belt, then damages copies of the saved slot in various ways and
 * checks that the story still goes on. Each test copies the slot to a folder of its own, harms the
 * copy, and puts it back through GoOnFrom, which restarts the game and presses Continue.
 * DeliverBag then proves that the task can still be finished. The constructor's slot path is
 * shared by all the helpers, and the current task is read afresh from the quest holder each time.
 */
using Popups;
using Quest;
using RPG2D;
using SaveSystem;
using Tests.JourneyTests;

namespace Tests.SaveTests;

/// <summary>The story can be continued after any damage to the slot's files.</summary>
public sealed class DamagedSlots : Newcomer
{
    private readonly string _slot;

    /// <summary>The player stands in the airport, about to take the brown bag from the belt.</summary>
    public DamagedSlots()
    {
        TakeUp("keyboard");
        StartGame();
        Press((Button)Widget("NewGame"));
        foreach (var visit in (string[])["talk/tray", "talk/seatB", "talk/tray", "talk/aisle", "talk/belt", "thing/lift"])
            Visit(visit);
        PlayUntil(() => Task == "torbekLuggage.pickBag", "the bag");
        _slot = SaveManager.Instance.GetSaveFilesPaths()[0];
    }

    private static string? Task => Assets.Load<QuestSaveDataHolder>("Saves/Quests").CurrentObjective.Value?.Key;

    [Fact]
    public void A_kill_after_any_single_write_leaves_a_task_that_can_be_finished()
    {
        var states = new List<string>();
        // Skip drops the first value that each holder emits, and the filter keeps only the changes
        // to false, so a copy is taken whenever one of the three finishes a save.
        var writes = ((string[])["Quests", "Items", "Gifts"])
            .Select(static name => Assets.Load<BasicSaveData>("Saves/" + name).IsSaving.Skip(1).Where(static isSaving => !isSaving))
            .Merge();
        // The subscription ends with this statement. The deliveries in the loop below save too,
        // and a copy added to the list while it is being enumerated would make the loop throw.
        using (writes.Subscribe(_ => states.Add(CopySlot())))
            DeliverBag();

        // Without enough copies the loop below would prove little, or with none nothing at all.
        Assert.True(states.Count >= 5, $"Only {states.Count} writes were seen.");
        foreach (var state in states)
        {
            GoOnFrom(state);
            DeliverBag();
        }
    }

    [Fact]
    public void The_loss_of_any_single_file_costs_nothing()
    {
        Visit("thing/belt");
        App.Close();
        // Copied after closing, so this is the state against which each repaired slot is compared.
        var whole = CopySlot();

        foreach (var file in Directory.GetFiles(whole, "*.data", SearchOption.AllDirectories).Where(static file => Path.GetFileName(file) != "version.data"))
            foreach (var damage in (Action<string>[])[File.Delete, path => File.WriteAllText(path, ""), path => File.WriteAllText(path, File.ReadAllText(path)[..4])])
            {
                // A new copy for each damage keeps one loss from adding to another. The relative
                // name finds the same file in the copy, also inside subfolders such as the backup.
                var (slot, name) = (CopySlot(), Path.GetRelativePath(whole, file));
                damage($"{slot}/{name}");
                SlotBackup.Restore(slot);
                // Position, duration and days are left out of the comparison; every other file at
                // the top of the slot must have its exact text again.
                foreach (var kept in Directory.GetFiles(whole).Select(Path.GetFileName).Except(["position.data", "duration.data", "days.data"]))
                    Assert.True(File.ReadAllText($"{whole}/{kept}") == File.ReadAllText($"{slot}/{kept}"), $"{kept} differs after the loss of {name}.");
            }

        // The same loss is now taken through a real start of the game, not only through a direct
        // call of Restore.
        File.WriteAllText($"{whole}/quests.data", "");
        GoOnFrom(whole);
        Assert.Equal("torbekLuggage.giveBag", Task);
        DeliverBag();
    }

    [Theory]
    [InlineData(0)]
    [InlineData((byte)'A')]
    public void A_file_that_is_damaged_without_a_change_of_length_or_time_comes_back(byte filling)
    {
        Visit("thing/belt");
        App.Close();
        var state = CopySlot();
        var path = $"{state}/quests.data";
        var (whole, written) = (File.ReadAllBytes(path), File.GetLastWriteTimeUtc(path));
        // Keeps the first seven bytes and replaces each later one, so the length stays the same:
        // of 20 bytes, 7 stay and 13 are filled.
        File.WriteAllBytes(path, [.. whole[..7], .. whole[7..].Select(_ => filling)]);
        // Writing has changed the time, so it is put back. Only the content can now give the
        // damage away.
        File.SetLastWriteTimeUtc(path, written);

        GoOnFrom(state);

        Assert.Equal(("torbekLuggage.giveBag", ""), (Task, OpenScreens));
        // The backup must still hold the good bytes; a damaged file copied over it would fail
        // here.
        Assert.Equal(whole, File.ReadAllBytes($"{_slot}/{SlotBackup.Folder}/quests.data"));
    }

    [Fact]
    public void Without_a_backup_the_player_goes_on_at_a_place_of_arrival()
    {
        var positions = Assets.Load<PlayerPositionSavedDataHolder>("Saves/PlayerPosition");
        var wall = Scenes.FindAll<Collider>().First(static collider => collider.Object.Layer == Layers.Index("Walls")).Bounds.Center;
        App.Close();
        // With the backup gone, the game can't fall back on an earlier good record of the position
        // or scene.
        Directory.Delete($"{_slot}/{SlotBackup.Folder}", recursive: true);
        var whole = CopySlot();

        // A place inside a wall, one far along the x axis, and one that isn't a number. All three
        // must lead to the same arrival point.
        foreach (var (x, y) in new[] { wall, new Vector2(500, 3), new Vector2(float.NaN, 3) })
        {
            positions.WriteData(whole, new SerializablePlayerPositionSavedData { X = x, Y = y, S = "airport_upper" });
            GoOnFrom(whole);
            AssertAtStartOf("airport_upper");
        }

        foreach (var scene in (string[])["", "eyJTY2VuZSI6"])
        {
            File.WriteAllText($"{whole}/scene.data", scene);
            GoOnFrom(whole);
            Assert.Equal("airport_ground", Scenes.Active.Name);
        }

        // A scene that the game doesn't have gives the place of a completed quest, and the story leads on from there.
        Assets.Load<SceneTools.SceneTagSaveData>("Travel/CurrentScene").WriteData(whole, new() { Scene = "atlantis" });
        GoOnFrom(whole);
        PlayUntil(static () => Scenes.Active.Name == "airport_ground", "the airport");

        // The expected place is read from the map: the one spawn spot named "1". Single throws if
        // there is none or more than one.
        static void AssertAtStartOf(string scene) => Assert.Equal(
            (scene, Scenes.Find<SceneMap>()!.Map.OfKind("spawn").Single(static spot => spot.Name == "1").Position),
            (Scenes.Active.Name, Scenes.FindTagged("Player")!.Transform.Position));
    }

    [Fact]
    public void A_slot_that_cannot_be_written_is_played_after_one_warning()
    {
        App.Close();
        var state = CopySlot();
        File.Delete($"{state}/version.data");
        // Nobody can write a file where a folder stands, not even an administrator.
        Directory.CreateDirectory($"{state}/version.data.new");
        // A folder also takes the place of the backup's journal.
        Directory.CreateDirectory($"{state}/{SlotBackup.Folder}/journal");

        GoOnFrom(state);

        var popup = Scenes.Find<PopupModelContainer>()!;
        Assert.Equal("ErrorPopup", OpenScreens);
        Assert.Contains("can't be saved", popup.Value!.Description, StringComparison.Ordinal);
        Press((Button)Widget("Confirm"));
        DeliverBag();
        // Counted after the delivery, during which the game saves again, so a warning repeated for
        // later writes would show here.
        Assert.Equal(1, popup.TimesShown);
    }

    private void DeliverBag()
    {
        Run(["quest torbekLuggage"]);
        PlayUntil(static () => Task == "busStation.learnPeople", "the next quest");
    }

    private string CopySlot()
    {
        // The random name gives each copy its own folder, so earlier copies stay as they were.
        var copy = $"{Files.DataFolder}/States/{Guid.NewGuid():N}";
        FileUtils.CopyDirectoryContent(_slot, copy, deleteDestinationDirectoryContent: true);
        return copy;
    }

    private void GoOnFrom(string state)
    {
        // The restart comes before the slot is replaced, so that the game that was running doesn't
        // write over the state put there.
        Restart();
        FileUtils.CopyDirectoryContent(state, _slot, deleteDestinationDirectoryContent: true);
        TakeUp("keyboard");
        StartGame();
        Press((Button)Widget("Continue"));
        Seconds(8);
    }
}
