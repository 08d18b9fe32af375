namespace Badges;

/// <summary>A badge whose count is set from outside.</summary>
public abstract class BadgeWithEditableValueData : BadgeData
{
    [Authored] private bool _hasVisibilityOption = true;

    public override bool HasVisibilityOption => _hasVisibilityOption;

    public abstract void SetValue(int value, bool forceNotify);
}

public sealed class SimpleBadgeData : BadgeWithEditableValueData
{
    private readonly ReactiveValue<int> _property = new();

    public override ReadOnlyReactiveValue<int> Property => _property;

    public override void SetValue(int value, bool forceNotify) => _property.SetValue(value, forceNotify);
}

/// <summary>A badge whose count is the sum of the visible counts of other badges.</summary>
public sealed class CombinedBadgeData : BadgeData
{
    [Authored] private BadgeData[] _badges = [];

    public override bool HasVisibilityOption => false;

    public override ReadOnlyReactiveValue<int> Property => _badges.Aggregate<BadgeData, ReadOnlyReactiveValue<int>>(
        new ReactiveValue<int>(),
        static (sum, badge) => sum.Derive(badge.VisibleCount, static (before, count) => before + count));
}
