/*
 * Represents text styles as combinable bits, tested by masking.
 */
namespace Engine2D;

[Flags]
public enum FontStyle
{
    Normal = 0,
    Bold = 1,
    Italic = 2,
    Underline = 4,
    Strikethrough = 8,
}

internal static class FontStyles
{
    /// <summary>
    /// One shared bit suffices; Normal always gives false.
    /// </summary>
    public static bool Has(this FontStyle styles, FontStyle style) => (styles & style) != 0;
}
