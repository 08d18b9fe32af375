/*
 * Gives each key a number below 256, because a key code from the window is cast straight to a
 * member and Keyboard uses it as an index into its table.
 */
namespace Engine2D;

/// <summary>The keys of a keyboard, by what is printed on them. The numbers are those that the window reports.</summary>
public enum Key
{
    /// <summary>
    /// Gets no control on the keyboard; Rebinding refuses a control with this value when it needs
    /// four keys.
    /// </summary>
    None = 0,

    Backspace = 8, Tab = 9, Enter = 13, Pause = 19, CapsLock = 20, Escape = 27, Space = 32,
    PageUp = 33, PageDown = 34, End = 35, Home = 36, Left = 37, Up = 38, Right = 39, Down = 40,
    PrintScreen = 44, Insert = 45, Delete = 46,

    /// <summary>
    /// Members without a number count up, so Digit9 is 57; WindowDigits adds 0 to 9 to Digit0 and
    /// relies on this unbroken run.
    /// </summary>
    Digit0 = 48, Digit1, Digit2, Digit3, Digit4, Digit5, Digit6, Digit7, Digit8, Digit9,

    A = 65, B, C, D, E, F, G, H, I, J, K, L, M, N, O, P, Q, R, S, T, U, V, W, X, Y, Z,

    LeftSystem = 91, RightSystem = 92, ContextMenu = 93,

    Numpad0 = 96, Numpad1, Numpad2, Numpad3, Numpad4, Numpad5, Numpad6, Numpad7, Numpad8, Numpad9,
    NumpadMultiply = 106, NumpadPlus = 107, NumpadMinus = 109, NumpadPeriod = 110, NumpadDivide = 111,

    F1 = 112, F2, F3, F4, F5, F6, F7, F8, F9, F10, F11, F12,

    NumLock = 144, ScrollLock = 145,
    LeftShift = 160, RightShift = 161, LeftControl = 162, RightControl = 163, LeftAlt = 164, RightAlt = 165,

    Semicolon = 186, Equal = 187, Comma = 188, Minus = 189, Period = 190, Slash = 191, Backquote = 192,
    LeftBracket = 219, Backslash = 220, RightBracket = 221, Quote = 222,
}
