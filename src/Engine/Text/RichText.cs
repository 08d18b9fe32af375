namespace Engine2D;

/// <summary>What code that composes texts needs to know about their tags.</summary>
public static class RichText
{
    /// <summary>The code of a character that is a sprite.</summary>
    public const int Sprite = 0xFFFC;

    /// <summary>Added to the codes of tag brackets that are meant to be read.</summary>
    private const int Plain = 0xE000;

    /// <summary>Makes a text, such as a player's name, appear as it is, whatever it contains.</summary>
    public static string Literal(string text) => text.Replace('<', (char)(Plain + '<')).Replace('>', (char)(Plain + '>'));

    /// <summary>The character that is shown for one of a text.</summary>
    internal static int Shown(int code) => code is Plain + '<' or Plain + '>' ? code - Plain : code;
}
