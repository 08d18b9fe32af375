/*
 * Builds small screens from JSON text and checks that widgets stay in step with the values behind
 * them: a toggle and the left-handed option write each other, and a slider's value reaches the
 * opacity of a separate shade.
 */
using Tests.EngineTests;
using Tools;

namespace Tests.UIToolsTests;

public sealed class OptionWidgets : InterfaceTest
{
    [Fact]
    public void A_toggle_and_its_option_are_always_the_same()
    {
        var option = AccessibilityOptions.Instance.LeftHandedMode;
        option.Value = true;
        var toggle = OpenScreen("""{ "name": "Hand", "rect": {}, "Toggle": {}, "LeftHandedModeOptionToggle": {} }""").Child("Hand")!.Get<Toggle>()!;
        Assert.True(toggle.IsOn);

        toggle.IsOn = false;
        Assert.False(option.Value);
        option.Value = true;
        Assert.True(toggle.IsOn);
    }

    /// <summary>
    /// The darkness fits 0.7 × (1 − brightness), so 0.4 gives 0.42; −1 expects the 0.7 that 0 would
    /// give, not 1.4.
    /// </summary>
    [Theory]
    [InlineData(1, 0)]
    [InlineData(0.4, 0.42)]
    [InlineData(-1, 0.7)]
    public void Less_brightness_darkens_the_picture(float brightness, float darkness)
    {
        var screen = OpenScreen("""
            { "name": "Shade", "rect": {}, "CanvasGroup": {}, "BrightnessCanvasView": {} },
            { "name": "Slider", "rect": {}, "Slider": { "min": -1 }, "BrightnessOptionSlider": {} }
            """);
        screen.Child("Slider")!.Get<Slider>()!.Value = brightness;
        Assert.Equal(darkness, screen.Child("Shade")!.Get<CanvasGroup>()!.Alpha, 0.001);
    }
}
