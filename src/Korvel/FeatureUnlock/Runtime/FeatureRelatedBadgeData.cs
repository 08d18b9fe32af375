using Badges;

namespace FeatureUnlock;

/// <summary>Counts as another badge does, but only once the feature to which that badge leads is open.</summary>
public sealed class FeatureRelatedBadgeData : BadgeData
{
    [Authored] private BadgeData _badge = null!;
    [Authored] private FeatureData _feature = null!;
    [Authored] private FeaturesSavedDataHolder _savedData = null!;

    public override bool HasVisibilityOption => false;

    public override ReadOnlyReactiveValue<int> Property =>
        _badge.VisibleCount.Derive(_savedData.Features.ReactiveCount, (count, _) => _savedData.IsFeatureUnlocked(_feature) ? count : 0);
}
