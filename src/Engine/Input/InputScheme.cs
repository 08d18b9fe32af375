namespace Engine2D;

/// <summary>The names of the control schemes that bindings belong to.</summary>
public static class InputScheme
{
    public const string KeyboardAndMouse = "Keyboard&Mouse";
    public const string Gamepad = "Gamepad";
    public const string Touch = "Touch";
}
