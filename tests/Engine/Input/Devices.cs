/*
 * Feeds raw events to Input and checks how they are shared out among frames. Events queue up until
 * Frames runs, and some must wait for a later frame so that the game can see each state. A last
 * test derives a gamepad's family from its display name.
 */
namespace Tests.EngineTests;

public sealed class Devices : GameTest
{
    [Fact]
    public void A_tap_between_two_frames_is_seen_down_for_one_and_up_in_the_next()
    {
        var key = Input.Keyboard[Key.E];
        // Both events arrive before one frame. The release is held over to the next, or the tap
        // would never be seen as pressed.
        Input.Feed(InputEvent.Press(key));
        Input.Feed(InputEvent.Release(key));

        Frames();
        Assert.True(key is { IsPressed: true, PressedThisFrame: true });
        Frames();
        Assert.True(key is { IsPressed: false, ReleasedThisFrame: true });
        Frames();
        Assert.False(key.ReleasedThisFrame);
    }

    [Fact]
    public void A_click_counts_where_it_happened_although_the_mouse_moves_on()
    {
        Input.Feed(InputEvent.Move(Input.Mouse.Position, new Vector2(10, 20)));
        Input.Feed(InputEvent.Press(Input.Mouse.Primary));
        // This move comes after the press and has to wait a frame, so the click is still read at
        // (10, 20).
        Input.Feed(InputEvent.Move(Input.Mouse.Position, new Vector2(300, 20)));

        Frames();
        Assert.True(Pointer.Primary.PressedThisFrame);
        Assert.Equal(new Vector2(10, 20), Pointer.Position);
        Frames();
        Assert.Equal(new Vector2(300, 20), Pointer.Position);
    }

    [Fact]
    public void Typing_keeps_characters_and_keys_in_their_order()
    {
        // No key was pressed before this character, so its stroke carries Key.None. The later 'a'
        // follows the press of A and carries that key, after a stroke for the press itself with
        // '\0'.
        Input.Feed(InputEvent.Type('か'));
        Input.Feed(InputEvent.Press(Input.Keyboard[Key.Backspace]));
        Input.Feed(InputEvent.Press(Input.Keyboard[Key.Backspace]));
        Input.Feed(InputEvent.Press(Input.Keyboard[Key.A]));
        Input.Feed(InputEvent.Type('a'));
        Frames();

        Assert.Equal(
            [
                new KeyStroke(Key.None, 'か'), new KeyStroke(Key.Backspace, '\0'), new KeyStroke(Key.Backspace, '\0'),
                new KeyStroke(Key.A, '\0'), new KeyStroke(Key.A, 'a'),
            ],
            Input.Typed.ToArray());
        // Typed holds the strokes of one frame and is empty in the next.
        Frames();
        Assert.True(Input.Typed.IsEmpty);
    }

    /// <summary>
    /// A name that fits no known family gives Other and the plain device name.
    /// </summary>
    [Theory]
    [InlineData("Xbox Series X Controller", GamepadFamily.Xbox, "XboxGamepad")]
    [InlineData("PS5 Controller", GamepadFamily.DualShock, "DualShockGamepad")]
    [InlineData("Nintendo Switch Pro Controller", GamepadFamily.Switch, "SwitchGamepad")]
    [InlineData("USB Joypad", GamepadFamily.Other, "Gamepad")]
    public void A_gamepads_name_tells_what_is_printed_on_its_buttons(string displayName, GamepadFamily family, string name)
    {
        Assert.Equal(family, Gamepad.FamilyOf(displayName));
        Assert.Equal(name, new Gamepad(family).Name);
    }
}
