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
    public static bool Has(this FontStyle styles, FontStyle style) => (styles & style) != 0;
}

public enum TextAlignment
{
    Left,
    Center,
    Right,

    /// <summary>Lines that go on in the next one fill the whole width.</summary>
    Justified,

    /// <summary>Every line fills the whole width.</summary>
    Flush,
}

public enum VerticalAlignment
{
    Top,
    Middle,
    Bottom,
}

/// <summary>What decides, beside the text itself, where its characters come to stand.</summary>
public readonly record struct TextSettings
{
    public TextSettings() { }

    /// <summary>The rectangle to fill; a width of 0 never ends a line.</summary>
    public Area Area { get; init; }

    /// <summary>Screen pixels in one unit of the area.</summary>
    public float PixelsPerUnit { get; init; } = 1;

    /// <summary>The height of a character in units of the area.</summary>
    public float Size { get; init; } = 32;

    /// <summary>The smallest size that may be taken to make the text fit; none keeps the size.</summary>
    public float? SmallestSize { get; init; }

    /// <summary>
    /// By how much the player's choice has multiplied the size. Sizes snap to whole dots before this factor and not after it,
    /// so that it holds exactly.
    /// </summary>
    public float SizeFactor { get; init; } = 1;

    public FontStyle Style { get; init; }
    public TextAlignment Alignment { get; init; }
    public VerticalAlignment VerticalAlignment { get; init; }

    /// <summary>Ends lines at the right edge.</summary>
    public bool Wraps { get; init; } = true;

    /// <summary>Goes on with a new page at the lower edge, and at page tags.</summary>
    public bool IsPaged { get; init; }

    /// <summary>Where style tags are looked up; none is the game's own sheet.</summary>
    public StyleSheet? StyleSheet { get; init; }
}
