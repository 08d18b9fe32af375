/*
 * Wraps texts in markup tags, strips such tags with regular expressions and expands styles into
 * their definitions. Each method returns a new string and keeps no state, so calls can be chained,
 * and the last call gives the outermost tag. Removal goes through Unwrap, which keeps the enclosed
 * text, and tags with fractional numbers go through Invariant.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace TextTools;

/// <summary>Adds and removes markup tags.</summary>
public static class StringExtensions
{
    public static string Bold(this string text) => $"<b>{text}</b>";

    public static string Italic(this string text) => $"<i>{text}</i>";

    public static string Strikethrough(this string text) => $"<s>{text}</s>";

    public static string Underline(this string text) => $"<u>{text}</u>";

    public static string Underline(this string text, Color color) => $"<u=#{color.ToHex()}>{text}</u>";

    public static string UnderlineWithColor(this string text, Color color) => $"<u color=#{color.ToHex()}>{text}</u>";

    /// <summary>Allows a line break after the text, but not inside it.</summary>
    public static string NonBreaking(this string text) => $"<nobr>{text}</nobr><size=0%> </size>";

    /// <summary>The size relative to the label's: 0.8 is 80 %.</summary>
    public static string Size(this string text, float prc) => $"<size={(int)(prc * 100)}%>{text}</size>";

    public static string VOffset(this string text, float em) => Invariant($"<voffset={em}em>{text}</voffset>");

    /// <summary>
    /// The tag has no closing form, so the gap is placed by putting it before or after the text.
    /// </summary>
    public static string Space(this string text, float em, bool before) =>
        before ? Invariant($"<space={em}em>{text}") : Invariant($"{text}<space={em}em>");

    /// <summary>Applies until the next alpha tag, because there is no closing tag.</summary>
    public static string Alpha(this string text, float prc) => $"<alpha=#{ConvertAlphaToHexidecimal(prc)}>{text}";

    /// <summary>
    /// The fraction is cut off, not rounded: 0.5 gives 127.5, then 127, which is 7F. The input
    /// should lie between 0 and 1.
    /// </summary>
    public static string ConvertAlphaToHexidecimal(float alpha) => ((byte)(int)(alpha * 255)).ToString("X2", CultureInfo.InvariantCulture);

    public static string Color(this string text, Color color) => $"<color=#{color.ToHex()}>{text}</color>";

    public static string Link(this string text, string linkId) => $"<link={linkId}>{text}</link>";

    /// <summary>
    /// The new id comes from a function, so a dollar sign in it is not read as a group reference.
    /// </summary>
    public static string ReplaceLinkId(this string text, string newId) => Regex.Replace(text, "<link=(.+?)>", _ => $"<link={newId}>");

    public static string RemoveAllLinks(this string text) => Unwrap(text, "<link=.*?>(.*?)</link>");

    public static string WithStyle(this string text, string style) => $"<style={style}>{text}</style>";

    /// <summary>
    /// The name of the enum member must equal the name of the style.
    /// </summary>
    public static string WithStyle(this string text, Enum style) => text.WithStyle(style.ToString());

    public static string RemoveStyle(this string text, string style) => Unwrap(text, $"<style={style}>(.*?)</style>");

    public static string RemoveStyle(this string text, Enum style) => text.RemoveStyle(style.ToString());

    public static string RemoveAllStyles(this string text) => Unwrap(text, "<style=.*?>(.*?)</style>");

    public static string RemoveAllColors(this string text) => Unwrap(text, "<color=.*?>(.*?)</color>");

    /// <summary>Expands style tags into the tags they stand for, so that code that parses tags sees the same ones as the label.</summary>
    public static string ReplaceStyles(this string text, StyleSheet? styleSheet = null)
    {
        // Without any style sheet, the style tags are removed and nothing takes their place.
        styleSheet ??= StyleSheet.Default;
        var open = new Stack<StyleDefinition?>();
        return Regex.Replace(text, "<style=([^<>]*)>|</style>", tag =>
        {
            // A closing tag belongs to the style opened last. It becomes empty if no style is open
            // or that style is unknown.
            if (!tag.Groups[1].Success)
                return open.TryPop(out var closed) && closed != null ? closed.Closing : "";

            // An unknown style is pushed as null to keep the pairs aligned. If A is unknown and
            // encloses B, the first closing tag still gives B's closing text and the second gives
            // nothing.
            open.Push(styleSheet?.Find(tag.Groups[1].Value.Trim('"')));
            return open.Peek()?.Opening ?? "";
        });
    }

    public static string AppendSprite(this string text, string sprite) => text.AppendSprite(sprite, new Color(255, 255, 255));

    public static string AppendSprite(this string text, string sprite, Color color) => text + SpriteUtils.GetSprite(sprite, color);

    public static string PrependSprite(this string text, string sprite, Color color) => SpriteUtils.GetSprite(sprite, color) + text;

    /// <summary>
    /// The tag takes the enum name in lower case, so Center becomes center.
    /// </summary>
    public static string SetAlignment(this string text, TextAlignment alignment) =>
        $"<align=\"{alignment.ToString().ToLowerInvariant()}\">{text}</align>";

    public static string Center(this string text) => text.SetAlignment(TextAlignment.Center);

    public static string Left(this string text) => text.SetAlignment(TextAlignment.Left);

    public static string Right(this string text) => text.SetAlignment(TextAlignment.Right);

    public static string Justified(this string text) => text.SetAlignment(TextAlignment.Justified);

    /// <summary>
    /// Looks only at the start, so text may follow the sprite, but anything before it gives false.
    /// </summary>
    public static bool IsEmoji(this string text) => text.StartsWith("<sprite", StringComparison.Ordinal);

    /// <summary>True when no link was hit.</summary>
    public static bool IsEmpty(this TextLink? link) => link == null;

    /// <summary>The colour as RRGGBB, for use in tags.</summary>
    internal static string ToHex(this Color color) => $"{color.R:X2}{color.G:X2}{color.B:X2}";

    /// <summary>
    /// The pattern must capture the enclosed text as its first group, since that group replaces the
    /// whole match.
    /// </summary>
    private static string Unwrap(string text, string pattern) => Regex.Replace(text, pattern, "$1");

    /// <summary>
    /// Taking a FormattableString delays the formatting until here, so 0.5 is written with a point
    /// even where the player's culture uses a comma.
    /// </summary>
    private static string Invariant(FormattableString text) => text.ToString(CultureInfo.InvariantCulture);
}
