using System.Runtime.InteropServices;

namespace Engine2D;

/// <summary>Positions characters in whole pixels: first on unwrapped lines, then on lines of the given width, then on pages.</summary>
internal sealed class Typesetter
{
    /// <summary>
    /// Small characters also come in dots of one pixel and a half, because on many screens that is what the smallest size
    /// asks for, and readings would be hard to read in a smaller one.
    /// </summary>
    public const float HalfDot = 1.5f;

    /// <summary>The largest size of furigana, relative to their kanji.</summary>
    private const float LargestReading = 0.7f;

    /// <summary>The same between whole scales of the interface, where there is less room before a reading pushes the kanji apart.</summary>
    private const float LargestSmoothReading = 0.55f;

    private readonly List<LineOfText> _lines = [];
    private Place[] _places = [];
    private int _count;

    /// <summary>The height of plain characters, which is also the unit of raises and spaces.</summary>
    private int _size;

    public Span<Place> Places => _places.AsSpan(0, _count);

    public Span<LineOfText> Lines => CollectionsMarshal.AsSpan(_lines);

    /// <summary>The dot size in pixels that brings a character closest to a height; the smaller one on a tie.</summary>
    public static float DotFor(float height)
    {
        var dots = height / Glyph.Grid;
        return dots <= 0 ? 0 : dots is > HalfDot - 0.25f and < HalfDot + 0.25f ? HalfDot : Math.Max(1, MathF.Ceiling(dots - 0.5f));
    }

    /// <summary>True for whole and half pixels; all other dots are drawn with smooth edges.</summary>
    public static bool IsSharp(float dot) => dot * 2 == (int)(dot * 2);

    /// <summary>The next smaller sharp size, 0 below the smallest.</summary>
    public static float DotBelow(float dot) => dot is > HalfDot and <= 2 ? HalfDot : MathF.Ceiling(dot) - 1;

    /// <summary>Lays out each paragraph without wrapping, and returns the width of the longest.</summary>
    public int Measure(ReadOnlySpan<TextPiece> pieces, int size)
    {
        (_count, _size) = (pieces.Length, size);
        if (_places.Length < _count)
            _places = new Place[_count * 3 / 2];

        var (pen, end, widest, readingBefore) = (0, 0, 0, -1);
        for (var i = 0; i < pieces.Length; i++)
        {
            ref readonly var piece = ref pieces[i];
            if (piece.StartsPage)
                pen = end = 0;
            if (piece.StartsPage || piece.Code == '\n')
                readingBefore = -1;

            pen += Round(piece.Space * size);
            if (piece.Style.Raise > 0 && piece.Space < 0)
            {
                BindKanji(pieces, i);
                var last = PlaceReading(pieces, i, end, ref pen);
                var shift = readingBefore < 0 ? 0 : MoveClearOf(pieces, readingBefore, i, last);
                (pen, end) = (pen + shift, end + shift);
                widest = Math.Max(widest, end);
                i = readingBefore = last;
                continue;
            }

            // The space after a reading only approximately cancels the one before it, so snap the pen back to keep the following
            // text in place.
            if (i > 0 && _places[i - 1].IsReading && Math.Abs(pen - end) <= size / 6)
                pen = end;

            _places[i] = Sized(in piece) with { Left = pen };
            pen = end = piece.Code == '\n' ? 0 : _places[i].Right;
            if (!LineBreaks.IsBlank(piece.Code))
                widest = Math.Max(widest, _places[i].Right);
        }

        return widest;
    }

    /// <summary>Breaks the paragraphs into lines; false if one had to be broken where breaks are not allowed.</summary>
    public bool BreakLines(ReadOnlySpan<TextPiece> pieces, int width)
    {
        _lines.Clear();
        var (fits, first, origin, previous, chance, blank) = (true, 0, 0, -1, -1, -1);
        for (var i = 0; i < pieces.Length; i++)
        {
            ref readonly var piece = ref pieces[i];
            if (piece.StartsPage && i > 0)
            {
                if (i > first)
                    EndLine(i - 1, true);
                (first, origin, previous, chance, blank) = (i, 0, -1, -1, -1);
            }

            if (_places[i].IsReading)
                continue;

            if (previous >= 0 && MayPart(pieces, previous, i))
            {
                chance = i;
                if (LineBreaks.IsBlank(pieces[previous].Code))
                    blank = i;
            }

            if (previous >= 0 && _places[i].Right - origin > width && !LineBreaks.IsBlank(piece.Code) && piece.Code != '\n')
            {
                fits &= chance >= 0;
                // Prefer breaking at a blank, so that spaced Japanese words stay whole, unless that leaves the line half empty.
                if (blank >= 0 && _places[blank].Left - origin > width / 2)
                    chance = blank;
                // The rest is measured again from the start of its line.
                i = chance >= 0 ? chance : i;
                EndLine(i - 1, false);
                (first, origin, chance, blank) = (i, _places[i].Left, -1, -1);
            }

            previous = i;
            if (piece.Code != '\n')
                continue;

            EndLine(i, true);
            (first, origin, previous, chance, blank) = (i + 1, 0, -1, -1, -1);
        }

        if (first < pieces.Length)
            EndLine(pieces.Length - 1, true);
        return fits;

        void EndLine(int last, bool endsParagraph) => _lines.Add(new LineOfText(first, last, origin) { EndsParagraph = endsParagraph });
    }

    private static int Round(float value) => (int)MathF.Floor(value + 0.5f);

    private Place Sized(in TextPiece piece)
    {
        var height = piece.Style.Size * _size;
        var dot = DotFor(_size) * Glyph.Grid == _size ? DotFor(height) : (float)Round(height) / Glyph.Grid;
        if (piece.Style is { Raise: > 0, Size: < LargestReading } && LineBreaks.IsJapanese(piece.Code))
            dot = Math.Min(dot, (float)Round((Screen.IsInterfaceSmooth ? LargestSmoothReading : LargestReading) * _size) / Glyph.Grid);
        if (piece.Sprite is not { } sprite)
        {
            // With half dots, strokes are wider than their dots; rounded down, the gaps between letters look as wide as the strokes.
            var advance = Fonts.Find(piece.Code).Advance * dot;
            return new Place { Dot = dot, Width = IsSharp(dot) ? (int)advance : Round(advance), Height = (int)(Glyph.Grid * dot) };
        }

        if (dot > 0 && !Screen.IsInterfaceSmooth)
            dot = Math.Max(1, (int)(dot + 0.4f));
        return new Place { Dot = dot, Width = Round(sprite.Source.Width * dot), Height = Round(sprite.Source.Height * dot) };
    }

    /// <summary>
    /// Positions a reading as its tags specify, returns its last character and moves the pen past it. Snapping to a drawable font
    /// size makes it slightly wider or narrower than requested, so it is centred on its kanji.
    /// </summary>
    private int PlaceReading(ReadOnlySpan<TextPiece> pieces, int first, int end, ref int pen)
    {
        var (last, width, asked) = (first, 0, 0f);
        for (var i = first; i < pieces.Length && pieces[i].Style.Raise > 0 && (i == first || pieces[i].Space == 0); i++)
        {
            _places[i] = Sized(in pieces[i]) with { Left = width, IsReading = true };
            width += _places[i].Width;
            asked += _places[i].Width * pieces[i].Style.Size * _size / Math.Max(1, _places[i].Dot * Glyph.Grid);
            last = i;
        }

        var half = _size / 2;
        var middle = pen + asked / 2 - end;
        var middleOfKanji = MathF.Round(middle / half) * half;
        if (Math.Abs(middle - middleOfKanji) <= _size / 8f)
            middle = middleOfKanji;
        for (var i = first; i <= last; i++)
            _places[i].Left += Round(end + middle - width / 2f);

        pen += Round(asked);
        return last;
    }

    /// <summary>
    /// Moves a reading and its kanji to the right until it is clear of the reading before it, and returns the distance. Readings
    /// of one word may adjoin; with anything between their kanji they keep a gap.
    /// </summary>
    private int MoveClearOf(ReadOnlySpan<TextPiece> pieces, int readingBefore, int first, int last)
    {
        var kanji = first;
        while (kanji - 1 > readingBefore && IsKanji(pieces, kanji - 1))
            kanji--;
        var gap = kanji - 1 > readingBefore ? _size / 4 : 0;
        var shift = Math.Max(0, _places[readingBefore].Right + gap - _places[first].Left);
        for (var i = kanji; i <= last; i++)
            _places[i].Left += shift;
        return shift;
    }

    /// <summary>Keeps all kanji before a reading on one line.</summary>
    private void BindKanji(ReadOnlySpan<TextPiece> pieces, int reading)
    {
        for (var i = reading - 1; i > 0 && IsKanji(pieces, i) && IsKanji(pieces, i - 1); i--)
            _places[i].IsBound = true;
    }

    private bool IsKanji(ReadOnlySpan<TextPiece> pieces, int index) => !_places[index].IsReading && LineBreaks.IsKanji(pieces[index].Code);

    /// <summary>An inline sign stays with the word before it, even across a blank.</summary>
    private static bool FollowsWord(ReadOnlySpan<TextPiece> pieces, int sign)
    {
        var before = sign - 1;
        while (before > 0 && LineBreaks.IsBlank(pieces[before].Code))
            before--;
        return before >= 0 && pieces[before].Sprite == null && !LineBreaks.IsBlank(pieces[before].Code);
    }

    private bool MayPart(ReadOnlySpan<TextPiece> pieces, int before, int after)
    {
        var group = pieces[after].Style.Group;
        return (group == 0 || group != pieces[before].Style.Group)
            && !_places[after].IsBound
            && !(pieces[after].Sprite != null && FollowsWord(pieces, after))
            && (LineBreaks.MayPart(pieces[before].Code, pieces[after].Code)
                || before > 0 && LineBreaks.IsHyphenInWord(pieces[before - 1].Code, pieces[before].Code, pieces[after].Code));
    }
}
