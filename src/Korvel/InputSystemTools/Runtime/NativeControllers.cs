namespace InputSystemTools;

/// <summary>The kinds of physical input device.</summary>
public enum NativeControllers
{
    Keyboard = 0,
    Gamepad = 1,
    Touch = 2,
    Mouse = 3,
}
