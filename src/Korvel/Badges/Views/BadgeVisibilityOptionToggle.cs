/*
 * Reads and writes the visibility option stored under the badge's key, so badges with equal keys
 * share one switch.
 */
using UITools;

namespace Badges;

public sealed class BadgeVisibilityOptionToggle : ReactiveToggle
{
    [Authored] private BadgeData _badge = null!;

    protected override ReadOnlyReactiveValue<bool> EnableProperty => BadgeOptions.Instance.GetBadgeVisibility(_badge.Key);

    protected override void SetEnabled(bool isEnabled) => BadgeOptions.Instance.SetBadgeVisibility(_badge.Key, isEnabled);
}
