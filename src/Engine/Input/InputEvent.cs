namespace Engine2D;

/// <summary>One device event: a control's new value, or a typed character.</summary>
public readonly record struct InputEvent(InputControl? Control, Vector2 Value, char Character)
{
    /// <summary>A button or key that is down (1), up (0) or partly pressed.</summary>
    public static InputEvent Press(InputControl button, float value = 1) => new(button, new Vector2(value, 0), '\0');

    public static InputEvent Release(InputControl button) => Press(button, 0);

    /// <summary>A stick, a pointer or a wheel with its new value.</summary>
    public static InputEvent Move(InputControl control, Vector2 value) => new(control, value, '\0');

    public static InputEvent Type(char character) => new(null, Vector2.Zero, character);
}

/// <summary>
/// One input of a keyboard: a key that went down or repeated, or a typed character with the key that typed it. Characters from other
/// sources have no key.
/// </summary>
public readonly record struct KeyStroke(Key Key, char Character)
{
    public bool IsCharacter => Character != '\0';

    /// <summary>True if the key was pressed for text, not as a command.</summary>
    public bool IsText => Key == Key.None || Input.Keyboard[Key].IsText;
}
