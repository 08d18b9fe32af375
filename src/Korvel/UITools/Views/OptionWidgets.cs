/*
 * Connects on/off and numeric options to toggles and sliders, and applies the brightness option to
 * a canvas overlay. The two abstract classes read the option's Property and write user changes to
 * its Value; the concrete ones only choose the option. BrightnessCanvasView subscribes to the same
 * brightness option that the slider writes, so the overlay follows the slider without a direct
 * link between them.
 */
using Tools;

namespace UITools;

/// <summary>Shows and changes an option that is on or off.</summary>
public abstract class OptionToggle(BoolOption option) : ReactiveToggle
{
    protected override ReadOnlyReactiveValue<bool> EnableProperty => option.Property;

    protected override void SetEnabled(bool isEnabled) => option.Value = isEnabled;
}

/// <summary>
/// On means disabled, because the option's value reaches the toggle unchanged.
/// </summary>
public sealed class GameResumerScreenDisableOptionToggle() : OptionToggle(GameResumerScreenOptions.Instance.Disabled);

public sealed class HearingImpairedModeOptionToggle() : OptionToggle(AccessibilityOptions.Instance.HearingImpairedMode);

public sealed class LeftHandedModeOptionToggle() : OptionToggle(AccessibilityOptions.Instance.LeftHandedMode);

public sealed class LowBatteryWarningOptionToggle() : OptionToggle(BatteryOptions.Instance.LowBatteryWarning);

public sealed class PauseOnUnfocusOptionToggle() : OptionToggle(AccessibilityOptions.Instance.PauseOnUnFocus);

public sealed class ScreenShakeDisableOptionToggle() : OptionToggle(AccessibilityOptions.Instance.ScreenShakeDisabled);

public sealed class WindowedModeOptionToggle() : OptionToggle(DisplayOptions.Instance.WindowedMode);

/// <summary>Shows and changes an option that is a number.</summary>
public abstract class OptionSlider(FloatOption option) : ReactiveSlider
{
    protected override ReadOnlyReactiveValue<float> ReactiveProperty => option.Property;

    protected override void SetValue(float value) => option.Value = value;
}

public sealed class BrightnessOptionSlider() : OptionSlider(DisplayOptions.Instance.Brightness);

public sealed class ScrollSensitivityOptionSlider() : OptionSlider(UIOptions.Instance.ScrollSensitivity);

/// <summary>Darkens everything behind it as the player likes it.</summary>
public sealed class BrightnessCanvasView : Component
{
    /// <summary>
    /// The overlay's alpha at brightness 0, which is the highest it reaches.
    /// </summary>
    private const float MinOpacity = 0.7f;

    protected override void OnStarted()
    {
        var canvasGroup = this.Get<CanvasGroup>()!;
        // Alpha falls linearly as brightness rises: 0 gives 0.7, 0.5 gives 0.35 and 1 gives 0. The
        // clamp keeps values outside 0 to 1 within that range.
        DisplayOptions.Instance.Brightness.Property
            .Subscribe(brightness => canvasGroup.Alpha = MinOpacity - MinOpacity * Math.Clamp(brightness, 0, 1))
            .AddTo(this);
    }
}
