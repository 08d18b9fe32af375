namespace Engine2D;

/// <summary>Where a character stands, in pixels from the upper left.</summary>
internal struct Place
{
    public int Left;
    public int Top;
    public int Width;
    public int Height;

    /// <summary>The pixels of one of its dots; 0 for what has no size.</summary>
    public float Dot;

    /// <summary>Stands above characters that came before it, as the readings of kanji do.</summary>
    public bool IsReading;

    /// <summary>Shares its reading with the character before, so no line ends between them.</summary>
    public bool IsBound;

    public readonly int Right => Left + Width;
}

/// <summary>The characters of one line. On the endless line of their paragraph they begin at the origin.</summary>
internal record struct LineOfText(int First, int Last, int Origin)
{
    public bool EndsParagraph { get; init; }

    public bool StartsPage { get; set; }

    /// <summary>The lower end of its characters, from the top of its page.</summary>
    public int Bottom { get; set; }
}
