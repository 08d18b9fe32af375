using System.Runtime.InteropServices;

namespace Engine2D;

/// <summary>
/// A text with all its characters in place, on lines and pages. It works only when the text or its settings change,
/// and does not know what shows it.
/// </summary>
public sealed class TextLayout
{
    /// <summary>Up to this size strokes are a little wider than the font's dots.</summary>
    private const int LargestStrongSize = 48;

    private readonly RichTextReader _reader = new();
    private readonly Typesetter _typesetter = new();
    private readonly List<TextLine> _lines = [];
    private readonly List<TextPage> _pages = [];
    private readonly List<TextWord> _words = [];
    private readonly List<TextLink> _links = [];
    private TextCharacter[] _characters = [];
    private TextQuad[] _quads = [];
    private TextSettings _settings;
    private TextPage _page;
    private TextPage _shown;
    private string? _text;

    public ReadOnlySpan<TextCharacter> Characters => _characters.AsSpan(0, _reader.Pieces.Count);

    public ReadOnlySpan<TextLine> Lines => CollectionsMarshal.AsSpan(_lines);

    public ReadOnlySpan<TextPage> Pages => CollectionsMarshal.AsSpan(_pages);

    public ReadOnlySpan<TextWord> Words => CollectionsMarshal.AsSpan(_words);

    public ReadOnlySpan<TextLink> Links => CollectionsMarshal.AsSpan(_links);

    /// <summary>The height of plain characters that was taken, in units of the area.</summary>
    public float Size { get; private set; }

    /// <summary>The width that the longest paragraph wants, and the height of all lines on a single page, both at the largest size.</summary>
    public Vector2 Measure(string text, in TextSettings settings)
    {
        (_text, _settings) = (null, settings);
        _reader.Read(text, settings.Style, settings.Alignment, settings.StyleSheet);
        var (width, height, _) = Stack(LargestDot(), out _);
        return new Vector2(width, height) / settings.PixelsPerUnit;
    }

    /// <summary>Does nothing and gives false when neither the text nor a setting is new.</summary>
    public bool Lay(string text, in TextSettings settings)
    {
        if (text == _text && settings == _settings)
            return false;

        (_text, _settings) = (text, settings);
        _reader.Read(text, settings.Style, settings.Alignment, settings.StyleSheet);
        SetType();
        PlaceCharacters();
        FindPages();
        FindLinks();
        FindWords();
        return true;
    }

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
            character.IsVisible = character.Texture != null && i >= _shown.First && i <= _shown.Last;
            character.FirstVertex = character.IsVisible ? _quads[i].AddTo(mesh, ColorOf(i, color)) : -1;
            character.UnderlineVertex = -1;
        }

        foreach (ref readonly var line in Lines)
            if (line.First <= _shown.Last && line.Last >= _shown.First)
            {
                AddStrokes(mesh, color, line, FontStyle.Underline);
                AddStrokes(mesh, color, line, FontStyle.Strikethrough);
            }
    }

    /// <summary>The link that a point touches, as far as the text is shown.</summary>
    public TextLink? FindLink(Vector2 point)
    {
        var (found, nearest) = (default(TextLink?), Size / 8 * (Size / 8));
        foreach (var link in _links)
            for (var i = Math.Max(link.First, _shown.First); i <= Math.Min(link.Last, _shown.Last); i++)
                if (DistanceTo(i, point) <= nearest)
                    (found, nearest) = (link, DistanceTo(i, point));

        return found;
    }

    /// <summary>The character of the shown page that is nearest to a point, those beyond the limit included; -1 for an empty text.</summary>
    public int FindNearest(Vector2 point)
    {
        var nearest = -1;
        for (var i = _page.First; i <= _page.Last; i++)
            if (nearest < 0 || DistanceTo(i, point) < DistanceTo(nearest, point))
                nearest = i;

        return nearest;
    }

    /// <summary>Tries all sizes that the font can be drawn in, from the largest to the smallest allowed, until the text fits.</summary>
    private void SetType()
    {
        var (width, height) = (Pixels(_settings.Area.Width), Pixels(_settings.Area.Height));
        var smallest = Typesetter.DotFor((_settings.SmallestSize ?? _settings.Size) * _settings.PixelsPerUnit);
        for (var dot = LargestDot(); ; dot--)
        {
            var (widest, total, fits) = Stack(dot, out var paginator);
            if (dot > smallest && !(fits && total <= height && (_settings.Wraps || widest <= width)))
                continue;

            Size = dot * Glyph.Grid / _settings.PixelsPerUnit;
            paginator.Align(width, height, _settings.VerticalAlignment);
            return;
        }
    }

    private int LargestDot() => Math.Max(1, Typesetter.DotFor(_settings.Size * _settings.PixelsPerUnit));

    /// <summary>Sets lines of a size below each other. They fit when none had to be cut where no line may end.</summary>
    private (int Width, int Height, bool Fits) Stack(int dot, out Paginator paginator)
    {
        var pieces = CollectionsMarshal.AsSpan(_reader.Pieces);
        var (size, width) = (dot * Glyph.Grid, Pixels(_settings.Area.Width));
        var widest = _typesetter.Measure(pieces, size);
        var fits = _typesetter.BreakLines(pieces, _settings.Wraps && width > 0 ? width : int.MaxValue);
        paginator = new Paginator
        {
            Pieces = pieces,
            Places = _typesetter.Places,
            Lines = _typesetter.Lines,
            Size = size,
            PixelsPerUnit = _settings.PixelsPerUnit,
        };
        return (widest, paginator.Stack(Pixels(_settings.Area.Height), _settings.IsPaged), fits);
    }

    private Color ColorOf(int character, Color color)
    {
        var piece = _reader.Pieces[character];
        var own = piece.Style.Color ?? new Color(color.R, color.G, color.B, (byte)255);
        if (piece.Style.Color == null && own == Palette.VeryDarkViolet && _typesetter.Places[character].IsReading)
            own = Palette.ShadowyLavender;
        return new Color(own.R, own.G, own.B, (byte)(own.A * piece.Alpha * color.A / (255 * 255)));
    }

    /// <summary>Draws lines below or through neighbours that share a colour; readings have none.</summary>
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
            for (; first < last; first++)
                if (kind == FontStyle.Underline)
                    _characters[first].UnderlineVertex = vertex;
        }
    }

    private Color? StrokeColor(int character, FontStyle kind, Color color)
    {
        var style = _reader.Pieces[character].Style;
        if (!style.Font.HasFlag(kind) || _typesetter.Places[character].IsReading)
            return null;

        return kind == FontStyle.Underline && style.UnderlineColor is { } own ? own : ColorOf(character, color);
    }

    private float DistanceTo(int character, Vector2 point)
    {
        var area = _characters[character].Area;
        return Vector2.DistanceSquared(point, Vector2.Clamp(point, area.Min, area.Max));
    }

    private void PlaceCharacters()
    {
        var pieces = CollectionsMarshal.AsSpan(_reader.Pieces);
        if (_characters.Length < pieces.Length)
        {
            _characters = new TextCharacter[pieces.Length * 3 / 2];
            _quads = new TextQuad[_characters.Length];
        }

        for (var i = 0; i < pieces.Length; i++)
        {
            ref readonly var place = ref _typesetter.Places[i];
            _quads[i] = FindQuad(in pieces[i], in place);
            _characters[i] = new TextCharacter
            {
                Index = i,
                SourceIndex = pieces[i].SourceIndex,
                Code = pieces[i].Code,
                Area = ToUnits(place.Left, place.Top, place.Width, place.Height),
                Size = place.Dot * Glyph.Grid / _settings.PixelsPerUnit,
                Texture = _quads[i].Texture,
                FirstVertex = -1,
                UnderlineVertex = -1,
            };
        }
    }

    private TextQuad FindQuad(in TextPiece piece, in Place place)
    {
        if (place.Dot == 0)
            return default;
        if (piece.Sprite is { } sprite)
            return new TextQuad(sprite.Texture, sprite.Source, ToUnits(place.Left, place.Top, place.Width, place.Height));

        var glyph = Fonts.Find(piece.Code);
        if (glyph.IsBlank)
            return default;

        var isStrong = place.Dot * Glyph.Grid <= LargestStrongSize * _settings.PixelsPerUnit;
        var picture = GlyphAtlas.Find(glyph, place.Dot, isStrong ? Math.Max(1, (int)_settings.PixelsPerUnit) : 0, piece.Style.Font);
        var left = piece.Style.Font.HasFlag(FontStyle.Italic) ? place.Left - place.Dot : place.Left;
        var (width, height) = (picture.Source.Width * picture.Scale, picture.Source.Height * picture.Scale);
        return new TextQuad(picture.Texture, picture.Source, ToUnits(left, place.Top, width, height));
    }

    /// <summary>The upper left corner of a rectangle lies on a pixel of the screen whenever its lower left one does.</summary>
    private Area ToUnits(int left, int top, int width, int height)
    {
        var bottom = Pixels(_settings.Area.Height) - top - height;
        return new Area(_settings.Area.Min + new Vector2(left, bottom) / _settings.PixelsPerUnit, new Vector2(width, height) / _settings.PixelsPerUnit);
    }

    private int Pixels(float units) => (int)MathF.Round(units * _settings.PixelsPerUnit);

    private void FindPages()
    {
        _lines.Clear();
        _pages.Clear();
        foreach (ref readonly var line in _typesetter.Lines)
        {
            _lines.Add(new TextLine(line.First, line.Last));
            if (line.StartsPage)
                _pages.Add(new TextPage(line.First, line.Last));
            else
                _pages[^1] = _pages[^1] with { Last = line.Last };
        }
    }

    private void FindLinks()
    {
        _links.Clear();
        var open = -1;
        for (var i = 0; i < _reader.Pieces.Count; i++)
        {
            var link = _reader.Pieces[i].Style.Link;
            if (link >= 0 && link == open)
                _links[^1] = _links[^1] with { Last = i };
            else if (link >= 0)
                _links.Add(new TextLink(_reader.Links[link], i, i));
            open = link;
        }
    }

    private void FindWords()
    {
        _words.Clear();
        var (inWord, group) = (false, 0);
        for (var i = 0; i < _reader.Pieces.Count; i++)
        {
            var piece = _reader.Pieces[i];
            var isBlank = piece.Code == '\n' || LineBreaks.IsBlank(piece.Code);
            if (!isBlank && inWord && piece.Style.Group == group)
                _words[^1] = _words[^1] with { Last = i };
            else if (!isBlank)
                _words.Add(new TextWord(i, i));
            (inWord, group) = (!isBlank, piece.Style.Group);
        }
    }
}
