using System.IO.MemoryMappedFiles;
using StbTrueTypeSharp;

namespace Engine2D;

/// <summary>Reads characters from a font file as dots or as smooth outlines.</summary>
internal sealed unsafe class FontFile
{
    private const int LargestWidth = 32;
    private const string NoFont = "This is no TrueType font.";

    /// <summary>In bytes; a shorter file can't hold the headers of a font.</summary>
    private const int SmallestFile = 256;

    /// <summary>In dots from the top of the cell. Japanese hangs below its base line; half a dot higher it lines up with the dotted letters.</summary>
    private const float OutlineBaseLine = 14.5f;

    /// <summary>Below 1, it darkens partly covered pixels, so that the thin strokes of small characters don't fade.</summary>
    private const float InkGamma = 0.75f;

    private static readonly byte[] Darkened = [.. Enumerable.Range(0, 256).Select(static value => (byte)MathF.Round(255 * MathF.Pow(value / 255f, InkGamma)))];

    /// <summary>Keeps the memory alive that <see cref="_font"/> points into.</summary>
    private readonly MemoryMappedViewAccessor _view;
    private readonly StbTrueType.stbtt_fontinfo _font = new();
    private readonly float _scale;
    private readonly float _lowestDot;

    /// <param name="path">The file. It is mapped into memory, so that only the characters in use are read from it.</param>
    /// <param name="lowestDot">Where the row of dots above the base line begins, in thousandths of the size.</param>
    public FontFile(string path, int lowestDot = 0)
    {
        using var file = File.OpenRead(path);
        if (file.Length < SmallestFile)
            throw new ContentException(NoFont);

        using var mapping = MemoryMappedFile.CreateFromFile(file, null, 0, MemoryMappedFileAccess.Read, HandleInheritability.None, leaveOpen: true);
        _view = mapping.CreateViewAccessor(0, 0, MemoryMappedFileAccess.Read);
        var start = (byte*)_view.SafeMemoryMappedViewHandle.DangerousGetHandle();
        var first = StbTrueType.stbtt_GetFontOffsetForIndex(start, 0);
        if (first < 0 || first >= file.Length || StbTrueType.stbtt_InitFont(_font, start, first) == 0)
            throw new ContentException(NoFont);
        _scale = StbTrueType.stbtt_ScaleForMappingEmToPixels(_font, Glyph.Grid);
        _lowestDot = lowestDot * Glyph.Grid / 1000f;
    }

    public bool Has(int code) => StbTrueType.stbtt_FindGlyphIndex(_font, code) != 0;

    public Glyph ReadOutline(int code)
    {
        var index = StbTrueType.stbtt_FindGlyphIndex(_font, code);
        int advance, bearing;
        StbTrueType.stbtt_GetGlyphHMetrics(_font, index, &advance, &bearing);
        return new Glyph { Outline = (this, index), IsBlank = StbTrueType.stbtt_IsGlyphEmpty(_font, index) != 0, Advance = (int)MathF.Round(advance * _scale) };
    }

    /// <summary>Rasterises a character's outline, with <paramref name="dot"/> pixels per dot of its cell.</summary>
    public GlyphInk DrawOutline(int index, float dot)
    {
        var ink = Rasterize(index, _scale * dot, 0, 0, (int)MathF.Round(OutlineBaseLine * dot));
        foreach (ref var coverage in ink.Coverage)
            coverage = Darkened[coverage];
        return ink;
    }

    /// <param name="code">The character.</param>
    /// <param name="change">An optional function that modifies the font's rows.</param>
    public Glyph ReadDots(int code, Func<uint[], uint[]>? change = null)
    {
        var index = StbTrueType.stbtt_FindGlyphIndex(_font, code);
        int advance, bearing;
        StbTrueType.stbtt_GetGlyphHMetrics(_font, index, &advance, &bearing);
        var isWide = advance * _scale > Glyph.Grid * 0.75f;
        var isDigit = code is >= '0' and <= '9';

        // Wide characters and digits keep their place in their cell, all others begin with their first dot.
        var left = isWide || isDigit ? MathF.Floor((bearing + 1) * _scale) : 0;
        var rows = ToDots(Rasterize(index, _scale, left - bearing * _scale, _lowestDot, Glyph.Grid - 1));
        rows = change?.Invoke(rows) ?? rows;
        var width = DotRows.Width(rows);
        return new Glyph
        {
            Rows = rows,
            IsBlank = width == 0,
            Advance = isWide ? Glyph.Grid : isDigit ? 8 : width == 0 ? 5 : width + 2,
        };
    }

    private static uint[] ToDots(GlyphInk ink)
    {
        var rows = new uint[Glyph.Grid];
        for (var row = 0; row < Glyph.Grid; row++)
            for (var column = 0; column < LargestWidth; column++)
                if (ink[column - ink.Area.X, row - ink.Area.Y] >= 128)
                    rows[row] |= 1u << column;

        return rows;
    }

    private GlyphInk Rasterize(int index, float scale, float shiftX, float shiftY, int baseLine)
    {
        int left, top, right, bottom;
        StbTrueType.stbtt_GetGlyphBitmapBoxSubpixel(_font, index, scale, scale, shiftX, shiftY, &left, &top, &right, &bottom);
        var (width, height) = (right - left, bottom - top);
        var ink = new GlyphInk(new Rectangle(left, baseLine + top, width, height));
        if (ink.Coverage.Length > 0)
            fixed (byte* pixels = ink.Coverage)
                StbTrueType.stbtt_MakeGlyphBitmapSubpixel(_font, pixels, width, height, width, scale, scale, shiftX, shiftY, index);
        return ink;
    }
}
