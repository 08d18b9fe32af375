using System.Numerics;
using System.Runtime.InteropServices;
using StbTrueTypeSharp;

namespace Engine2D;

/// <summary>Reads characters from a font file and brings their outlines to dots.</summary>
internal sealed unsafe class FontFile
{
    private const int LargestWidth = 32;

    private readonly StbTrueType.stbtt_fontinfo _font = new();
    private readonly float _scale;
    private readonly float _lowestDot;

    /// <param name="data">The file.</param>
    /// <param name="lowestDot">Where the row of dots above the base line begins, in thousandths of the size.</param>
    public FontFile(byte[] data, int lowestDot = 0)
    {
        // The file is read in place as long as the game runs, so it may not move.
        var start = (byte*)GCHandle.Alloc(data, GCHandleType.Pinned).AddrOfPinnedObject();
        if (StbTrueType.stbtt_InitFont(_font, start, 0) == 0)
            throw new ContentException("This is no TrueType font.");
        _scale = StbTrueType.stbtt_ScaleForMappingEmToPixels(_font, Glyph.Grid);
        _lowestDot = lowestDot * Glyph.Grid / 1000f;
    }

    public bool Has(int code) => StbTrueType.stbtt_FindGlyphIndex(_font, code) != 0;

    public Glyph Read(int code)
    {
        var index = StbTrueType.stbtt_FindGlyphIndex(_font, code);
        int advance, bearing;
        StbTrueType.stbtt_GetGlyphHMetrics(_font, index, &advance, &bearing);
        var isWide = advance * _scale > Glyph.Grid * 0.75f;
        var isDigit = code is >= '0' and <= '9';

        // Wide characters and digits keep their place in their cell, all others begin with their first dot.
        var left = isWide || isDigit ? MathF.Floor((bearing + 1) * _scale) : 0;
        var rows = Rasterize(index, left - bearing * _scale);
        var width = LargestWidth - BitOperations.LeadingZeroCount(rows.Aggregate((all, row) => all | row));
        return new Glyph
        {
            Rows = rows,
            IsBlank = width == 0,
            Advance = isWide ? Glyph.Grid : isDigit ? 8 : width == 0 ? 5 : width + 2,
        };
    }

    private uint[] Rasterize(int index, float shift)
    {
        int left, top, right, bottom;
        StbTrueType.stbtt_GetGlyphBitmapBoxSubpixel(_font, index, _scale, _scale, shift, _lowestDot, &left, &top, &right, &bottom);
        var (width, height) = (right - left, bottom - top);
        var rows = new uint[Glyph.Grid];
        if (width <= 0 || height <= 0)
            return rows;

        var coverage = new byte[width * height];
        fixed (byte* pixels = coverage)
            StbTrueType.stbtt_MakeGlyphBitmapSubpixel(_font, pixels, width, height, width, _scale, _scale, shift, _lowestDot, index);

        for (var i = 0; i < coverage.Length; i++)
        {
            var column = left + i % width;
            var row = Glyph.Grid - 1 + top + i / width;
            if (coverage[i] >= 128 && column is >= 0 and < LargestWidth && row is >= 0 and < Glyph.Grid)
                rows[row] |= 1u << column;
        }

        return rows;
    }
}
