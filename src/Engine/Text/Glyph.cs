namespace Engine2D;

/// <summary>A character in a cell 16 dots high, whose last row hangs below the base line. It is made of dots or has a smooth outline.</summary>
internal sealed class Glyph
{
    public const int Grid = 16;

    /// <summary>Each row of dots from the top; the lowest bit is its left dot.</summary>
    public uint[] Rows { get; init; } = new uint[Grid];

    /// <summary>The font and the character's index in it, for a character that is drawn smooth instead of in dots.</summary>
    public (FontFile Font, int Index)? Outline { get; init; }

    /// <summary>Dots from the left edge of this character to that of the next.</summary>
    public int Advance { get; init; }

    public bool IsBlank { get; init; }
}
