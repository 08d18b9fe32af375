/*
 * Binds a slider to one component of the colour in both directions. Moving the slider calls the
 * setter on the container above it, and a change of that component, whichever control caused it,
 * moves the slider. The sealed classes only supply the matching getter and setter.
 */
namespace ColorPicker;

/// <summary>Lets the slider on its object show and change one component of the colour.</summary>
public abstract class ColorSliderView(Func<HSVColorPickerDataContainer, ReadOnlyReactiveValue<float>> get, Action<HSVColorPickerDataContainer, float> set) : Component
{
    protected override void OnCreated()
    {
        var (slider, data) = (this.Get<Slider>()!, this.GetAbove<HSVColorPickerDataContainer>()!);
        slider.Changed.Subscribe(value => set(data, value)).AddTo(this);
        get(data).Subscribe(slider.SetSilently).AddTo(this);
    }
}

public sealed class HueSliderView() : ColorSliderView(static data => data.H, static (data, value) => data.SetHue(value));

public sealed class SaturationSliderView() : ColorSliderView(static data => data.S, static (data, value) => data.SetSaturation(value));

public sealed class ValueSliderView() : ColorSliderView(static data => data.V, static (data, value) => data.SetValue(value));
