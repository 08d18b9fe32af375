using TextTools;

/// <summary>Appends icons that show what a click on a text does.</summary>
public static class KorvelTMPExtensions
{
    public static string WithSpeaker(this string text) => text.WithSpeaker(new Color(0, 0, 0));

    public static string WithSpeaker(this string text, Color color) => text.AppendSprite("Speaker", color);

    public static string WithCalligraphy(this string text, Color color) => text.AppendSprite("Calligraphy", color);
}
