namespace InputSystemTools;

public static class ControlSchemes
{
    public static readonly string Gamepad = InputScheme.Gamepad;
}

/// <summary>The names of the binding groups, one per control scheme.</summary>
public static class BindingGroups
{
    public const string Touch = InputScheme.Touch;
    public const string Gamepad = InputScheme.Gamepad;
    public const string Keyboard = InputScheme.KeyboardAndMouse;
}

/// <summary>Device layout names, and checks on them.</summary>
public static class DeviceNames
{
    public const string Mouse = "Mouse";
    public const string Pen = "Pen";
    public const string Touchscreen = "Touchscreen";
    public const string Keyboard = "Keyboard";
    public const string Gamepad = "Gamepad";
    public const string Joystick = "Joystick";

    private static readonly string[] GamepadWords = ["gamepad", "xbox", "gampad", "dual", "switch"];

    public static bool IsTouchOrMouse(string name) => name is Mouse or Pen or Touchscreen;

    /// <summary>True also for the names of particular gamepads, such as "XboxGamepad".</summary>
    public static bool IsGamepad(string layoutName) =>
        layoutName is not (Keyboard or Joystick) && !IsTouchOrMouse(layoutName)
        && GamepadWords.Any(word => layoutName.Contains(word, StringComparison.OrdinalIgnoreCase));
}
