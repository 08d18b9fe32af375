namespace Engine2D;

/// <summary>What the tags around a character ask for.</summary>
internal record struct CharacterStyle()
{
    public FontStyle Font { get; set; }

    /// <summary>None takes the colour of the whole text.</summary>
    public Color? Color { get; set; }

    public Color? UnderlineColor { get; set; }

    /// <summary>The size as a part of that of the whole text.</summary>
    public float Size { get; set; } = 1;

    /// <summary>How far above its line it stands, in sizes of the whole text.</summary>
    public float Raise { get; set; }

    public TextAlignment Alignment { get; set; }

    /// <summary>Characters of one group are never parted by the end of a line; 0 is no group.</summary>
    public int Group { get; set; }

    /// <summary>The number of its link, or -1.</summary>
    public int Link { get; set; } = -1;
}

/// <summary>A character as it was read, before it has a place.</summary>
internal readonly record struct TextPiece(int Code, int SourceIndex, CharacterStyle Style, byte Alpha, float Space, bool StartsPage, Sprite? Sprite);
