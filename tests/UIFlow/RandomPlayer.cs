namespace Tests.UIFlowTests;

/// <summary>What a player wants with a press.</summary>
public enum Wish
{
    /// <summary>Something that it points at, steps to or names.</summary>
    Choose,

    /// <summary>What is highlighted.</summary>
    Confirm,

    /// <summary>To go back, or to turn a page.</summary>
    Leave,
}

/// <summary>What a hand does: it goes down, stays there for a moment, and comes up.</summary>
public sealed record Press(string Name, Wish Wish, InputEvent[] Down, InputEvent[] Up, double HeldSec);

/// <summary>
/// Presses at random, in a hurry, and most often what confirms. It stays with a device for some presses, as people do. The seed decides
/// everything.
/// </summary>
public sealed class RandomPlayer
{
    private static readonly Key[] Arrows = [Key.Up, Key.Down, Key.Left, Key.Right];
    private static readonly Key[] Confirming = [Key.Enter, Key.Enter, Key.Space, Key.E];
    private static readonly Key[] Leaving = [Key.Escape, Key.Escape, Key.Tab, Key.Backspace];
    private static readonly Key[] Naming = [Key.Digit1, Key.Digit2, Key.Digit3, Key.A, Key.S, Key.K, Key.M, Key.B, Key.R];
    private static readonly Vector2[] Ways = [new(0, 1), new(0, -1), new(-1, 0), new(1, 0)];

    private readonly Random _whim;
    private readonly Gamepad _gamepad = new();
    private Func<Press> _hand;

    public RandomPlayer(int seed)
    {
        _whim = new(seed);
        _hand = PressKey;
        Input.Connect(_gamepad);
    }

    public Press NextPress()
    {
        if (_whim.Next(10) == 0)
            _hand = Any<Func<Press>>(PressKey, PressKey, PressButton, UseMouse);
        return _hand();
    }

    /// <summary>Half of the presses follow at once.</summary>
    public double NextPause() => _whim.Next(2) == 0 ? 0.05 + 0.2 * _whim.NextDouble() : 0.3 + 0.5 * _whim.NextDouble();

    private Press PressKey() => _whim.Next(10) switch
    {
        < 4 => Press(Input.Keyboard[Any(Arrows)], Wish.Choose),
        < 8 => Press(Input.Keyboard[Any(Confirming)], Wish.Confirm),
        8 => Press(Input.Keyboard[Any(Leaving)], Wish.Leave),
        _ => Press(Input.Keyboard[Any(Naming)], Wish.Choose),
    };

    private Press PressButton() => _whim.Next(10) switch
    {
        < 5 => Push(Any(_gamepad.Cross, _gamepad.LeftStick), Any(Ways)),
        < 9 => Press(_gamepad.South, Wish.Confirm),
        _ => Press(Any(_gamepad.East, _gamepad.West, _gamepad.North, _gamepad.LeftShoulder, _gamepad.RightShoulder, _gamepad.Start), Wish.Leave),
    };

    /// <summary>Points at some widget or anywhere, or clicks where the pointer is.</summary>
    private Press UseMouse()
    {
        if (_whim.Next(2) == 0)
            return Press(Input.Mouse.Primary, Wish.Choose);

        var widgets = Scenes.FindAll<Selectable>();
        var place = widgets.Count > 0 && _whim.Next(5) > 0
            ? Center(Any([.. widgets]))
            : new Vector2(_whim.Next(Screen.Width), _whim.Next(Screen.Height));
        return new($"pointer to {place.X:0}, {place.Y:0}", Wish.Choose, [InputEvent.Move(Input.Mouse.Position, place)], [], 0);

        static Vector2 Center(Selectable widget) => widget.Rect.ToWorld(widget.Rect.Area.Center);
    }

    /// <summary>A key that writes also types its letter.</summary>
    private Press Press(InputControl control, Wish wish)
    {
        InputEvent[] down = control.Key is >= Key.Digit0 and <= Key.Z or Key.Space
            ? [InputEvent.Press(control), InputEvent.Type(char.ToLowerInvariant((char)control.Key))]
            : [InputEvent.Press(control)];
        return new(control.Name, wish, down, [InputEvent.Release(control)], HowLong());
    }

    private Press Push(InputControl stick, Vector2 way) =>
        new($"{stick.Name} {way.X}, {way.Y}", Wish.Choose, [InputEvent.Move(stick, way)], [InputEvent.Move(stick, Vector2.Zero)], HowLong());

    /// <summary>Now and then a control is held until it repeats.</summary>
    private double HowLong() => _whim.Next(12) == 0 ? 0.7 : 0.06;

    private T Any<T>(params T[] choices) => choices[_whim.Next(choices.Length)];
}
