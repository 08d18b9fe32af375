namespace Engine2D;

/// <summary>A character as the dots of a grid of 16 rows, the last of which hangs below the base line.</summary>
internal sealed class Glyph
{
    public const int Grid = 16;

    /// <summary>Each row from the top; the lowest bit is its left dot.</summary>
    public uint[] Rows { get; init; } = new uint[Grid];

    /// <summary>Dots from the left edge of this character to that of the next.</summary>
    public int Advance { get; init; }

    public bool IsBlank { get; init; }

    /// <summary>Twice as strong where a stroke has room on its right, so that dense kanji stay open.</summary>
    public static uint Embolden(uint row) => row | row << 1 & ~(row >> 1);

    /// <summary>Leans to the right by whole dots, and starts one dot further left for it.</summary>
    public static uint Lean(uint row, int index) => row << (Grid - 1 - index) / 4;
}
