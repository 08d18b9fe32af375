/*
 * Works the on-screen keyboard by mouse, physical keys and gamepad and checks the text field that
 * it writes to. The constructor opens a sample scene and records what the field submits. Most
 * tests then call Open, which forces the keyboard to appear, press keys found by type or
 * character, and wait 0.3 seconds after a step that opens or closes it. Text and submission are
 * checked apart, because closing the keyboard may keep the text without submitting it.
 */
using InputSystemTools;
using UIFlow;

namespace Tests.InputSystemToolsTests;

/// <summary>The on-screen keyboard, which opens when the player has no physical one or asks for it.</summary>
public sealed class SharedKeyboard : GameTest
{
    /// <summary>
    /// Filled by the subscription in the constructor, in order, so a test can also tell a double
    /// submission from a single one.
    /// </summary>
    private readonly List<string> _submitted = [];

    public SharedKeyboard()
    {
        Scenes.OpenOnTopNow("Scenes/Samples/Keyboard");
        Frames(2);
        Field.Submitted.Subscribe(_submitted.Add);
    }

    private static TextField Field => Scenes.Find<OnScreenVirtualKeyboardOpenerFromInputField>()!.Get<TextField>()!;

    private static OnScreenVirtualKeyboard Keyboard => OnScreenVirtualKeyboard.Instance;

    /// <summary>What stands in the keyboard's own field.</summary>
    private static string Shown => Keyboard.GetBelow<TextField>()!.Display.Text;

    [Fact]
    public void Stays_away_while_the_player_has_real_keys()
    {
        Click(Field);
        Type("Aki");
        // Engine2D.Key is written out because the method Key of this class hides the short name.
        Tap(Engine2D.Key.Enter);

        Assert.Equal(["Aki"], _submitted);
        Assert.False(Keyboard.IsOpened());
    }

    [Fact]
    public void Fills_a_field_by_mouse()
    {
        Open();
        // The capital holds for one letter, since the next key is found as a small 'k'. The text
        // goes from "Ako" to "Ak" by the delete key, and then a space and a 2 from the other mode
        // make "Ak 2".
        Click(Find<KeyboardCapLockKey>());
        Click(Key('A'));
        Click(Key('k'));
        Click(Key('o'));
        Click(Find<KeyboardDelKey>());
        Click(Find<KeyboardSpaceKey>());
        Click(Find<KeyboardSwitchModeKey>());
        Click(Key('2'));
        Assert.Equal("Ak 2", Field.Text);

        Click(Find<KeyboardValidateKey>());
        Seconds(0.3);
        Assert.Equal(["Ak 2"], _submitted);
        Assert.False(Keyboard.IsOpened());
        Assert.Null(Focus.Selected);
    }

    [Fact]
    public void Fills_a_field_by_real_keys()
    {
        Open();
        Type("A");
        Type("kio");
        Tap(Engine2D.Key.Backspace);
        // Backspace leaves "Aki", and Left puts the caret before the "i", where the dash goes in.
        Tap(Engine2D.Key.Left);
        Type("-");
        Assert.Equal("Ak-i", Field.Text);

        Tap(Engine2D.Key.Enter);
        Seconds(0.3);
        Assert.Equal(["Ak-i"], _submitted);
        Assert.False(Keyboard.IsOpened());
    }

    [Fact]
    public void Fills_a_field_by_gamepad()
    {
        var gamepad = PlugInGamepad();
        // One step down reaches the field and opens the keyboard; with a gamepad in use, the
        // option is not needed.
        Step(gamepad, 0, -1);
        Seconds(0.3);
        Assert.True(Keyboard.IsOpened());

        // The first letter is chosen from the start, but the press that opened the keyboard may be repeated in a hurry.
        Tap(gamepad.South);
        Assert.Equal("", Field.Text);
        Seconds(0.5);
        // South writes "q", the step right leads to "w", and two presses make "qww". West takes
        // the last letter away.
        Tap(gamepad.South);
        Step(gamepad, 1, 0);
        Tap(gamepad.South);
        Tap(gamepad.South);
        Tap(gamepad.West);
        Assert.Equal("qw", Field.Text);

        Tap(gamepad.Start);
        Seconds(0.3);
        Assert.Equal(["qw"], _submitted);
        Assert.False(Keyboard.IsOpened());
    }

    [Fact]
    public void Writes_no_more_than_its_field_takes()
    {
        // Set before opening, so that the keyboard works with this limit; the third "q" is
        // dropped.
        Field.CharacterLimit = 2;
        Open();
        for (var i = 0; i < 3; i++)
            Click(Key('q'));
        Assert.Equal("qq", Field.Text);
    }

    [Fact]
    public void A_press_on_a_chosen_key_does_only_that()
    {
        Open();
        Seconds(0.6);
        Focus.Select(Find<KeyboardValidateKey>().Object);
        Tap(Engine2D.Key.Enter);
        // Enter is also the key that submits while typing. One empty entry in the list shows that
        // the press on the chosen key was not counted twice.
        Assert.Equal([""], _submitted);
    }

    [Fact]
    public void Goes_by_a_click_beside_it_or_a_step_back_and_leaves_the_text()
    {
        Open();
        Click(Key('q'));
        // A point outside the keyboard.
        Click(100, 600);
        Seconds(0.3);
        Assert.Equal((false, "q"), (Keyboard.IsOpened(), Field.Text));

        Open();
        // Closes the top screen of the stack as a step back, which must have the same result as
        // the click beside it.
        Assets.Load<UIScreenStack>("Screens/Stack").CloseLast(isReplace: false, isBack: true);
        Seconds(0.3);
        Assert.Equal((false, "q"), (Keyboard.IsOpened(), Field.Text));
        Assert.Empty(_submitted);
    }

    [Fact]
    public void Hides_what_its_field_hides()
    {
        Field.IsMasked = true;
        Open();
        Click(Key('q'));
        // Only the display is masked; the value and the field keep the real letter.
        Assert.Equal(("●", "q", "q"), (Shown, Keyboard.ValueProperty.Value, Field.Text));

        Keyboard.Close();
        Seconds(0.3);
        // The keyboard takes over the masking when it opens, so it is closed before the change and
        // opened again after it.
        Field.IsMasked = false;
        Open();
        Assert.Equal("q", Shown);
    }

    [Fact]
    public void An_open_one_keeps_its_text()
    {
        // Opened directly and not through a field. The caret starts at 0, and letter keys are
        // disabled with five letters already there and 5 passed as the third argument.
        Keyboard.Open("umeda", null, 5, allowModeSwitch: false, showPlaceHolder: false, allowBackgroundClickToClose: false, closeOnSubmit: false);
        Seconds(0.3);
        var data = Keyboard.Get<VirtualKeyboardInputData>()!;
        Assert.Equal((0, true), (data.CaretPosition.Value, InputUtils.IsOnScreenKeyboardActive()));
        Assert.False(Key('q').IsInteractable());

        // A second call changes nothing while the keyboard is open. Its last argument would let
        // the validate key close it, but the first call's settings still hold, so neither that key
        // nor the click outside does.
        Keyboard.Open("other", null, 0, true, false, false, true);
        Click(Find<KeyboardValidateKey>());
        Click(100, 600);
        Seconds(0.3);
        Assert.Equal(("umeda", true), (data.Value, Keyboard.IsOpened()));
    }

    [PictureFact]
    public void Can_be_looked_at()
    {
        PlugInGamepad(GamepadFamily.DualShock);
        Open();
        Click(Find<KeyboardCapLockKey>());
        Click(Key('K'));
        // Pushed without being let go, so the direction is still held when the picture is taken.
        Push(Input.Gamepad!.Cross, 0, -1);
        Seconds(2.1);
        SavePicture("keyboard");
    }

    /// <summary>
    /// The option is needed because a physical keyboard is connected, which would otherwise keep
    /// this one away. The check at the end makes a test fail here and not at a later key.
    /// </summary>
    private static void Open()
    {
        InputOptions.Instance.AlwaysUseVirtualKeyboard.Value = true;
        Click(Field);
        Seconds(0.3);
        Assert.True(Keyboard.IsOpened());
    }

    private static T Find<T>() where T : Component => Keyboard.GetBelow<T>()!;

    /// <summary>
    /// Compares with the value that a key has at the moment, so capitals and digits are found only
    /// after the matching switch. First throws if no key fits.
    /// </summary>
    private static KeyboardCharKey Key(char character) =>
        Keyboard.GetAllBelow<KeyboardCharKey>().First(key => key.Value == character);

    /// <summary>
    /// Returns the cross to its centre, so that this is a single step and the next push counts as a
    /// new one.
    /// </summary>
    private static void Step(Gamepad gamepad, float x, float y)
    {
        Push(gamepad.Cross, x, y);
        Push(gamepad.Cross, 0, 0);
    }

    /// <summary>
    /// Turns the centre of the widget's own rectangle into world coordinates, which the click by
    /// position expects.
    /// </summary>
    private static void Click(Component widget)
    {
        var place = widget.Rect.ToWorld(widget.Rect.Area.Center);
        Click(place.X, place.Y);
    }
}
