/*
 * Turns the saved flag for unseen change notes into a badge count, so three unseen versions still
 * count as 1.
 */
using Badges;

namespace Changelog;

/// <summary>Counts 1 while any change note is unseen.</summary>
public sealed class ChangelogRelatedBadgeData : BadgeData
{
    [Authored] private bool _hasVisibilityOption = true;
    [Authored] private ChangelogSavedDataHolder _savedData = null!;

    public override bool HasVisibilityOption => _hasVisibilityOption;

    public override ReadOnlyReactiveValue<int> Property => _savedData.HasChangelogToSeeProperty.Derive(static hasAny => hasAny ? 1 : 0);
}
