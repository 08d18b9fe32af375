using System.Runtime.InteropServices;

namespace Engine2D;

/// <summary>
/// Lays out a text into lines and pages. It recomputes only when the text or its settings change, and is independent of
/// <see cref="Label"/>.
/// </summary>
public sealed partial class TextLayout
{
    private const float SmallWindowShrink = 0.75f;

    private readonly RichTextReader _reader = new();
    private readonly Typesetter _typesetter = new();
    private readonly List<TextLine> _lines = [];
    private readonly List<TextPage> _pages = [];
    private readonly List<TextWord> _words = [];
    private readonly List<TextLink> _links = [];
    private TextCharacter[] _characters = [];
    private TextSettings _settings;
    private TextPage _page;
    private TextPage _shown;
    private string? _text;

    public ReadOnlySpan<TextCharacter> Characters => _characters.AsSpan(0, _reader.Pieces.Count);

    public ReadOnlySpan<TextLine> Lines => CollectionsMarshal.AsSpan(_lines);

    public ReadOnlySpan<TextPage> Pages => CollectionsMarshal.AsSpan(_pages);

    public ReadOnlySpan<TextWord> Words => CollectionsMarshal.AsSpan(_words);

    public ReadOnlySpan<TextLink> Links => CollectionsMarshal.AsSpan(_links);

    /// <summary>The size actually used for plain characters, in units of the area.</summary>
    public float Size { get; private set; }

    /// <summary>The unwrapped width of the longest paragraph, and the height of all lines on a single page, both at the largest size.</summary>
    public Vector2 Measure(string text, in TextSettings settings)
    {
        (_text, _settings) = (null, settings);
        _reader.Read(text, settings.Style, settings.Alignment, settings.StyleSheet);
        var (width, height, _) = Stack(LargestDot(), out _);
        return new Vector2(width, height) / settings.PixelsPerUnit;
    }

    /// <summary>Lays the text out. Does nothing and returns false if neither the text nor a setting has changed.</summary>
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

    /// <summary>The link at a point, considering only visible characters.</summary>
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
        var smallest = _settings.SmallestSize is { } size ? DotFor(size, Math.Min(1, _settings.SizeFactor)) : LargestDot();
        // In the smallest windows a dot is already one pixel, so a text that may shrink goes below it, with smooth edges.
        if (_settings.PixelsPerUnit < 1 && _settings.SmallestSize * _settings.PixelsPerUnit < smallest * Glyph.Grid)
            smallest = MathF.Round(smallest * Glyph.Grid * SmallWindowShrink) / Glyph.Grid;
        for (var dot = LargestDot(); ; dot = Math.Max(smallest, Typesetter.DotBelow(dot)))
        {
            var (widest, total, fits) = Stack(dot, out var paginator);
            if (dot > smallest && !(fits && total <= height && (_settings.Wraps || widest <= width)))
                continue;

            Size = dot * Glyph.Grid / _settings.PixelsPerUnit;
            paginator.Align(width, height, _settings.VerticalAlignment);
            return;
        }
    }

    private float LargestDot() => DotFor(_settings.Size, _settings.SizeFactor);

    /// <summary>
    /// Characters are always a whole number of pixels high. Between whole scales of the interface their dots also take half pixels,
    /// so that texts are as wide as in other windows.
    /// </summary>
    private float DotFor(float size, float factor)
    {
        var height = MathF.Round(size / factor, 2) * _settings.PixelsPerUnit;
        var plain = Math.Max(1, _settings.PixelsPerUnit * 2 % 1 == 0 ? Typesetter.DotFor(height) : Typesetter.DotFor(height * 2) / 2);
        return MathF.Round(plain * Glyph.Grid * factor) / Glyph.Grid;
    }

    /// <summary>Lays out the lines at one size. They fit if no line had to be broken where breaks are not allowed.</summary>
    private (int Width, int Height, bool Fits) Stack(float dot, out Paginator paginator)
    {
        var pieces = CollectionsMarshal.AsSpan(_reader.Pieces);
        var (size, width) = ((int)(dot * Glyph.Grid), Pixels(_settings.Area.Width));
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

    private float DistanceTo(int character, Vector2 point)
    {
        var area = _characters[character].Area;
        return Vector2.DistanceSquared(point, Vector2.Clamp(point, area.Min, area.Max));
    }

    private void PlaceCharacters()
    {
        var pieces = CollectionsMarshal.AsSpan(_reader.Pieces);
        if (_characters.Length < pieces.Length)
            _characters = new TextCharacter[pieces.Length * 3 / 2];

        for (var i = 0; i < pieces.Length; i++)
        {
            ref readonly var place = ref _typesetter.Places[i];
            _characters[i] = new TextCharacter
            {
                Index = i,
                SourceIndex = pieces[i].SourceIndex,
                Code = pieces[i].Code,
                Area = ToUnits(place.Left, place.Top, place.Width, place.Height),
                Size = place.Dot * Glyph.Grid / _settings.PixelsPerUnit,
                FirstVertex = -1,
                UnderlineVertex = -1,
            };
        }
    }

    /// <summary>Converts a rectangle in pixels, measured from the upper left, to units of the text's area.</summary>
    private Area ToUnits(int left, int top, int width, int height)
    {
        var bottom = Pixels(_settings.Area.Height) - top - height;
        return new Area(_settings.Area.Min + new Vector2(left, bottom) / _settings.PixelsPerUnit, new Vector2(width, height) / _settings.PixelsPerUnit);
    }

    private int Pixels(float units) => (int)MathF.Round(units * _settings.PixelsPerUnit);
}
