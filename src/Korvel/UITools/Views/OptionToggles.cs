/*
 * Binds toggles to on/off options. ReactiveToggle follows option.Property and sends toggle changes
 * to SetEnabled, which stores them in option.Value. The concrete classes only choose the option to
 * pass to the base constructor.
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
/// The option is bound without inversion, so the toggle being on means the screen is disabled.
/// </summary>
public sealed class GameResumerScreenDisableOptionToggle() : OptionToggle(GameResumerScreenOptions.Instance.Disabled);

public sealed class HearingImpairedModeOptionToggle() : OptionToggle(AccessibilityOptions.Instance.HearingImpairedMode);

public sealed class LeftHandedModeOptionToggle() : OptionToggle(AccessibilityOptions.Instance.LeftHandedMode);

public sealed class LowBatteryWarningOptionToggle() : OptionToggle(BatteryOptions.Instance.LowBatteryWarning);

public sealed class PauseOnUnfocusOptionToggle() : OptionToggle(AccessibilityOptions.Instance.PauseOnUnFocus);

/// <summary>
/// Here too, on means that the shake is disabled.
/// </summary>
public sealed class ScreenShakeDisableOptionToggle() : OptionToggle(AccessibilityOptions.Instance.ScreenShakeDisabled);

public sealed class WindowedModeOptionToggle() : OptionToggle(DisplayOptions.Instance.WindowedMode);
