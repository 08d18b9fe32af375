namespace Engine2D;

/// <summary>
/// Keeps every character that was ever shown as a picture, in as many sizes as were needed. A character is stored as small as
/// whole dots allow and drawn at a whole multiple, so it is always sharp.
/// </summary>
internal static class GlyphAtlas
{
    private const int PageSize = 512;

    private static readonly Dictionary<Key, GlyphPicture> Known = [];
    private static Texture? _page;
    private static Point _free;
    private static int _rowHeight;

    private readonly record struct Key(Glyph Glyph, int Dot, int Weight, FontStyle Style);

    /// <param name="glyph">The character.</param>
    /// <param name="dot">The pixels of one dot.</param>
    /// <param name="weight">The pixels by which strokes are wider than a dot.</param>
    /// <param name="style">Bold and italic change the dots.</param>
    public static GlyphPicture Find(Glyph glyph, int dot, int weight, FontStyle style)
    {
        var scale = weight == 0 ? dot : GreatestCommonDivisor(dot, weight);
        var key = new Key(glyph, dot / scale, weight / scale, style & (FontStyle.Bold | FontStyle.Italic));
        if (!Known.TryGetValue(key, out var picture))
            Known[key] = picture = Draw(key);
        return picture with { Scale = scale };
    }

    private static int GreatestCommonDivisor(int a, int b) => b == 0 ? a : GreatestCommonDivisor(b, a % b);

    private static GlyphPicture Draw(Key key)
    {
        var rows = (uint[])key.Glyph.Rows.Clone();
        for (var i = 0; i < rows.Length; i++)
        {
            if (key.Style.HasFlag(FontStyle.Bold))
                rows[i] = Glyph.Embolden(rows[i]);
            if (key.Style.HasFlag(FontStyle.Italic))
                rows[i] = Glyph.Lean(rows[i], i);
        }

        var columns = 32 - System.Numerics.BitOperations.LeadingZeroCount(rows.Aggregate((all, row) => all | row));
        var area = Take(columns * key.Dot + key.Weight, rows.Length * key.Dot);
        var page = _page!;
        for (var row = 0; row < rows.Length; row++)
            for (var column = 0; column < columns; column++)
                if ((rows[row] >> column & 1) != 0)
                    Fill(page, new Rectangle(area.X + column * key.Dot, area.Y + row * key.Dot, key.Dot + key.Weight, key.Dot));

        page.Changed(area);
        return new GlyphPicture(page, area, 1);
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

    private static void Fill(Texture page, Rectangle area)
    {
        for (var y = area.Top; y < area.Bottom; y++)
            page.Pixels.AsSpan(y * page.Width + area.Left, area.Width).Fill(Color.White);
    }
}

/// <summary>Where the picture of a character lies, and how many screen pixels each of its own becomes.</summary>
internal readonly record struct GlyphPicture(Texture Texture, Rectangle Source, int Scale);
