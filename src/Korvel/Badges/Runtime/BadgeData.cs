namespace Badges;

/// <summary>A count of new items, shown on a button.</summary>
public abstract class BadgeData : DataAsset
{
    [Authored] private string _key = "";
    [Authored] private int _maxValue = 99;

    public virtual string Key => _key;

    /// <summary>Whether the player can switch the badge off.</summary>
    public abstract bool HasVisibilityOption { get; }

    public abstract ReadOnlyReactiveValue<int> Property { get; }

    public virtual ReadOnlyReactiveValue<bool> Visibility => HasVisibilityOption
        ? BadgeOptions.Instance.GetBadgeVisibility(Key).Derive(Property, static (isOn, count) => isOn && count > 0)
        : Property.Derive(static count => count > 0);

    /// <summary>The count while the badge is visible, else 0.</summary>
    public ReadOnlyReactiveValue<int> VisibleCount => Property.Derive(Visibility, static (count, isVisible) => isVisible ? count : 0);

    /// <summary>The highest count that is displayed.</summary>
    public int MaxValue => _maxValue;
}
