namespace Engine2D;

/// <summary>The style that the enclosing tags give a character.</summary>
internal record struct CharacterStyle()
{
    public FontStyle Font { get; set; }

    /// <summary>Null uses the colour of the whole text.</summary>
    public Color? Color { get; set; }

    public Color? UnderlineColor { get; set; }

    /// <summary>The size relative to that of the whole text.</summary>
    public float Size { get; set; } = 1;

    /// <summary>The vertical offset above its line, in multiples of the text size.</summary>
    public float Raise { get; set; }

    public TextAlignment Alignment { get; set; }

    /// <summary>No line break falls between characters of the same group; 0 means no group.</summary>
    public int Group { get; set; }

    /// <summary>The number of its link, or -1.</summary>
    public int Link { get; set; } = -1;
}

/// <summary>A parsed character, before layout.</summary>
internal readonly record struct TextPiece(int Code, int SourceIndex, CharacterStyle Style, byte Alpha, float Space, bool StartsPage, Sprite? Sprite);
