namespace Engine2D;

/// <summary>
/// Keeps every character that was ever shown as a picture, in as many sizes as were needed. A character is stored as small as
/// whole dots allow and drawn at a whole multiple, so it is always sharp.
/// </summary>
internal static class GlyphAtlas
{
    private const int PageSize = 512;

    private static readonly Dictionary<(Glyph, GlyphLook), GlyphPicture> Known = [];
    private static Texture? _page;
    private static Point _free;
    private static int _rowHeight;

    public static GlyphPicture Find(Glyph glyph, GlyphLook look)
    {
        var dot = (int)look.Dot;
        var scale = dot < look.Dot ? 1 : GreatestCommonDivisor(GreatestCommonDivisor(dot, look.Weight), look.Shade == null ? 0 : look.Depth);
        look = new GlyphLook(
            look.Dot / scale,
            look.Weight / scale,
            look.IsBold,
            look.IsItalic,
            look.Shade == null ? 0 : look.Depth / scale,
            look.Shade);
        if (!Known.TryGetValue((glyph, look), out var picture))
            Known[(glyph, look)] = picture = Draw(glyph, look);
        return picture with { Scale = scale };
    }

    private static int GreatestCommonDivisor(int a, int b) => b == 0 ? a : GreatestCommonDivisor(b, a % b);

    private static GlyphPicture Draw(Glyph glyph, GlyphLook look)
    {
        var rows = (uint[])glyph.Rows.Clone();
        for (var i = 0; i < rows.Length; i++)
        {
            if (look.IsBold)
                rows[i] = Glyph.Embolden(rows[i]);
            if (look.IsItalic)
                rows[i] = Glyph.Lean(rows[i], i);
        }

        var columns = 32 - System.Numerics.BitOperations.LeadingZeroCount(rows.Aggregate((all, row) => all | row));
        var (width, height) = (Start(columns - 1, look) + Side(look) + look.Weight, Start(rows.Length - 1, look) + Side(look));
        var area = Take(width + look.Depth, height + look.Depth);
        if (look.Shade is { } shade)
            Fill(rows, look, area.Location + new Point(look.Depth), shade);
        Fill(rows, look, area.Location, Color.White);
        _page!.Changed(area);
        return new GlyphPicture(_page, area, 1);
    }

    /// <summary>A free part of the page, with a clear pixel around it.</summary>
    private static Rectangle Take(int width, int height)
    {
        if (_free.X + width + 1 > PageSize)
            (_free, _rowHeight) = (new Point(1, _free.Y + _rowHeight + 1), 0);
        if (_page == null || _free.Y + height + 1 > PageSize)
            (_page, _free, _rowHeight) = (new Texture(PageSize, PageSize), new Point(1, 1), 0);

        var area = new Rectangle(_free.X, _free.Y, width, height);
        _free.X += width + 1;
        _rowHeight = Math.Max(_rowHeight, height);
        return area;
    }

    private static void Fill(uint[] rows, GlyphLook look, Point corner, Color color)
    {
        for (var row = 0; row < rows.Length; row++)
            for (var column = 0; column < 32; column++)
                if ((rows[row] >> column & 1) != 0)
                    FillDot(corner + new Point(Start(column, look), Start(row, look)), new Point(Side(look) + look.Weight, Side(look)), color);
    }

    private static void FillDot(Point corner, Point size, Color color)
    {
        for (var row = 0; row < size.Y; row++)
            _page!.Pixels.AsSpan((corner.Y + row) * PageSize + corner.X, size.X).Fill(color);
    }

    private static int Start(int dot, GlyphLook look) => (int)(dot * look.Dot);

    /// <summary>Dots between two sizes take the larger one and touch their neighbours, so all strokes are equally strong.</summary>
    private static int Side(GlyphLook look) => (int)MathF.Ceiling(look.Dot);
}

/// <summary>Where the picture of a character lies, and how many screen pixels each of its own becomes.</summary>
internal readonly record struct GlyphPicture(Texture Texture, Rectangle Source, int Scale);

/// <summary>How a character is drawn, in pixels.</summary>
/// <param name="Dot">The side of one dot.</param>
/// <param name="Weight">How much wider than a dot strokes are.</param>
/// <param name="IsBold">Adds dots to the strokes.</param>
/// <param name="IsItalic">Leans the dots to the right.</param>
/// <param name="Depth">How far to the lower right the shade lies.</param>
/// <param name="Shade">Its colour as a part of the character's own; none has no shade.</param>
internal readonly record struct GlyphLook(float Dot, int Weight, bool IsBold, bool IsItalic, int Depth, Color? Shade);
