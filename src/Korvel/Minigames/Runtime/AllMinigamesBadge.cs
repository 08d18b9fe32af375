/*
 * Derives the badge's count from the saved data's flag for unplayed games, so it is 1 even when
 * several games are unplayed.
 */
using Badges;

namespace Minigames;

/// <summary>Counts 1 while any unlocked minigame has never been played.</summary>
public sealed class AllMinigamesBadge : BadgeData
{
    [Authored] private MinigameSavedDataHolder _saveData = null!;
    [Authored] private bool _hasVisibilityOption = true;

    public override bool HasVisibilityOption => _hasVisibilityOption;

    public override ReadOnlyReactiveValue<int> Property => _saveData.IsThereAnyNotPlayedGameProperty().Derive(static isThere => isThere ? 1 : 0);
}
