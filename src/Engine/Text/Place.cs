namespace Engine2D;

/// <summary>The position of a character, in pixels from the upper left.</summary>
internal struct Place
{
    public int Left;
    public int Top;
    public int Width;
    public int Height;

    /// <summary>The size of one dot in pixels; 0 for a character without size.</summary>
    public float Dot;

    /// <summary>True for furigana, which are drawn above the preceding characters.</summary>
    public bool IsReading;

    /// <summary>Shares its reading with the character before, so no line ends between them.</summary>
    public bool IsBound;

    public readonly int Right => Left + Width;
}

/// <summary>The characters of one line. The origin is where the line starts in its unwrapped paragraph.</summary>
internal record struct LineOfText(int First, int Last, int Origin)
{
    public bool EndsParagraph { get; init; }

    public bool StartsPage { get; set; }

    /// <summary>The bottom of its characters, measured from the top of its page.</summary>
    public int Bottom { get; set; }
}
