namespace Engine2D;

public sealed partial class TextLayout
{
    /// <summary>Up to this size strokes are a little wider than the font's dots.</summary>
    private const int LargestStrongSize = 48;

    /// <summary>
    /// Adds the characters of a page, counted from 0, up to a limit, and then their underlines.
    /// Positions, colours and visibility are those of the layout again.
    /// </summary>
    public void Fill(Mesh mesh, Color color, int page, int limit)
    {
        _page = page >= 0 && page < _pages.Count ? _pages[page] : new TextPage(0, -1);
        _shown = _page with { Last = Math.Min(_page.Last, limit - 1) };
        for (var i = 0; i < _reader.Pieces.Count; i++)
        {
            ref var character = ref _characters[i];
            var ink = ColorOf(i, color);
            var quad = i >= _shown.First && i <= _shown.Last ? FindQuad(i, ink) : default;
            character.Texture = quad.Texture;
            character.FirstVertex = character.IsVisible ? quad.AddTo(mesh, ink) : -1;
            character.UnderlineVertex = -1;
        }

        foreach (ref readonly var line in Lines)
            if (line.First <= _shown.Last && line.Last >= _shown.First)
            {
                AddStrokes(mesh, color, line, FontStyle.Underline);
                AddStrokes(mesh, color, line, FontStyle.Strikethrough);
            }
    }

    /// <summary>The quad that draws a character; without a texture for blanks.</summary>
    private TextQuad FindQuad(int character, Color color)
    {
        ref readonly var place = ref _typesetter.Places[character];
        var piece = _reader.Pieces[character];
        if (place.Dot == 0)
            return default;
        if (piece.Sprite is { } sprite)
            return new TextQuad(sprite.Texture, sprite.Source, ToUnits(place.Left, place.Top, place.Width, place.Height));

        var glyph = Fonts.Find(piece.Code);
        if (glyph.IsBlank)
            return default;

        var look = LookOf(glyph, place.Dot, piece.Style.Font, color);
        var picture = GlyphAtlas.Find(glyph, look);
        var left = place.Left + picture.Offset.X - (look.IsItalic ? (int)place.Dot : 0);
        var (width, height) = (picture.Source.Width * picture.Scale, picture.Source.Height * picture.Scale);
        return new TextQuad(picture.Texture, picture.Source, ToUnits(left, place.Top + picture.Offset.Y, width, height));
    }

    /// <summary>Outlines keep their true shape: they are never doubled, bold or italic.</summary>
    private GlyphLook LookOf(Glyph glyph, float dot, FontStyle style, Color color)
    {
        var (edge, size) = (Math.Max(1, (int)_settings.PixelsPerUnit), dot * Glyph.Grid);
        if (glyph.Outline != null)
            return new GlyphLook(dot, 0, LetterShades.Find(color));

        // Bold letters are too dense for a shade beside them.
        var isBold = style.Has(FontStyle.Bold);

        // Between strokes of one pixel there is room for bold or strong ones, not for both.
        var isStrong = size <= LargestStrongSize * _settings.PixelsPerUnit && dot != Typesetter.HalfDot && !(isBold && dot <= 1);
        return new GlyphLook(dot, isBold ? 0 : edge, LetterShades.Find(color), isStrong ? edge : 0, isBold, style.Has(FontStyle.Italic));
    }

    private Color ColorOf(int character, Color color)
    {
        var piece = _reader.Pieces[character];
        var own = piece.Style.Color ?? new Color(color.R, color.G, color.B, (byte)255);
        if (piece.Style.Color == null && own == DB16ColorPalette.VeryDarkViolet && _typesetter.Places[character].IsReading)
            own = DB16ColorPalette.ShadowyLavender;
        return new Color(own.R, own.G, own.B, (byte)(own.A * piece.Alpha * color.A / (255 * 255)));
    }

    /// <summary>Draws underlines or strikethroughs across adjacent characters of the same colour, skipping furigana.</summary>
    private void AddStrokes(Mesh mesh, Color color, TextLine line, FontStyle kind)
    {
        var end = Math.Min(line.Last, _shown.Last);
        for (var first = Math.Max(line.First, _shown.First); first <= end; first++)
        {
            if (StrokeColor(first, kind, color) is not { } strokeColor)
                continue;

            var last = first;
            for (var i = first + 1; i <= end && (_typesetter.Places[i].IsReading || StrokeColor(i, kind, color) == strokeColor); i++)
                if (!_typesetter.Places[i].IsReading)
                    last = i;

            var (from, to, dot) = (_characters[first].Area, _characters[last].Area, _characters[first].Size / Glyph.Grid);
            var bottom = kind == FontStyle.Underline ? from.Bottom - 2 * dot : from.Bottom + 7 * dot;
            var stroke = new TextQuad(null, default, new Area(new Vector2(from.Left, bottom), new Vector2(to.Right - from.Left, dot)));
            var vertex = stroke.AddTo(mesh, strokeColor);
            if (kind == FontStyle.Underline)
                foreach (ref var character in _characters.AsSpan(first..(last + 1)))
                    character.UnderlineVertex = vertex;
            first = last;
        }
    }

    private Color? StrokeColor(int character, FontStyle kind, Color color)
    {
        var style = _reader.Pieces[character].Style;
        if (!style.Font.Has(kind) || _typesetter.Places[character].IsReading)
            return null;

        return kind == FontStyle.Underline && style.UnderlineColor is { } own ? own : ColorOf(character, color);
    }
}
