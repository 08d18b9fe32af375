using Badges;

namespace FeatureUnlock;

/// <summary>Mirrors the count of another badge, but only once a feature is unlocked.</summary>
public sealed class FeatureRelatedBadgeData : BadgeData
{
    [Authored] private BadgeData _badge = null!;
    [Authored] private FeatureData _feature = null!;
    [Authored] private FeaturesSavedDataHolder _savedData = null!;

    public override bool HasVisibilityOption => false;

    public override ReadOnlyReactiveValue<int> Property =>
        _badge.VisibleCount.Derive(_savedData.Features.ReactiveCount, (count, _) => _savedData.IsFeatureUnlocked(_feature) ? count : 0);
}
