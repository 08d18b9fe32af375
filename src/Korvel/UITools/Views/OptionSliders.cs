/*
 * Binds sliders to numeric options: the base class reads option.Property and writes slider changes
 * to option.Value. The concrete classes only choose which option to pass to its constructor.
 */
using Tools;

namespace UITools;

/// <summary>Shows and changes an option that is a number.</summary>
public abstract class OptionSlider(FloatOption option) : ReactiveSlider
{
    protected override ReadOnlyReactiveValue<float> ReactiveProperty => option.Property;

    protected override void SetValue(float value) => option.Value = value;
}

public sealed class BrightnessOptionSlider() : OptionSlider(DisplayOptions.Instance.Brightness);

public sealed class ScrollSensitivityOptionSlider() : OptionSlider(UIOptions.Instance.ScrollSensitivity);
