/*
 * Places finished lines in two steps that write through the spans into the caller's data. Stack
 * measures each line, sets the characters' Top and records in the line where pages start and where
 * its bottom lies. Align reads those two marks, so it must run after Stack, and then shifts whole
 * pages down and lines sideways, stretching justified ones. It adds to the positions it finds, so
 * running it twice on the same places would shift the text twice.
 */
namespace Engine2D;

/// <summary>Stacks finished lines, splits them into pages and aligns them in the rectangle. All numbers are pixels.</summary>
internal ref struct Paginator
{
    /// <summary>
    /// Parallel to Places: a line's First and Last, both inclusive, are indexes into the two spans.
    /// </summary>
    public required ReadOnlySpan<TextPiece> Pieces { get; init; }
    public required Span<Place> Places { get; init; }
    public required Span<LineOfText> Lines { get; init; }

    /// <summary>The height of plain characters.</summary>
    public required int Size { get; init; }

    /// <summary>The scale of the screen; lines keep their distance at every scale.</summary>
    public required float PixelsPerUnit { get; init; }

    /// <summary>Sets each line's vertical position on its page, and returns the total height of all lines.</summary>
    public readonly int Stack(int pageHeight, bool isPaged)
    {
        var (top, total) = (0, 0);
        for (var i = 0; i < Lines.Length; i++)
        {
            ref var line = ref Lines[i];
            var (height, room) = HeightOf(in line);
            var gap = height / 4;
            // The total ignores page breaks: it is the height that the lines would take on a
            // single page.
            total += (i == 0 ? 0 : gap) + room + height;

            line.StartsPage = i == 0 || isPaged && (Pieces[line.First].StartsPage || top + gap + room + height > pageHeight);
            // Adding room - top leaves just room, so a page begins without a gap.
            top += line.StartsPage ? room - top : gap + room;
            PutOnBaseLine(in line, top + height - height / Glyph.Grid);
            top += height;
            line.Bottom = top;
        }

        return total;
    }

    public readonly void Align(int width, int pageHeight, VerticalAlignment vertical)
    {
        var down = 0;
        for (var i = 0; i < Lines.Length; i++)
        {
            ref readonly var line = ref Lines[i];
            // Found once at the first line of a page and kept for the rest of it, so that the page
            // moves as a whole.
            if (line.StartsPage)
                down = Down(pageHeight - PageBottom(i), vertical);

            var free = width - WidthOf(in line);
            // The first character decides for the whole line.
            var alignment = Pieces[line.First].Style.Alignment;
            var right = alignment switch
            {
                TextAlignment.Center => free + 1 >> 1,
                TextAlignment.Right => free,
                _ => 0,
            };
            foreach (ref var place in Places[line.First..(line.Last + 1)])
            {
                // Left still counts from the start of the unwrapped paragraph; subtracting the
                // origin brings the line back to the left edge.
                place.Left += right - line.Origin;
                place.Top += down;
            }

            if (alignment == TextAlignment.Flush || alignment == TextAlignment.Justified && !line.EndsParagraph)
                Spread(in line, free);
        }
    }

    private static int Down(int free, VerticalAlignment alignment) => alignment switch
    {
        VerticalAlignment.Top => 0,
        VerticalAlignment.Middle => free >> 1,
        _ => free,
    };

    private readonly int PageBottom(int first)
    {
        var last = first;
        while (last + 1 < Lines.Length && !Lines[last + 1].StartsPage)
            last++;
        return Lines[last].Bottom;
    }

    /// <summary>The height of the line's characters, and the extra space above it for raised text that exceeds the line gap.</summary>
    private readonly (int Height, int Room) HeightOf(in LineOfText line)
    {
        var (height, top) = (0, 0);
        for (var i = line.First; i <= line.Last; i++)
        {
            var style = Pieces[i].Style;
            if (!Places[i].IsReading)
                height = Math.Max(height, (int)(Places[i].Dot * Glyph.Grid));
            if (style.Raise > 0)
            {
                // Uses at least the dot that belongs to the style's size, even if the character's
                // own dot is 0.
                var dot = Math.Max(Places[i].Dot, Typesetter.DotFor(style.Size * Size / PixelsPerUnit) * PixelsPerUnit);
                top = Math.Max(top, (int)(style.Raise * Size + dot * Glyph.Grid));
            }
        }

        // A line without sized characters, such as an empty one, is as high as plain text.
        if (height == 0)
            height = Size;
        // Raised text may use the normal gap of a quarter height. At height 32, a top of 40 needs
        // no room, but 41 asks for the full 9.
        return (height, top - height > height / 4 ? top - height : 0);
    }

    private readonly void PutOnBaseLine(in LineOfText line, int baseLine)
    {
        for (var i = line.First; i <= line.Last; i++)
        {
            ref var place = ref Places[i];
            var raise = (int)MathF.Round(Pieces[i].Style.Raise * Size);
            // A cell taller than its grid extends equally on both sides: 40 pixels around a grid
            // of 32 reach 4 below it and 4 above.
            var beyondGrid = place.Height - (int)(Glyph.Grid * place.Dot);
            place.Top = baseLine + (int)place.Dot - raise - place.Height + beyondGrid / 2;
        }
    }

    /// <summary>Without the blanks at its end, which may stand beyond the edge.</summary>
    private readonly int WidthOf(in LineOfText line)
    {
        var last = LastShown(in line);
        return last < line.First ? 0 : Places[last].Right - line.Origin;
    }

    /// <summary>
    /// Returns First - 1 if the line shows nothing, which WidthOf turns into 0.
    /// </summary>
    private readonly int LastShown(in LineOfText line)
    {
        var last = line.Last;
        while (last >= line.First && (Places[last].IsReading || Pieces[last].Code == '\n' || LineBreaks.IsBlank(Pieces[last].Code)))
            last--;
        return last;
    }

    /// <summary>Justifies a line by distributing the free space among its blanks or, in Japanese, among all its characters.</summary>
    private readonly void Spread(in LineOfText line, int free)
    {
        var last = LastShown(in line);
        var gaps = CountGaps(in line, last, onlyBlanks: true);
        var onlyBlanks = gaps > 0;
        if (!onlyBlanks)
            gaps = CountGaps(in line, last, onlyBlanks: false);

        var passed = 0;
        // Without gaps, as in a line of one character, nothing moves and the division by zero is
        // avoided.
        for (var i = line.First + 1; i <= line.Last && gaps > 0; i++)
        {
            if (i <= last && IsGap(i, onlyBlanks))
                passed++;
            // Multiplying before dividing spreads the rounding: 10 pixels over 3 gaps give shifts
            // of 3, 6 and 10, so the last character ends at the edge.
            Places[i].Left += free * passed / gaps;
        }
    }

    private readonly int CountGaps(in LineOfText line, int last, bool onlyBlanks)
    {
        var gaps = 0;
        for (var i = line.First + 1; i <= last; i++)
            if (IsGap(i, onlyBlanks))
                gaps++;
        return gaps;
    }

    /// <summary>
    /// The gap lies before the character, so the index must be past the line's first. Among blanks,
    /// two in a row make two gaps and one of width 0 makes none.
    /// </summary>
    private readonly bool IsGap(int index, bool onlyBlanks) =>
        !Places[index].IsReading && (!onlyBlanks || Places[index - 1].Width > 0 && LineBreaks.IsBlank(Pieces[index - 1].Code));
}
