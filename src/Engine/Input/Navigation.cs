namespace Engine2D;

/// <summary>The keyboard and gamepad actions for interface navigation: move, submit and cancel.</summary>
public static class Navigation
{
    /// <summary>Seconds until a held direction steps again, and between all later steps.</summary>
    private const double FirstRepeat = 0.5, NextRepeat = 0.1;

    private static double _nextStep;

    public static InputAction Move { get; private set; } = null!;

    public static InputAction Submit { get; private set; } = null!;

    public static InputAction Cancel { get; private set; } = null!;

    /// <summary>The navigation direction in this frame: a unit step left, right, up or down, or zero. Repeats while held.</summary>
    public static Point Step { get; private set; }

    internal static void Update()
    {
        var direction = Math.Abs(Move.Value.X) > Math.Abs(Move.Value.Y)
            ? new Point(Math.Sign(Move.Value.X), 0)
            : new Point(0, Math.Sign(Move.Value.Y));
        Step = Point.Zero;
        if (Move.Value.Length() < 0.5f || Time.Unscaled < _nextStep && !Move.PressedThisFrame)
            return;

        Step = direction;
        _nextStep = Time.Unscaled + (Move.PressedThisFrame ? FirstRepeat : NextRepeat);
    }

    /// <summary>Replaces the default controls of submit and cancel by those of other actions, whether these are enabled or not.</summary>
    internal static void Use(InputAction submit, InputAction cancel)
    {
        Submit.Disable();
        Cancel.Disable();
        (Submit, Cancel) = (new InputAction(submit), new InputAction(cancel));
        Submit.Enable();
        Cancel.Enable();
    }

    internal static void Reset()
    {
        Step = Point.Zero;
        Move = new InputAction(ActionKind.Direction)
            .Bind("Gamepad/leftStick")
            .Bind("Gamepad/dpad")
            .Bind("Keyboard/up,left,down,right")
            .Bind("Keyboard/w,a,s,d")
            .Bind("Keyboard/z,q,s,d");
        Submit = new InputAction(ActionKind.Button)
            .Bind("Gamepad/south")
            .Bind("Keyboard/enter")
            .Bind("Keyboard/space")
            .Bind("Keyboard/e");
        Cancel = new InputAction(ActionKind.Button)
            .Bind("Gamepad/east")
            .Bind("Keyboard/escape");
        Move.Enable();
        Submit.Enable();
        Cancel.Enable();
    }
}
