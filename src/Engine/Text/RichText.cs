namespace Engine2D;

/// <summary>Helpers for code that composes texts with tags.</summary>
public static class RichText
{
    /// <summary>The code of a character that is a sprite.</summary>
    public const int Sprite = 0xFFFC;

    /// <summary>Added to the codes of angle brackets that must be shown literally instead of parsed.</summary>
    private const int Plain = 0xE000;

    /// <summary>Makes a text, such as a player's name, appear as it is, whatever it contains.</summary>
    public static string Literal(string text) => text.Replace('<', (char)(Plain + '<')).Replace('>', (char)(Plain + '>'));

    /// <summary>The character to display for a code, undoing <see cref="Literal"/>.</summary>
    internal static int Shown(int code) => code is Plain + '<' or Plain + '>' ? code - Plain : code;
}
