/*
 * Connects, uses and disconnects simulated devices and checks what InputUtils and DeviceNames
 * conclude from them. Input is fed as events, which take effect with the next frame. The answers
 * depend on the platform, on options and on how recently a device was used, so the order of steps
 * within a test matters.
 */
using InputSystemTools;

namespace Tests.InputSystemToolsTests;

/// <summary>What the game infers from the connected and the used devices.</summary>
public sealed class DevicesAtHand : GameTest
{
    /// <summary>
    /// "Some XBOX thing" shows that the brand alone is enough, in any case of letters, and "USB
    /// Gamepad" that the general word is enough without a brand. A joystick does not count.
    /// </summary>
    [Theory]
    [InlineData("XboxGamepad", true)]
    [InlineData("Some XBOX thing", true)]
    [InlineData("USB Gamepad", true)]
    [InlineData("DualShockGamepad", true)]
    [InlineData("Joystick", false)]
    [InlineData("Keyboard", false)]
    [InlineData("Touchscreen", false)]
    public void Names_tell_gamepads(string name, bool isGamepad) => Assert.Equal(isGamepad, DeviceNames.IsGamepad(name));

    [Fact]
    public void The_keyboard_of_the_game_is_for_those_who_have_no_other_one_or_hold_a_gamepad()
    {
        // Set first, because the answer depends on the platform: with a physical keyboard on
        // Windows, none is needed on the screen.
        App.Platform = Platform.Windows;
        Assert.False(InputUtils.RequireOnScreenKeyboard());

        var gamepad = PlugInGamepad();
        Tap(gamepad.East);
        Assert.True(InputUtils.RequireOnScreenKeyboard());

        // One step of 101 seconds, where Frames would need 6060 steps. After that long, the press
        // on the gamepad no longer counts.
        Engine.Advance(101);
        Assert.False(InputUtils.RequireOnScreenKeyboard());

        // Without a physical keyboard the answer is yes, however long ago the gamepad was used.
        Input.Disconnect(Input.Keyboard);
        Assert.True(InputUtils.RequireOnScreenKeyboard());

        App.Platform = Platform.Android;
        Assert.False(InputUtils.RequireOnScreenKeyboard());

        // The option outweighs the platform: on Android the answer was no even without a keyboard.
        InputOptions.Instance.AlwaysUseVirtualKeyboard.Value = true;
        Assert.True(InputUtils.RequireOnScreenKeyboard());
    }

    [Fact]
    public void The_first_gamepad_decides_and_virtual_mice_are_no_real_ones()
    {
        // The disabled gamepad comes first, so the general question is answered with no, although
        // the Xbox one behind it is enabled.
        PlugInGamepad(GamepadFamily.DualShock).IsEnabled = false;
        PlugInGamepad(GamepadFamily.Xbox);
        Assert.Equal((false, true, false), (InputUtils.IsGamepadEnabled(), InputUtils.IsXboxGamepadEnabled(), InputUtils.IsPlaystationGamepadEnabled()));

        var mouse = new Mouse { DisplayName = "VirtualMouse", IsNative = false };
        Input.Connect(mouse);
        // The virtual mouse goes to (30, 40) and the real one to (5, 6). The real one gives the
        // position while it is enabled, and the virtual one steps in when it is not.
        Input.Feed(InputEvent.Move(mouse.Position, new Vector2(30, 40)));
        MovePointer(5, 6);
        Assert.Equal((true, new Vector2(5, 6)), (InputUtils.HasVirtualMouse(), InputUtils.GetMouseUIPosition()));

        InputUtils.EnableNativeMouse(false);
        Assert.Equal((false, new Vector2(30, 40)), (InputUtils.IsNativeMouseEnabled(), InputUtils.GetMouseUIPosition()));
    }

    /// <summary>
    /// Both values end the touch, but only 0 is reported as a release. Finger.Taken lets the touch
    /// vanish without one.
    /// </summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(Finger.Taken, false)]
    public void A_touch_that_the_system_takes_away_is_no_release(float released, bool isUp)
    {
        var screen = new Touchscreen();
        Input.Connect(screen);
        Input.Feed(InputEvent.Press(screen.Primary));
        Frames();
        Assert.Equal((true, false), (InputUtils.IsTouchDown(), InputUtils.IsTouchUp()));

        Input.Feed(InputEvent.Press(screen.Primary, released));
        Frames();
        Assert.Equal((false, isUp), (InputUtils.IsTouchDown(), InputUtils.IsTouchUp()));
    }

    [Fact]
    public void Keys_that_write_are_known()
    {
        Assert.True(new InputAction(ActionKind.Button).Bind("Keyboard/numpad1").HasInputCharKey());
        Assert.False(new InputAction(ActionKind.Button).Bind("Keyboard/digit1").HasInputCharKey());
        // The cast lets the extension method be called on null, which must answer false and not
        // throw.
        Assert.False(((InputAction?)null).HasInputCharKey());
    }

    [Fact]
    public void A_direction_without_a_name_lists_its_keys_in_fours()
    {
        var move = new InputAction(ActionKind.Direction).Bind("Keyboard/w,a,s,d").Bind("Keyboard/up,left,down,right");
        // Asked for a group in which it has no binding, the action lists its keys by fours, with a
        // bar between the sets. Asked for the keyboard group, it joins them with slashes.
        Assert.Equal("W A S D | Up Left Down Right", move.GetBindingFromGroupDisplayString(BindingGroups.Gamepad, showOnlyFirst: false));
        Assert.Equal("W A S D", move.GetBindingFromGroupDisplayString(BindingGroups.Gamepad, showOnlyFirst: true));
        Assert.Equal("W/A/S/D", move.GetBindingFromGroupDisplayString(BindingGroups.Keyboard, showOnlyFirst: true));
    }
}
