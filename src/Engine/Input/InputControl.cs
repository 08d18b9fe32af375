namespace Engine2D;

/// <summary>One input of a device: a key, a button, a stick, the pointer position.</summary>
public sealed class InputControl
{
    /// <summary>How far a stick or trigger goes before it counts as pressed, and how far back before it counts as released.</summary>
    private const float PressPoint = 0.5f, ReleasePoint = 0.4f;

    private long _changedIn = -1;

    /// <summary>The right, left, up and down halves of a stick.</summary>
    private readonly InputControl[] _directions;

    internal InputControl(InputDevice device, string name, ControlKind kind, InputControl? parent = null)
    {
        (Device, Name, Kind, Parent) = (device, name, kind, parent);
        _directions = kind == ControlKind.Stick
            ? [Direction("right"), Direction("left"), Direction("up"), Direction("down")]
            : [];

        InputControl Direction(string direction) => new(device, $"{name}/{direction}", ControlKind.Button, this);
    }

    public InputDevice Device { get; }

    /// <summary>The name inside the device, such as "space" or "dpad/up".</summary>
    public string Name { get; }

    /// <summary>The name with its kind of device, as bindings write it: "Gamepad/dpad/up".</summary>
    public string Path => $"{Device.Kind}/{Name}";

    /// <summary>The control's name as shown to the player.</summary>
    public string DisplayName => ControlPath.DisplayName(Path, Device);

    /// <summary>The keyboard key, or <see cref="Key.None"/> for other controls.</summary>
    public Key Key { get; internal init; }

    /// <summary>The stick that this direction belongs to.</summary>
    public InputControl? Parent { get; }

    public IReadOnlyList<InputControl> Directions => _directions;

    /// <summary>Sticks range from -1 to 1 on each axis, with y up; buttons have 0 to 1 in x; positions are in pixels.</summary>
    public Vector2 Value { get; private set; }

    public bool IsPressed { get; private set; }

    /// <summary>True in the frame in which the control goes down, until something uses up that press. Never for a key that types text.</summary>
    public bool PressedThisFrame => IsPressed && ChangedThisFrame && !IsUsedUp && !IsText;

    /// <summary>True if the current press has had its effect; it then means nothing to anybody else.</summary>
    public bool IsUsedUp { get; private set; }

    /// <summary>True while a key is held that was pressed to write or edit a text. It is no command, so no action reacts to it.</summary>
    public bool IsText { get; private set; }

    public bool ReleasedThisFrame => !IsPressed && ChangedThisFrame;

    internal ControlKind Kind { get; }

    internal bool ChangedThisFrame => _changedIn == Time.Frame;

    /// <summary>Call this after acting on a press, so that the same press does nothing on what has just appeared.</summary>
    public void UseUp() => IsUsedUp |= IsPressed;

    /// <summary>True when the new value presses or releases the control or one of its directions.</summary>
    internal bool WouldChange(Vector2 value)
    {
        if (IsPressed != Presses(value))
            return true;

        for (var i = 0; i < _directions.Length; i++)
            if (_directions[i].WouldChange(Half(value, i)))
                return true;

        return false;
    }

    internal void Set(Vector2 value)
    {
        if (IsPressed != Presses(value))
        {
            (IsPressed, IsUsedUp) = (!IsPressed, false);
            IsText = IsPressed && Focus.TakesAsText(Key);
            _changedIn = Time.Frame;
        }

        Value = value;
        for (var i = 0; i < _directions.Length; i++)
            _directions[i].Set(Half(value, i));
    }

    public override string ToString() => Path;

    private bool Presses(Vector2 value)
    {
        var point = IsPressed ? ReleasePoint : PressPoint;
        return Kind != ControlKind.Place && value.LengthSquared() >= point * point;
    }

    private static Vector2 Half(Vector2 value, int direction) =>
        new(Math.Max(0, direction switch { 0 => value.X, 1 => -value.X, 2 => value.Y, _ => -value.Y }), 0);
}

internal enum ControlKind
{
    Button,
    Stick,
    Place,
}
