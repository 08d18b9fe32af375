/*
 * Measures a column of slots and then places it: the width is that of the widest child, the height
 * the sum of the children's heights and the gaps. Arrange first has ShareHeight store each slot's
 * size, then walks down from the top edge.
 */
namespace Engine2D;

/// <summary>Places children below each other, from top to bottom.</summary>
public sealed class VerticalLayout : Layout
{
    [Authored] private bool _stretches;

    /// <summary>Gives all children the full width.</summary>
    public bool Stretches
    {
        get => _stretches;
        set => Change(ref _stretches, value);
    }

    private protected override float MeasureWidth()
    {
        var width = 0f;
        foreach (ref readonly var slot in Slots)
            width = Math.Max(width, slot.PreferredWidth);
        return width;
    }

    private protected override float MeasureHeight(float width)
    {
        var height = Gaps(Slots.Length);
        foreach (ref readonly var slot in Slots)
            height += slot.PreferredHeight(WidthOf(slot, width));
        return height;
    }

    private protected override void Arrange(Area room)
    {
        // ShareHeight must run before the loop, as it writes the sizes that Place and the step
        // down read.
        var top = room.Top - ShareHeight(room) * Alignment.FromTop();
        foreach (ref readonly var slot in Slots)
        {
            slot.Place(room.Left + (room.Width - slot.Width) * Alignment.FromLeft(), top);
            top -= slot.Height + Spacing;
        }
    }

    /// <summary>Gives each child its size and returns the height that is left over.</summary>
    private float ShareHeight(Area room)
    {
        var (free, shares) = (room.Height - Gaps(Slots.Length), 0f);
        foreach (ref var slot in Slots)
        {
            slot.Width = WidthOf(slot, room.Width);
            slot.Height = slot.PreferredHeight(slot.Width);
            free -= slot.Height;
            shares += slot.FlexibleHeight;
        }

        if (shares == 0)
            return free;

        // Spare height is split by share: 30 left over with shares 1 and 2 adds 10 and 20. A
        // negative rest shrinks the flexible children the same way, but not below 0.
        foreach (ref var slot in Slots)
            slot.Height = Math.Max(0, slot.Height + free * slot.FlexibleHeight / shares);
        return 0;
    }

    private float WidthOf(in LayoutSlot slot, float room) =>
        _stretches || slot.FlexibleWidth > 0 ? room : slot.WidthWithin(room);
}
