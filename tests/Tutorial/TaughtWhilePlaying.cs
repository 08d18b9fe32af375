/*
 * Plays the tutorials of the plane cabin and a first lesson as a player would, and checks when
 * each appears, ends and is remembered. The constructor enters the cabin, where walking is taught
 * first; talking follows once the player stands beside Pombel. Current tells which tutorial is
 * shown, and IsKnown asks the saved data whether one is completed. These differ when a tutorial is
 * withdrawn without being learnt.
 */
using Dialogue;
using MobileController;
using RPG2D;
using SaveSystem;
using Tests.GameFlowTests;
using Tutorial;

namespace Tests.TutorialTests;

/// <summary>What Pombel teaches in the plane, and how the player shows that it is understood.</summary>
public sealed class TaughtWhilePlaying : TitleTest
{
    /// <summary>
    /// The three seconds in Enter are enough for the walking tutorial to appear, and most tests
    /// begin from there.
    /// </summary>
    public TaughtWhilePlaying() => Enter();

    private static string Current => TutorialManager.Instance.CurrentTutorial.Value?.Key ?? "";

    private static Interactor Player => Scenes.Find<Interactor>()!;

    private static bool IsKnown(string tutorial) =>
        Assets.Load<TutorialsSavedDataHolder>("Saves/Tutorials").IsTutorialCompleted(Assets.Load<TutorialData>("Story/Tutorials/" + tutorial));

    /// <summary>
    /// Puts the player one unit below Pombel, close enough to talk. Single throws unless exactly
    /// one such character is in the scenes.
    /// </summary>
    private static void GoToPombel() =>
        Player.Transform.Position = Scenes.FindAll<NPCInteractable>().Single(static somebody => somebody.NpcData.Key == "pombel").Transform.Position - new Vector2(0, 1);

    private static void Enter()
    {
        Scenes.OpenOnTopNow("Scenes/plane_cabin");
        Seconds(3);
    }

    [Theory]
    [InlineData("mouse")]
    [InlineData("keyboard")]
    [InlineData("gamepad")]
    public void Walking_and_talking_are_learnt_by_doing(string device)
    {
        var gamepad = device == "gamepad" ? PlugInGamepad() : null;
        Assert.Equal("walking", Current);
        var place = Player.Transform.Position;

        if (device == "mouse")
        {
            // The second click of a hurried player doesn't take away the switch for walking with the mouse.
            Click(640, 400);
            Seconds(0.2);
            Click(640, 400);
            Seconds(0.6);
            // Two clicks 0.2 s apart must not complete the tutorial. The third, 0.6 s later, does.
            Assert.False(IsKnown("walking"));
            Click(640, 400);
        }
        else if (gamepad != null)
            Push(gamepad.LeftStick, 0, 1);
        else
            Hold(Key.Up);
        Seconds(0.5);
        Assert.True(IsKnown("walking"));
        if (device != "mouse")
            Assert.NotEqual(place, Player.Transform.Position);
        // The key and the stick are let go before the player is moved, or the player would walk
        // on, away from Pombel.
        Release(Key.Up);
        if (gamepad != null)
            Push(gamepad.LeftStick, 0, 0);

        GoToPombel();
        Seconds(2);
        Assert.Equal("talking", Current);
        Seconds(8);
        SavePicture("tutorial");

        if (device == "mouse")
            ClickOn("Button");
        else
            Tap(gamepad?.South ?? Input.Keyboard[Key.E]);
        Seconds(1);
        // Talking is learnt by starting a conversation, so the tutorial is over and a dialogue
        // node is current at the same time.
        Assert.Equal(("", true), (Current, IsKnown("talking")));
        Assert.NotNull(Assets.Load<ReactiveDialogueNodeDataHolder>("Dialogue/CurrentNode").Value);
    }

    [Fact]
    public void A_new_game_begins_with_everything_still_to_learn()
    {
        // One tap of Up completes the walking tutorial, which has to be over before the one for
        // talking can appear.
        Tap(Key.Up);
        GoToPombel();
        Seconds(2);
        Assert.Equal("talking", Current);

        SaveManager.Instance.StartNewGame();
        Seconds(12);
        Assert.Equal(("Introduction", ""), (Scenes.Active.Name, Current));
        // Walking had been learnt above, so this fails if the new game keeps the old saved data.
        Assert.False(IsKnown("walking") || IsKnown("talking"));
    }

    [Fact]
    public void The_first_lesson_shows_how_its_pages_are_turned()
    {
        Tap(Key.Up);
        Seconds(0.5);
        LessonManager.Instance.StartLesson(Assets.Load<LessonData>("Lessons/p0g1"));
        Seconds(5);
        // The tutorial is not there when the lesson opens; it comes after the first Enter.
        Assert.Null(TutorialManager.Instance.CurrentTutorial.Value);
        Tap(Key.Enter);
        Seconds(5);
        Assert.Equal("lesson", Current);
        SavePicture("tutorial_lesson");
        var arrow = Scenes.Find<TutorialHighlightedElement>()!;
        var shade = Scenes.Find<TutorialHighlighterView>()!.Object.Child("Shade")!;
        Assert.True(shade.ActiveSelf);
        var (left, top) = (shade.Child("Left")!.Rect.Size.X, shade.Child("Top")!.Rect.Size.Y);
        var corner = arrow.Rect.ToWorld(new Vector2(arrow.Rect.Area.Left, arrow.Rect.Area.Top));
        // The shade leaves a margin of 10 around the highlighted element. World y grows upwards
        // while the top panel is measured from the upper border, hence 720 - y. For a corner at
        // (300, 500) the left panel is 290 wide and the top one 210 high.
        Assert.Equal((corner.X - 10, 720 - corner.Y - 10), (left, top));

        Tap(Key.Enter);
        Seconds(8);
        Tap(Key.Enter);
        Seconds(0.5);
        Assert.Equal(("", true), (Current, IsKnown("lesson")));
    }

    [Fact]
    public void The_joystick_is_understood_when_it_is_pulled()
    {
        // In the cabin that the constructor opened, this tutorial already counts as completed. The
        // game is therefore restarted, and the joystick chosen before the cabin is entered again.
        Assert.True(IsKnown("joystick"));
        Restart();
        VirtualControllerOption.Instance.ControllerMode.Value = VirtualControllerOption.VirtualJoystick;
        Enter();
        Seconds(8);
        Assert.Equal("joystick", Current);
        SavePicture("tutorial_joystick");

        var place = Player.Transform.Position;
        MovePointer(136, 136);
        Hold(Input.Mouse.Primary);
        // With the button held, the pointer goes 40 straight up from where it was pressed, so the
        // player has to move up too.
        MovePointer(136, 176);
        Seconds(0.3);
        // Another tutorial may follow at once, so an empty key is not required.
        Assert.NotEqual("joystick", Current);
        Assert.True(IsKnown("joystick"));
        Assert.True(Player.Transform.Position.Y > place.Y);
    }

    [Fact]
    public void Tutorials_wait_until_nothing_lies_above_them()
    {
        // Enter would wait three seconds, long enough for the tutorial to appear. Half a second
        // lets the options open before it.
        Restart();
        Scenes.OpenOnTopNow("Scenes/plane_cabin");
        Seconds(0.5);
        var options = Assets.Load<UIFlow.UIScreen>("Screens/Options");
        options.Open();
        Seconds(3);
        Assert.Equal("", Current);
        options.Close();
        Seconds(2);
        Assert.Equal("walking", Current);

        Tap(Key.Up);
        GoToPombel();
        // After 0.7 s the tutorial for talking has not appeared yet, so Escape opens the question
        // first and the tutorial has to wait for its end.
        Seconds(0.7);
        Tap(Key.Escape);
        Seconds(3);
        Assert.Equal(("", "ConfirmPopup"), (Current, OpenScreens));
        Tap(Key.Escape);
        Seconds(3);
        Assert.Equal("talking", Current);
    }

    [Fact]
    public void Nobody_is_kept_waiting_for_somebody_who_has_gone()
    {
        Tap(Key.Up);
        GoToPombel();
        Seconds(3);
        Assert.Equal("talking", Current);

        // Far from Pombel the tutorial is withdrawn without being completed, which is why it comes
        // back when the player returns.
        Player.Transform.Position = new Vector2(-20, -20);
        Seconds(0.5);
        Assert.Equal("", Current);

        GoToPombel();
        Seconds(3);
        Assert.Equal("talking", Current);
    }

    [Fact]
    public void Whoever_wants_no_tutorials_sees_none()
    {
        // The walking tutorial is ended first, so whatever is current at the end could only have
        // started after the option was switched off.
        TutorialManager.Instance.FinishTutorial(TutorialManager.Instance.CurrentTutorial.Value!);
        TutorialOptions.Instance.Enable.Value = false;
        Player.Transform.Position = Scenes.FindAll<NPCInteractable>().First().Transform.Position - new Vector2(0, 1);
        Seconds(1);
        Assert.Equal("", Current);
    }
}
