namespace InputSystemTools;

/// <summary>The kinds of devices that a player may have at hand.</summary>
public enum NativeControllers
{
    Keyboard = 0,
    Gamepad = 1,
    Touch = 2,
    Mouse = 3,
}
