/*
 * Binds toggles to the shared WalkOptions, so several toggles for one option agree.
 */
using UITools;

namespace Tools2D;

public sealed class ClickToMoveOptionToggle() : OptionToggle(WalkOptions.Instance.ClickToMoveEnabled);

/// <summary>A toggle that selects one walking speed.</summary>
public sealed class WalkSpeedToggle : ReactiveToggle
{
    [Authored] private WalkOptions.Speed _speed;

    protected override ReadOnlyReactiveValue<bool> EnableProperty =>
        WalkOptions.Instance.WalkSpeed.Property.Derive(speed => speed == (int)_speed);

    protected override void SetEnabled(bool isEnabled)
    {
        // Only switching on writes the speed. A toggle that goes off because another speed was
        // chosen must not overwrite that choice.
        if (isEnabled)
            WalkOptions.Instance.WalkSpeed.Value = (int)_speed;
    }
}
