using System.Numerics;

namespace Engine2D;

/// <summary>Works on the <see cref="Glyph.Rows"/> of dotted characters.</summary>
internal static class DotRows
{
    public static int Width(ReadOnlySpan<uint> rows)
    {
        var all = 0u;
        foreach (var row in rows)
            all |= row;
        return 32 - BitOperations.LeadingZeroCount(all);
    }

    /// <summary>Puts a short bar across both ends of the stem of a capital I, which otherwise looks like a small l.</summary>
    public static uint[] WithSerifs(uint[] rows)
    {
        var foot = Array.FindLastIndex(rows, static row => row != 0);
        if (rows[foot] == 1)
            rows = [.. rows.Select(static row => row << 1)];

        var (stem, head) = (rows[foot], foot);
        while (head > 0 && rows[head - 1] == stem)
            head--;
        rows[head] = rows[foot] = stem | stem << 1 | stem >> 1;
        return rows;
    }

    /// <summary>Puts the bar of a long vowel above a letter, in place of the dot of an i.</summary>
    public static uint[] WithMacron(uint[] rows, bool hasDot)
    {
        var top = Array.FindIndex(rows, static row => row != 0);
        for (; hasDot && rows[top] != 0; top++)
            rows[top] = 0;
        if (Width(rows) == 1)
            rows = [.. rows.Select(static row => row << 1)];

        top = Array.FindIndex(rows, static row => row != 0);
        rows[Math.Max(0, top - 2)] = (1u << Math.Max(3, Width(rows))) - 1;
        return rows;
    }

    /// <summary>Hangs a cedilla below a c. The font's own ç stands above its cedilla, so it looks like a capital.</summary>
    public static uint[] WithCedilla(uint[] rows)
    {
        var (foot, middle) = (Array.FindLastIndex(rows, static row => row != 0), Width(rows) / 2);
        rows[Math.Min(foot + 1, rows.Length - 1)] |= 1u << middle;
        rows[Math.Min(foot + 2, rows.Length - 1)] |= 3u << (middle - 2);
        return rows;
    }

    /// <summary>Rasterises the dots at a size. A dot that ends inside a pixel covers it partly.</summary>
    public static GlyphInk Draw(uint[] plain, GlyphLook look)
    {
        // Bold doubles a stroke where it has room on its right; italic leans to the right by whole dots.
        Span<uint> rows = stackalloc uint[plain.Length];
        for (var i = 0; i < rows.Length; i++)
            rows[i] = (look.IsBold ? plain[i] | plain[i] << 1 & ~(plain[i] >> 1) : plain[i]) << (look.IsItalic ? (Glyph.Grid - 1 - i) / 4 : 0);

        // Dots of a pixel and a half stay sharp: they take two pixels and overlap, so all strokes are equally thick.
        var isSharp = Typesetter.IsSharp(look.Dot);
        var side = isSharp ? MathF.Ceiling(look.Dot) : look.Dot;
        var weight = isSharp ? look.Weight : Math.Min(look.Weight, look.Dot / 2);
        var ink = new GlyphInk(new Rectangle(0, 0, (int)MathF.Ceiling(Start(Width(rows) - 1) + side + weight), (int)MathF.Ceiling(Start(Glyph.Grid - 1) + side)));
        for (var row = 0; row < rows.Length; row++)
            for (var column = 0; column < 32; column++)
                if ((rows[row] >> column & 1) != 0)
                    ink.Cover(Start(column), Start(row), (rows[row] >> column & 2) == 0 ? side + weight : side, side);

        return ink;

        float Start(int dot) => isSharp ? (int)(dot * look.Dot) : dot * look.Dot;
    }
}
