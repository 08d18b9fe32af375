/*
 * Breaks the row of children into lines and stacks them downwards. Measuring writes each child's
 * width and height into the shared slots; measuring and arranging then cut those slots into lines
 * with the same method, so height and placement agree on the breaks. Alignment shifts the block of
 * lines, each line within the width and each child within its line.
 */
namespace Engine2D;

/// <summary>Places children side by side, wrapping to a new line when the width is used up.</summary>
public sealed class FlowLayout : Layout
{
    [Authored] private float _lineSpacing;

    public float LineSpacing
    {
        get => _lineSpacing;
        set => Change(ref _lineSpacing, value);
    }

    private protected override float MeasureWidth() => MeasureRowWidth();

    private protected override float MeasureHeight(float width)
    {
        // Starts one spacing below zero because each line adds one, so three lines count two gaps.
        // Without children the result is clamped to 0.
        var height = -_lineSpacing;
        for (var rest = MeasureAll(width); rest.Length > 0;)
        {
            var line = TakeLine(ref rest, width, out _);
            height += Highest(line) + _lineSpacing;
        }

        return Math.Max(0, height);
    }

    private protected override void Arrange(Area room)
    {
        // Must come before the loop, as MeasureHeight also fills in the slot sizes for this width,
        // which TakeLine and Highest read.
        var top = room.Top - (room.Height - MeasureHeight(room.Width)) * Alignment.FromTop();
        for (var rest = Slots; rest.Length > 0;)
        {
            var line = TakeLine(ref rest, room.Width, out var lineWidth);
            var left = room.Left + (room.Width - lineWidth) * Alignment.FromLeft();
            var height = Highest(line);
            foreach (ref readonly var slot in line)
            {
                slot.Place(left, top - (height - slot.Height) * Alignment.FromTop());
                left += slot.Width + Spacing;
            }

            top -= height + _lineSpacing;
        }
    }

    private Span<LayoutSlot> MeasureAll(float width)
    {
        foreach (ref var slot in Slots)
        {
            slot.Width = slot.WidthWithin(width);
            slot.Height = slot.PreferredHeight(slot.Width);
        }

        return Slots;
    }

    /// <summary>Takes as many children off <paramref name="rest"/> as fit into the width, at least one.</summary>
    private Span<LayoutSlot> TakeLine(ref Span<LayoutSlot> rest, float room, out float width)
    {
        width = rest[0].Width;
        var count = 1;
        // With room 100, spacing 10 and widths 40, 40 and 30, two fit (90) and the third would
        // need 130.
        while (count < rest.Length && width + Spacing + rest[count].Width <= room)
            width += Spacing + rest[count++].Width;

        var line = rest[..count];
        rest = rest[count..];
        return line;
    }

    private static float Highest(Span<LayoutSlot> line)
    {
        var height = 0f;
        foreach (ref readonly var slot in line)
            height = Math.Max(height, slot.Height);
        return height;
    }
}
