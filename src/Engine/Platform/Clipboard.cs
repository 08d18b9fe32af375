namespace Engine2D;

/// <summary>The text that the player copied last, in the game or elsewhere.</summary>
public static class Clipboard
{
    private static string _text = "";

    static Clipboard() => Engine.OnReset(() => (_text, System) = ("", null));

    /// <summary>The system clipboard, supplied by the window. If null, copied text is only kept inside the game.</summary>
    internal static (Func<string> Read, Action<string> Write)? System { get; set; }

    public static string Text
    {
        get => System is { } system ? system.Read() : _text;
        set
        {
            _text = value;
            System?.Write(value);
        }
    }
}
