using Tools;

namespace InputSystemTools;

public sealed class InputOptions : LazySingleton<InputOptions>
{
    public readonly BoolOption DisplayKeyboardHints = new("displayKeyboardHints", false);
    public readonly BoolOption AlwaysUseVirtualKeyboard = new("alwaysUseVirtualKeyboard", false);

    /// <summary>One of <see cref="CursorLock"/>.</summary>
    public readonly IntOption CursorLockedStatus = new("cursorLockStatus", (int)CursorLock.None);

    /// <summary>Whether the cursor can leave the window.</summary>
    public enum CursorLock
    {
        None = 0,
        Confined = 1,
    }

    /// <summary>Converts a stored option value; an unknown value gives <see cref="CursorLock.None"/>.</summary>
    public static CursorLock ToCursorLockMode(int mode) => mode == (int)CursorLock.Confined ? CursorLock.Confined : CursorLock.None;
}
