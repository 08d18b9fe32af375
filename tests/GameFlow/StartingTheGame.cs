/*
 * Tests how a game begins, goes on, is refused or pauses, from the title screen on. Each test may
 * first put slots on the disk with KeepGame, then calls StartGame, operates the title's widgets
 * and checks the active scene, the open screens and the slots that SaveManager finds. Restart
 * divides a test into two runs of the game, so what holds after it must have come from the save.
 */
using Popups;
using SaveSystem;
using Tools;

namespace Tests.GameFlowTests;

public sealed class StartingTheGame : TitleTest
{
    [Theory]
    [InlineData("mouse")]
    [InlineData("keyboard")]
    [InlineData("gamepad")]
    public void A_game_begins_and_goes_on_with_one_device_alone(string device)
    {
        var gamepad = device == "gamepad" ? PlugInGamepad() : null;
        StartGame();
        Confirm("New game");
        Seconds(8);
        Assert.Equal("Introduction", Scenes.Active.Name);
        var slot = Assert.Single(SaveManager.Instance.GetSaveFilesPaths());

        Restart();
        // Confirm captures this variable, so after the restart it taps the newly connected gamepad
        // and not the one from the first run.
        gamepad = device == "gamepad" ? PlugInGamepad() : null;
        StartGame();
        Confirm("Continue");
        Seconds(8);

        Assert.Equal("Introduction", Scenes.Active.Name);
        // The same single path must come back: going on neither adds a slot nor moves the game to
        // another.
        Assert.Equal([slot], SaveManager.Instance.GetSaveFilesPaths());

        void Confirm(string button)
        {
            // Only the mouse looks for the named button. Enter and the south button confirm
            // whatever has the focus, so those cases also need the right button to be focused from
            // the start.
            Read();
            if (device == "mouse")
                ClickOn(button);
            else
                Tap(gamepad?.South ?? Input.Keyboard[Key.Enter]);
        }
    }

    [Fact]
    public void Another_game_begins_after_a_question_as_long_as_there_is_room()
    {
        KeepGame("Haru");
        StartGame();
        Tap(Key.Down);
        Tap(Key.Enter);
        Seconds(0.5);
        Assert.Equal("ConfirmPopup", OpenScreens);
        // Left moves to the answer that declines, so the popup closes and the one kept slot stays
        // the only one.
        Tap(Key.Left);
        Tap(Key.Enter);
        Seconds(0.5);
        Assert.Equal(("", 1), (OpenScreens, SaveManager.Instance.GetSaveSlotNumber()));

        // Counts from 1 because one slot exists already. The index is also the play time, which
        // KeepGame puts into the folder's name: "40" is there, then come "41", "42" and so on.
        for (var i = 1; i < Assets.Load<IntDataHolder>("Saves/MaxSlots"); i++)
            KeepGame("Haru", i);
        Tap(Key.Enter);
        Seconds(0.5);

        Assert.Contains("10", Widget("OK").Object.Parent!.Parent!.Child("Description")!.Get<Label>()!.Text);
        Assert.Single(Widget("OK").Object.Parent!.Children, static button => button.ActiveSelf);
    }

    [Theory]
    [InlineData(false, "New game")]
    [InlineData(true, "Yes")]
    public void Whoever_clicks_again_and_again_begins_one_game(bool hasGame, string button)
    {
        if (hasGame)
            KeepGame("Haru");
        StartGame();
        if (hasGame)
            ClickOn("New game");

        var rect = Widget(button).Rect;
        // The place is worked out once, because the button may be gone after the first click, and
        // Widget would then throw. The later clicks still land on the same spot.
        var (x, y) = rect.ToWorld(rect.Area.Center);
        for (var i = 0; i < 6; i++)
        {
            Click(x, y);
            Seconds(0.1);
        }

        Seconds(8);
        Assert.Equal((hasGame ? 2 : 1, "Introduction", ""), (SaveManager.Instance.GetSaveSlotNumber(), Scenes.Active.Name, OpenScreens));
    }

    [Fact]
    public void Options_set_at_the_title_stay_when_the_game_goes_on()
    {
        StartGame();
        ClickOn("New game");
        Seconds(8);
        GameOptions.Instance.TestQuestionNumber.Value = 20;
        Restart();

        StartGame();
        // The save holds 20 and the title now sets 5. Loading the game must not put the 20 back.
        GameOptions.Instance.TestQuestionNumber.Value = 5;
        ClickOn("Continue");
        Seconds(8);

        Assert.Equal(5, GameOptions.Instance.TestQuestionNumber.Value);
    }

    [Fact]
    public void Options_set_after_the_last_game_was_deleted_bring_nothing_of_it_back()
    {
        var slot = KeepGame("Haru");
        StartGame();

        SaveManager.Instance.DeleteSave(slot);
        // Changing an option after the deletion must not write the slot anew.
        GameOptions.Instance.TestQuestionNumber.Value = 5;

        Assert.Empty(SaveManager.Instance.GetSaveFilesPaths());
    }

    [Fact]
    public void A_game_that_could_not_be_saved_says_so_instead_of_beginning()
    {
        StartGame();
        // A plain file at the directory's path keeps the folder from being created, so saving
        // fails.
        File.WriteAllText(SaveManager.DefaultSaveDirectory, "in the way of the folder");

        ClickOn("New game");

        Assert.StartsWith("No game can begin", Scenes.Find<PopupModelContainer>()!.Value!.Description);
        ClickOn("OK");
        Assert.Equal("", OpenScreens);
        Assert.True(Widget("New game").IsRunning);
    }

    [Fact]
    public void The_game_pauses_while_the_player_uses_another_window()
    {
        StartGame();

        App.SetFocus(false);
        Assert.True(GamePauseManager.Instance.IsPaused.Value);

        App.SetFocus(true);
        Assert.False(GamePauseManager.Instance.IsPaused.Value);
    }
}
