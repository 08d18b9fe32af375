/*
 * Turns the window's key and text events and the polled state of four gamepad slots into input
 * events. The constructor attaches the key and text handlers, which feed Input as the events
 * arrive, whereas gamepads are only noticed, read and dropped when Read runs. The mouse and the
 * digit row take another path: WindowMouse and WindowDigits watch SDL events and feed Input
 * themselves.
 */
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Input;

namespace Engine2D;

/// <summary>Reads the window's real devices and feeds their events to <see cref="Input"/>.</summary>
public sealed class WindowDevices
{
    /// <summary>
    /// Indexed by gamepad slot; null while nothing is connected there.
    /// </summary>
    private readonly Gamepad?[] _gamepads = new Gamepad?[4];
    private readonly WindowMouse _mouse;

    public WindowDevices(Game game)
    {
        _mouse = new WindowMouse(game);
        WindowDigits.Listen();
        game.Window.KeyDown += (_, pressed) => Key((Key)(int)pressed.Key, 1);
        game.Window.KeyUp += (_, released) => Key((Key)(int)released.Key, 0);
        game.Window.TextInput += (_, typed) =>
        {
            // Drops control characters such as backspace, so that they do not arrive as typed
            // text.
            if (!char.IsControl(typed.Character))
                Input.Feed(InputEvent.Type(typed.Character));
        };
    }

    /// <summary>Once a frame, before the engine advances.</summary>
    public void Read()
    {
        _mouse.ShowCursor();
        for (var i = 0; i < _gamepads.Length; i++)
            ReadGamepad(i);
    }

    private static void Key(Key key, float value)
    {
        // WindowDigits already feeds the digit row by scan code, so a digit passed on here would
        // arrive twice. Codes without a control are ignored.
        if (!WindowDigits.Has(key) && Input.Keyboard.Find(key) is { } control)
            Input.Feed(InputEvent.Press(control, value));
    }

    private void ReadGamepad(int index)
    {
        var state = GamePad.GetState(index, GamePadDeadZone.Circular);
        if (!state.IsConnected)
        {
            if (_gamepads[index] is { } lost)
                Input.Disconnect(lost);
            // With the slot empty, the disconnection is reported once, and a gamepad that returns
            // gets a new device.
            _gamepads[index] = null;
            return;
        }

        if (_gamepads[index] is not { } gamepad)
        {
            var name = GamePad.GetCapabilities(index).DisplayName ?? "";
            gamepad = _gamepads[index] = new Gamepad(Gamepad.FamilyOf(name)) { DisplayName = name };
            Input.Connect(gamepad);
        }

        Move(gamepad.LeftStick, state.ThumbSticks.Left);
        Move(gamepad.RightStick, state.ThumbSticks.Right);
        // A button state counts as 0 or 1, so right and up give (1, 1), and opposite directions
        // cancel out.
        Move(gamepad.Cross, new Vector2(state.DPad.Right - state.DPad.Left, state.DPad.Up - state.DPad.Down));

        // These four are reported by their letters, and one family has A on the right and X at the top.
        var isSwapped = gamepad.Family == GamepadFamily.Switch;
        Press(isSwapped ? gamepad.East : gamepad.South, state.Buttons.A);
        Press(isSwapped ? gamepad.South : gamepad.East, state.Buttons.B);
        Press(isSwapped ? gamepad.North : gamepad.West, state.Buttons.X);
        Press(isSwapped ? gamepad.West : gamepad.North, state.Buttons.Y);

        Press(gamepad.LeftShoulder, state.Buttons.LeftShoulder);
        Press(gamepad.RightShoulder, state.Buttons.RightShoulder);
        Press(gamepad.LeftStickPress, state.Buttons.LeftStick);
        Press(gamepad.RightStickPress, state.Buttons.RightStick);
        Press(gamepad.Start, state.Buttons.Start);
        Press(gamepad.Select, state.Buttons.Back);
        Move(gamepad.LeftTrigger, new Vector2(state.Triggers.Left, 0));
        Move(gamepad.RightTrigger, new Vector2(state.Triggers.Right, 0));
    }

    private static void Press(InputControl button, ButtonState now) => Move(button, new Vector2((float)now, 0));

    private static void Move(InputControl control, Vector2 value)
    {
        // Polling repeats the same state each frame; only a difference from the control's value
        // becomes an event, so a held button is fed once.
        if (control.Value != value)
            Input.Feed(InputEvent.Move(control, value));
    }
}
