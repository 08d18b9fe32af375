namespace Engine2D;

/// <summary>
/// Caches the rendered image of every character shown, in each size needed. An outline is stored at its size on the screen. Dots
/// are stored as small as whole pixels allow and drawn at a whole multiple.
/// </summary>
internal static class GlyphAtlas
{
    private const int PageSize = 512;

    /// <summary>How far a shade without depth darkens the character itself.</summary>
    private const float ShadeInInk = 0.35f;

    private static readonly Dictionary<(Glyph, GlyphLook), GlyphPicture> Known = new(capacity: 1024);
    private static Texture? _page;
    private static Point _free;
    private static int _rowHeight;

    public static GlyphPicture Find(Glyph glyph, GlyphLook look)
    {
        var (dot, depth) = ((int)look.Dot, look.Shade == null ? 0 : look.Depth);
        var scale = dot < look.Dot || glyph.Outline != null ? 1 : GreatestCommonDivisor(GreatestCommonDivisor(dot, look.Weight), depth);
        look = look with { Dot = look.Dot / scale, Weight = look.Weight / scale, Depth = depth / scale };
        if (!Known.TryGetValue((glyph, look), out var picture))
            Known[(glyph, look)] = picture = Draw(glyph, look);
        return picture with { Scale = scale };
    }

    private static int GreatestCommonDivisor(int a, int b) => b == 0 ? a : GreatestCommonDivisor(b, a % b);

    private static GlyphPicture Draw(Glyph glyph, GlyphLook look)
    {
        var ink = glyph.Outline is var (font, index) ? font.DrawOutline(index, look.Dot) : DotRows.Draw(glyph.Rows, look);
        var (texture, area) = Take(ink.Area.Width + look.Depth, ink.Area.Height + look.Depth);
        var plain = Color.Lerp(Color.White, look.Shade ?? Color.White, ShadeInInk);
        for (var y = 0; y < area.Height; y++)
        {
            var row = texture.Pixels.AsSpan((area.Y + y) * texture.Width + area.X, area.Width);
            var (last, color) = (-1, default(Color));
            for (var x = 0; x < row.Length; x++)
            {
                // Most pixels are like their left neighbour.
                var (own, shade) = (ink[x, y], look.Depth > 0 ? ink[x - look.Depth, y - look.Depth] : 0);
                if (last != (own << 8 | shade))
                    (last, color) = (own << 8 | shade, look.Depth > 0 ? OverShade(own, shade, look.Shade!.Value) : plain with { A = (byte)own });
                row[x] = color;
            }
        }

        texture.Changed(area);
        return new GlyphPicture(texture, area, ink.Area.Location, 1);
    }

    private static Color OverShade(int ink, int shadeInk, Color shade)
    {
        var alpha = ink + shadeInk * (255 - ink) / 255;
        return alpha == 0 ? default : Color.Lerp(shade, Color.White, (float)ink / alpha) with { A = (byte)alpha };
    }

    /// <summary>Allocates a free region of the page, with a transparent pixel around it.</summary>
    private static (Texture Texture, Rectangle Area) Take(int width, int height)
    {
        if (Math.Max(width, height) > PageSize / 2)
            return (new Texture(width + 2, height + 2), new Rectangle(1, 1, width, height));

        if (_free.X + width + 1 > PageSize)
            (_free, _rowHeight) = (new Point(1, _free.Y + _rowHeight + 1), 0);
        if (_page == null || _free.Y + height + 1 > PageSize)
            (_page, _free, _rowHeight) = (new Texture(PageSize, PageSize), new Point(1, 1), 0);

        var area = new Rectangle(_free.X, _free.Y, width, height);
        _free.X += width + 1;
        _rowHeight = Math.Max(_rowHeight, height);
        return (_page, area);
    }
}

/// <summary>A character's region in the atlas, its offset in the character's cell, and the number of screen pixels per atlas pixel.</summary>
internal readonly record struct GlyphPicture(Texture Texture, Rectangle Source, Point Offset, int Scale);

/// <summary>How a character is drawn, in pixels.</summary>
/// <param name="Dot">The side of one dot.</param>
/// <param name="Depth">How far to the lower right the shade lies.</param>
/// <param name="Shade">The shade's colour, as a multiplier of the character's colour; null for no shade.</param>
/// <param name="Weight">How much wider than a dot strokes are.</param>
/// <param name="IsBold">Adds dots to the strokes.</param>
/// <param name="IsItalic">Leans the dots to the right.</param>
internal readonly record struct GlyphLook(float Dot, int Depth, Color? Shade, int Weight = 0, bool IsBold = false, bool IsItalic = false);
