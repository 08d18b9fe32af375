using Badges;

namespace CharacterSkins;

/// <summary>Counts the elements that are new to the player.</summary>
public sealed class SkinBadgesData : BadgeData
{
    [Authored] private SkinBadgesSavedDataHolder _badgesSaveData = null!;
    [Authored] private bool _hasVisibilityOption = true;

    public override bool HasVisibilityOption => _hasVisibilityOption;

    public override ReadOnlyReactiveValue<int> Property => _badgesSaveData.Badges.ReactiveCount;
}
