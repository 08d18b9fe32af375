/*
 * Starts the game from its first scene and checks what a later start or load brings back.
 * StartGame opens the start scene, presses Enter and waits, and the tests then look at the active
 * scene, the slot paths, the play time and the player's position. One test restarts the game, one
 * only lets time pass, and one changes to a new game and back.
 */
using SaveSystem;
using SceneTools;

namespace Tests.SaveTests;

/// <summary>The game as the player starts it.</summary>
public sealed class GoingOnWherePlayed : GameTest
{
    private static Transform Player => Scenes.FindTagged("Player")!.Transform;

    private static void StartGame()
    {
        Scenes.OpenOnTopNow("Scenes/Start");
        Seconds(0.5);
        Read();
        Tap(Key.Enter);
        Seconds(8);
    }

    [Fact]
    public void The_second_start_opens_the_scene_that_was_left()
    {
        StartGame();
        Assert.Equal("Introduction", Scenes.Active.Name);
        // Single both checks that one slot exists and returns its path, which must still be the
        // only one after the restart.
        var slot = Assert.Single(SaveManager.Instance.GetSaveFilesPaths());
        Scenes.Find<SceneTeleporter>()!.Trigger();
        Seconds(8);
        Assert.Equal("plane_cabin", Scenes.Active.Name);

        Restart();
        StartGame();

        Assert.Equal("plane_cabin", Scenes.Active.Name);
        Assert.Equal([slot], SaveManager.Instance.GetSaveFilesPaths());
        // The waits of both starts add up to 25 seconds, 16.5 before the restart and 8.5 after it.
        // A count that began again at zero with each scene or that doubled the time would tend to
        // leave this range.
        Assert.InRange(Assets.Load<GameDurationSavedDataHolder>("Saves/GameDuration").Duration.TotalSeconds, 8, 24);
    }

    [Fact]
    public void Play_time_is_written_with_progress_and_not_while_nothing_happens()
    {
        StartGame();
        var duration = Assets.Load<GameDurationSavedDataHolder>("Saves/GameDuration");
        var (slot, written) = (duration.GetCurrentSaveDirectory(), duration.ReadDuration(duration.GetCurrentSaveDirectory()));
        Seconds(20);
        // The value is read from the slot's file, not from the running counter, so 20 idle seconds
        // must leave it unchanged.
        Assert.Equal(written, duration.ReadDuration(slot));

        Assets.Load<LessonsSavedDataHolder>("Saves/Lessons").Save();
        Seconds(0.1);
        // Saving another record brings the play time with it. The 20.1 seconds waited must now be
        // in the file, with some room on both sides.
        Assert.InRange((duration.ReadDuration(slot) - written).TotalSeconds, 15, 30);
    }

    [Fact]
    public void A_game_that_is_left_for_another_goes_on_at_the_same_place()
    {
        StartGame();
        var slot = SaveManager.Instance.GetSaveFilesPaths()[0];
        Scenes.Find<SceneTeleporter>()!.Trigger();
        Seconds(8);
        Hold(Key.Up);
        Release(Key.Up);
        Seconds(1.5);
        Hold(Key.Left);
        Seconds(1.5);
        Release(Key.Left);
        Seconds(0.5);
        // Read half a second after the key is released, so that the player stands still and the
        // exact comparison at the end can hold.
        var place = Player.Position;

        // Opening another game first means that the load below has to bring back both scene and
        // position from the slot.
        SaveManager.Instance.StartNewGame();
        Seconds(8);
        SaveManager.Instance.LoadFromFullDirectory(slot);
        Seconds(8);
        Assert.Equal(("plane_cabin", place), (Scenes.Active.Name, Player.Position));
    }
}
