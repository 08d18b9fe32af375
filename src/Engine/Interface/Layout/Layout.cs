using System.Runtime.InteropServices;

namespace Engine2D;

/// <summary>
/// Positions the children of its object in order. It runs before drawing whenever a size, a text or the children have changed;
/// <see cref="Canvas.LayOut"/> runs it immediately.
/// </summary>
public abstract class Layout : Component, IMeasured
{
    private static bool _isRequested;

    [Authored] private Padding _padding;
    [Authored] private float _spacing;
    [Authored] private Alignment _alignment;
    [Authored] private bool _fitsWidth;
    [Authored] private bool _fitsHeight;

    private readonly List<LayoutSlot> _slots = [];

    public Padding Padding
    {
        get => _padding;
        set => Change(ref _padding, value);
    }

    /// <summary>The distance between neighbours.</summary>
    public float Spacing
    {
        get => _spacing;
        set => Change(ref _spacing, value);
    }

    /// <summary>How the children are aligned when there is spare space.</summary>
    public Alignment Alignment
    {
        get => _alignment;
        set => Change(ref _alignment, value);
    }

    /// <summary>Resizes its object to the width of its content.</summary>
    public bool FitsWidth
    {
        get => _fitsWidth;
        set => Change(ref _fitsWidth, value);
    }

    /// <summary>Resizes its object to the height of its content.</summary>
    public bool FitsHeight
    {
        get => _fitsHeight;
        set => Change(ref _fitsHeight, value);
    }

    float IMeasured.PreferredWidth => _fitsWidth ? Collect().MeasureWidth() + _padding.Width : -1;

    private protected Span<LayoutSlot> Slots => CollectionsMarshal.AsSpan(_slots);

    /// <summary>Requests a new layout before the next draw, because a preferred size has changed.</summary>
    public static void Request() => _isRequested = true;

    float IMeasured.GetPreferredHeight(float width) =>
        _fitsHeight ? Collect().MeasureHeight(width - _padding.Width) + _padding.Height : -1;

    /// <summary>True once after something changed.</summary>
    internal static bool TakeRequest()
    {
        var isRequested = _isRequested || RectTransform.AnyResized;
        _isRequested = RectTransform.AnyResized = false;
        return isRequested;
    }

    /// <summary>Positions the children. Parent layouts have already run.</summary>
    internal void Run()
    {
        Collect();
        if (!IsSizedFromAbove())
            FitContent();
        Arrange(_padding.Shrink(Rect.Area));
    }

    /// <summary>The total preferred width of the children.</summary>
    private protected abstract float MeasureWidth();

    private protected abstract float MeasureHeight(float width);

    private protected abstract void Arrange(Area room);

    /// <summary>The total spacing between <paramref name="count"/> children.</summary>
    private protected float Gaps(int count) => Math.Max(0, count - 1) * _spacing;

    /// <summary>The preferred width of all children in one row, with the gaps between them.</summary>
    private protected float MeasureRowWidth()
    {
        var width = Gaps(Slots.Length);
        foreach (ref readonly var slot in Slots)
            width += slot.PreferredWidth;
        return width;
    }

    private Layout Collect()
    {
        _slots.Clear();
        var children = Object.Children;
        for (var i = 0; i < children.Count; i++)
            if (children[i].ActiveSelf && LayoutSlot.Of(children[i]) is { } slot)
                _slots.Add(slot);
        return this;
    }

    private bool IsSizedFromAbove() =>
        Object.Parent?.Get<Layout>() is { IsRunning: true } && Object.Get<LayoutItem>() is not { IsIgnored: true };

    private void FitContent()
    {
        var size = Rect.Size;
        if (_fitsWidth)
            size.X = MeasureWidth() + _padding.Width;
        if (_fitsHeight)
            size.Y = MeasureHeight(size.X - _padding.Width) + _padding.Height;
        Rect.Size = size;
    }

    private protected static void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;

        field = value;
        Request();
    }
}
