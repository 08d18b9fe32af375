namespace Engine2D;

/// <summary>
/// A value that the player drags along a track. The fill reaches from the start of the track to the knob, which
/// stands on the value; both are children of the rectangle along which the knob moves.
/// </summary>
public sealed class Slider : Selectable, IDrag
{
    [Authored] private float _min;
    [Authored] private float _max = 1;
    [Authored] private float _value;
    [Authored] private float _step;
    [Authored] private bool _isVertical;
    [Authored] private RectTransform? _fill;
    [Authored] private RectTransform? _knob;

    private readonly ReactiveValue<float> _changed = new();

    /// <summary>Setting a different value notifies subscribers.</summary>
    public float Value
    {
        get => _value;
        set
        {
            if (Set(value))
                _changed.SetValue(_value, forceNotify: true);
        }
    }

    /// <summary>Emits each new value, whether set by the player or by code.</summary>
    public Observable<float> Changed => _changed.Skip(1);

    public float Min => _min;

    public float Max => _max;

    /// <summary>The value as a fraction of the range from minimum to maximum.</summary>
    public float Fraction
    {
        get => _max == _min ? 0 : (_value - _min) / (_max - _min);
        set => Value = _min + value * (_max - _min);
    }

    /// <summary>Sets the value without notifying subscribers.</summary>
    public void SetSilently(float value) => Set(value);

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        Follow(pointer);
    }

    public void OnDrag(PointerEvent pointer) => Follow(pointer);

    internal override bool TakesStep(Point step)
    {
        var along = _isVertical ? step.Y : step.X;
        if (along == 0)
            return false;

        Value += along * (_step > 0 ? _step : (_max - _min) / 10);
        return true;
    }

    protected override void OnEnabled() => ShowValue();

    private void Follow(PointerEvent pointer)
    {
        if (!IsInteractable)
            return;

        var track = _knob?.Parent as RectTransform ?? _fill?.Parent as RectTransform ?? Rect;
        var place = (track.FromWorld(pointer.Position) - track.Area.Min) / track.Size;
        Fraction = Math.Clamp(_isVertical ? place.Y : place.X, 0, 1);
    }

    private bool Set(float value)
    {
        if (_step > 0)
            value = _min + MathF.Round((value - _min) / _step) * _step;
        value = Math.Clamp(value, _min, _max);
        if (_value == value)
            return false;

        _value = value;
        ShowValue();
        return true;
    }

    private void ShowValue()
    {
        if (_fill != null)
            _fill.AnchorMax = Along(_fill.AnchorMax);
        if (_knob != null)
            (_knob.AnchorMin, _knob.AnchorMax) = (Along(_knob.AnchorMin), Along(_knob.AnchorMax));
    }

    private Vector2 Along(Vector2 anchor) => _isVertical ? new Vector2(anchor.X, Fraction) : new Vector2(Fraction, anchor.Y);
}
