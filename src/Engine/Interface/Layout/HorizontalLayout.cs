/*
 * Shares the width of one row among its children before asking for heights, since a preferred
 * height depends on the width given. Measuring and arranging run the same sharing step, which
 * starts again from the preferred widths, so it can be repeated for another room. Flexible weights
 * take up spare or missing space; without them, only children that can break lines give way.
 */
namespace Engine2D;

/// <summary>Places children side by side, from left to right.</summary>
public sealed class HorizontalLayout : Layout
{
    [Authored] private bool _stretches;

    /// <summary>Gives all children the full height.</summary>
    public bool Stretches
    {
        get => _stretches;
        set => Change(ref _stretches, value);
    }

    private protected override float MeasureWidth() => MeasureRowWidth();

    private protected override float MeasureHeight(float width)
    {
        ShareWidth(width);
        var height = 0f;
        foreach (ref readonly var slot in Slots)
            height = Math.Max(height, slot.PreferredHeight(slot.Width));
        return height;
    }

    private protected override void Arrange(Area room)
    {
        // The leftover can be negative; a centred row then sticks out equally on both sides.
        var left = room.Left + ShareWidth(room.Width) * Alignment.FromLeft();
        foreach (ref var slot in Slots)
        {
            slot.Height = _stretches || slot.FlexibleHeight > 0 ? room.Height : slot.PreferredHeight(slot.Width);
            slot.Place(left, room.Top - (room.Height - slot.Height) * Alignment.FromTop());
            left += slot.Width + Spacing;
        }
    }

    /// <summary>Gives each child its width and returns what is left over.</summary>
    private float ShareWidth(float room)
    {
        var (free, shares) = (room - Gaps(Slots.Length), 0f);
        foreach (ref var slot in Slots)
        {
            slot.Width = slot.PreferredWidth;
            free -= slot.Width;
            shares += slot.FlexibleWidth;
        }

        // Without weights, spare space is left to the alignment, and a shortage of up to one unit
        // is accepted without narrowing text.
        if (shares == 0)
            return free < -1 ? BreakLines(free) : free;

        // With 20 free and weights 1 and 3, widths 60 and 20 become 65 and 35.
        foreach (ref var slot in Slots)
            slot.Width = Math.Max(0, slot.Width + free * slot.FlexibleWidth / shares);
        return 0;
    }

    /// <summary>If space is short, children that can wrap their text shrink in proportion to their width.</summary>
    private float BreakLines(float free)
    {
        var breakable = 0f;
        foreach (ref readonly var slot in Slots)
            if (slot.CanBreakLines)
                breakable += slot.Width;
        if (breakable == 0)
            return free;

        foreach (ref var slot in Slots)
            if (slot.CanBreakLines)
                slot.Width = Math.Max(0, slot.Width + free * slot.Width / breakable);
        // A shortage of 30 against 100 breakable is absorbed and gives 0; one of 120 leaves -20.
        return Math.Min(0, free + breakable);
    }
}
