namespace Engine2D;

/// <summary>Shows which part of scrollable content is visible, and lets the player drag to scroll.</summary>
public sealed class ScrollBar : Component, IPointerDown, IDrag
{
    private const float SmallestThumb = 24;

    [Authored] private RectTransform _thumb = null!;
    [Authored] private bool _isVertical = true;

    private readonly ReactiveValue<float> _changed = new();
    private float _value = 1;
    private float _grip;

    /// <summary>From 0 at the bottom or left to 1. Setting a different value notifies subscribers.</summary>
    public float Value
    {
        get => _value;
        set
        {
            value = Math.Clamp(value, 0, 1);
            if (_value == value)
                return;

            Show(value, Size);
            _changed.SetValue(value, forceNotify: true);
        }
    }

    /// <summary>The visible fraction of the content; 1 for all of it.</summary>
    public float Size { get; private set; } = 1;

    public Observable<float> Changed => _changed.Skip(1);

    /// <summary>The thumb's part of the track, which is never too small to grab.</summary>
    private float ThumbSize => Math.Clamp(SmallestThumb / Math.Max(1, Along(Rect.Size)), Size, 1);

    /// <summary>Sets the value and size without notifying subscribers.</summary>
    public void Show(float value, float size)
    {
        (_value, Size) = (Math.Clamp(value, 0, 1), Math.Clamp(size, 0, 1));
        PlaceThumb();
    }

    /// <summary>A press on the thumb keeps the grab offset; a press on the track centres the thumb there.</summary>
    public void OnPointerDown(PointerEvent pointer)
    {
        _grip = PlaceOf(pointer) - Start;
        if (_grip < 0 || _grip > ThumbSize)
            _grip = ThumbSize / 2;
        OnDrag(pointer);
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (ThumbSize < 1)
            Value = (PlaceOf(pointer) - _grip) / (1 - ThumbSize);
    }

    protected override void OnEnabled() => PlaceThumb();

    private float Start => (1 - ThumbSize) * _value;

    private float PlaceOf(PointerEvent pointer) => Along((Rect.FromWorld(pointer.Position) - Rect.Area.Min) / Rect.Size);

    private float Along(Vector2 vector) => _isVertical ? vector.Y : vector.X;

    private void PlaceThumb()
    {
        var (start, end) = (Start, Start + ThumbSize);
        (_thumb.AnchorMin, _thumb.AnchorMax) = _isVertical
            ? (new Vector2(_thumb.AnchorMin.X, start), new Vector2(_thumb.AnchorMax.X, end))
            : (new Vector2(start, _thumb.AnchorMin.Y), new Vector2(end, _thumb.AnchorMax.Y));
    }
}
