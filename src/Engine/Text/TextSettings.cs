namespace Engine2D;

/// <summary>The settings that determine the layout of a text.</summary>
public readonly record struct TextSettings
{
    public TextSettings() { }

    /// <summary>The rectangle to fill; a width of 0 disables wrapping.</summary>
    public Area Area { get; init; }

    /// <summary>Screen pixels in one unit of the area.</summary>
    public float PixelsPerUnit { get; init; } = 1;

    /// <summary>The height of a character in units of the area.</summary>
    public float Size { get; init; } = 32;

    /// <summary>The smallest size to which the text may shrink to fit; null disables shrinking.</summary>
    public float? SmallestSize { get; init; }

    /// <summary>
    /// The factor of the player's text size option, already included in the size. Sizes snap to whole dots before this factor and
    /// not after it, so that it holds exactly.
    /// </summary>
    public float SizeFactor { get; init; } = 1;

    public FontStyle Style { get; init; }
    public TextAlignment Alignment { get; init; }
    public VerticalAlignment VerticalAlignment { get; init; }

    /// <summary>Ends lines at the right edge.</summary>
    public bool Wraps { get; init; } = true;

    /// <summary>Goes on with a new page at the lower edge, and at page tags.</summary>
    public bool IsPaged { get; init; }

    /// <summary>Where style tags are looked up; null uses <see cref="StyleSheet.Default"/>.</summary>
    public StyleSheet? StyleSheet { get; init; }
}
