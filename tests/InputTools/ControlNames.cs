/*
 * Checks the names and icons that texts give to controls, which depend on the device used last.
 * The constructor opens the keyboard sample scene, and only then do the tests ask Names for the
 * text of an action, passing Player so that the device is known. Some controls come out as a
 * sprite tag, others as a plain name. The last test changes a binding, saves it and restarts the
 * game to see the change return.
 */
using InputSystemTools;
using InputTools;

namespace Tests.InputToolsTests;

/// <summary>What the player reads about the controls of the game, with the device at hand.</summary>
public sealed class ControlNames : GameTest
{
    public ControlNames()
    {
        Scenes.OpenOnTopNow("Scenes/Samples/Keyboard");
        Frames();
    }

    private static InputTextLibrary Names => Assets.Load<InputTextLibrary>("Input/Names");

    private static PlayerInput Player => Assets.Load<PlayerInputVariable>("Input/Player").Value!;

    [Fact]
    public void Every_control_of_the_game_is_shown_as_the_device_shows_it()
    {
        // Plugging the gamepad in changes nothing yet: the keyboard names stay until one of its
        // buttons is pressed.
        var gamepad = PlugInGamepad(GamepadFamily.DualShock);
        Assert.Equal("<sprite name=key_e>", Name("Interact"));
        Assert.Equal("Page Down", Name("NextTab"));
        Assert.Equal("[Page Down]", Names.GetCurrentLocalizedInputText(Action("NextTab"), Player, displayBrackets: true));

        Tap(gamepad.North);
        Assert.Equal("<sprite name=ps_south>", Name("Interact"));
        // Once a gamepad is in use, plugging in another family switches the icons without a press.
        PlugInGamepad(GamepadFamily.Xbox);
        Assert.Equal("<sprite name=xbox_south>", Name("Interact"));
        // Each action of the list except InteractToo must have an Xbox icon, so one added without
        // an icon fails here.
        foreach (var action in Assets.Load<InputActionDataList>("Input/Controls").Value.Where(static action => action.Action != Action("InteractToo")))
            Assert.StartsWith("<sprite name=xbox_", Names.GetLocalizedInputText(action.ActionRef, BindingGroups.Gamepad, true, true));

        var screen = new Touchscreen();
        Input.Connect(screen);
        Tap(screen.Primary);
        Assert.Equal("", Name("Interact"));
    }

    [Fact]
    public void Texts_say_what_to_press_or_click()
    {
        Assert.Equal("press <sprite name=key_e>", Tell(clickIsAlsoPossible: false));
        Assert.Equal("click here or press <sprite name=key_e>", Tell(clickIsAlsoPossible: true));
        Assert.Equal("press [Page Down]", Names.GetPressKeyControlText("Page Down"));

        // With a gamepad in use the offer to click is dropped, even where clicking is possible.
        Tap(PlugInGamepad().North);
        Assert.Equal("press <sprite name=xbox_south>", Tell(clickIsAlsoPossible: true));
        Assert.Equal("Now click!", Assets.Load<ClickTextFormatter>("Input/ClickFormatter").Format("Now #CLICK!"));

        // A mouse with this name that is not native counts as one moved by the gamepad, so the
        // text names the trigger that clicks.
        Input.Connect(new Mouse { DisplayName = "VirtualMouse", IsNative = false });
        Assert.Equal("click (<sprite name=xbox_rightTrigger>)", Names.GetClickText(Player));

        static string Tell(bool clickIsAlsoPossible) =>
            Names.GetCurrentClickOrPressedLocalizedInputText(Action("Interact"), Player, clickIsAlsoPossible);
    }

    [Fact]
    public void Hints_follow_the_device_and_the_option()
    {
        var keyboard = OnScreenVirtualKeyboard.Instance;
        keyboard.Open("", null, 0, true, false, true, true);
        Seconds(0.3);
        var hint = keyboard.GetBelow<KeyboardDelKey>()!.GetBelow<ControlHintDisplayer>()!.Object.Child("Control")!;
        Assert.False(hint.ActiveSelf);

        // The hint is hidden while the keyboard is in use and is read about two seconds after the
        // gamepad took over.
        Tap(PlugInGamepad().North);
        Seconds(2.1);
        Assert.Equal((true, "<sprite name=xbox_west>"), (hint.ActiveSelf, hint.Get<Label>()!.Text));
    }

    [Fact]
    public void Chosen_controls_are_there_again_after_a_restart()
    {
        var saved = Assets.Load<ControlBindingSaveDataHolder>("Saves/Controls");
        Action("Interact").Bindings[0].Override = "Keyboard/f";
        saved.Save(Action("Interact"));
        Assert.Equal("<sprite name=key_f>", Name("Interact"));

        Restart();
        Scenes.OpenOnTopNow("Scenes/Samples/Keyboard");
        // The holder is fetched again after the restart, and Load must succeed before the chosen
        // key shows.
        saved = Assets.Load<ControlBindingSaveDataHolder>("Saves/Controls");
        Assert.True(saved.Load("slot"));
        Assert.Equal("<sprite name=key_f>", Name("Interact"));

        var changes = 0;
        saved.OnAllActionChanged.Subscribe(_ => changes++);
        saved.ResetAllToDefault();
        // The reset brings back the E key, empties the stored option and notifies once for the
        // whole reset.
        Assert.Equal(("<sprite name=key_e>", "", 1), (Name("Interact"), saved.GetOption("game").Value, changes));
    }

    private static InputAction Action(string name) => Assets.Load<InputAction>("Input/" + name);

    private static string Name(string action) => Names.GetCurrentLocalizedInputText(Action(action), Player, displayBrackets: false);
}
