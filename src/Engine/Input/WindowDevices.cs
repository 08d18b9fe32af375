using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Input;
using XnaMouse = Microsoft.Xna.Framework.Input.Mouse;

namespace Engine2D;

/// <summary>Hears the real devices of the window and feeds them to <see cref="Input"/>.</summary>
public sealed class WindowDevices
{
    private readonly Game _game;
    private readonly Gamepad?[] _gamepads = new Gamepad?[4];
    private MouseState _mouse;

    public WindowDevices(Game game)
    {
        _game = game;
        game.Window.KeyDown += (_, pressed) => Key((Key)(int)pressed.Key, 1);
        game.Window.KeyUp += (_, released) => Key((Key)(int)released.Key, 0);
        game.Window.TextInput += (_, typed) =>
        {
            if (!char.IsControl(typed.Character))
                Input.Feed(InputEvent.Type(typed.Character));
        };
    }

    /// <summary>Once a frame, before the engine advances.</summary>
    public void Read()
    {
        ReadMouse();
        for (var i = 0; i < _gamepads.Length; i++)
            ReadGamepad(i);
    }

    private static void Key(Key key, float value)
    {
        if (Input.Keyboard.Find(key) is { } control)
            Input.Feed(InputEvent.Press(control, value));
    }

    private void ReadMouse()
    {
        var (before, now) = (_mouse, XnaMouse.GetState(_game.Window));
        _mouse = now;
        var mouse = Input.Mouse;
        if (now.Position != before.Position)
            Input.Feed(InputEvent.Move(mouse.Position, new Vector2(now.X, Screen.Height - 1 - now.Y)));

        Press(mouse.Primary, before.LeftButton, now.LeftButton);
        Press(mouse.Secondary, before.RightButton, now.RightButton);
        Press(mouse.Middle, before.MiddleButton, now.MiddleButton);

        const float notch = 120;
        var scroll = new Vector2(now.HorizontalScrollWheelValue - before.HorizontalScrollWheelValue, now.ScrollWheelValue - before.ScrollWheelValue) / notch;
        if (scroll != Vector2.Zero)
            Input.Feed(InputEvent.Move(mouse.Scroll, scroll));
    }

    private static void Press(InputControl button, ButtonState before, ButtonState now)
    {
        if (before != now)
            Input.Feed(InputEvent.Press(button, (float)now));
    }

    private void ReadGamepad(int index)
    {
        var state = GamePad.GetState(index, GamePadDeadZone.Circular);
        if (!state.IsConnected)
        {
            if (_gamepads[index] is { } lost)
                Input.Disconnect(lost);
            _gamepads[index] = null;
            return;
        }

        if (_gamepads[index] is not { } gamepad)
        {
            gamepad = _gamepads[index] = new Gamepad { DisplayName = GamePad.GetCapabilities(index).DisplayName ?? "" };
            Input.Connect(gamepad);
        }

        Move(gamepad.LeftStick, state.ThumbSticks.Left);
        Move(gamepad.RightStick, state.ThumbSticks.Right);
        Move(gamepad.Cross, new Vector2(state.DPad.Right - state.DPad.Left, state.DPad.Up - state.DPad.Down));
        Press(gamepad.South, state.Buttons.A);
        Press(gamepad.East, state.Buttons.B);
        Press(gamepad.West, state.Buttons.X);
        Press(gamepad.North, state.Buttons.Y);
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
        if (control.Value != value)
            Input.Feed(InputEvent.Move(control, value));
    }
}
