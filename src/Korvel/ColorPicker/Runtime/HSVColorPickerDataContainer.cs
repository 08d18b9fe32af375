using Tools;

namespace ColorPicker;

/// <summary>Holds the colour that its child controls show and edit.</summary>
public sealed class HSVColorPickerDataContainer : Component
{
    private readonly ReactiveValue<Color> _currentColor = new(Color.Black);
    private readonly ReactiveValue<float> _h = new(), _s = new(), _v = new();

    /// <summary>
    /// Always opaque. It updates after each of hue, saturation and value, so <see cref="SetColor"/> emits up to two intermediate
    /// colours.
    /// </summary>
    public ReadOnlyReactiveValue<Color> CurrentColor => _currentColor;

    public ReadOnlyReactiveValue<float> H => _h;

    public ReadOnlyReactiveValue<float> S => _s;

    public ReadOnlyReactiveValue<float> V => _v;

    public void SetColor(Color color)
    {
        var (h, s, v) = Hsv.From(color);
        SetHue(h);
        SetSaturation(s);
        SetValue(v);
    }

    public void SetHue(float h) => Set(_h, h);

    public void SetSaturation(float s) => Set(_s, s);

    public void SetValue(float v) => Set(_v, v);

    private void Set(ReactiveValue<float> component, float value)
    {
        component.Value = value;
        _currentColor.Value = new Hsv(_h.Value, _s.Value, _v.Value).ToColor();
    }
}
