using Badges;

namespace Minigames;

/// <summary>Is 1 while an unlocked minigame was never played.</summary>
public sealed class AllMinigamesBadge : BadgeData
{
    [Authored] private MinigameSavedDataHolder _saveData = null!;
    [Authored] private bool _hasVisibilityOption = true;

    public override bool HasVisibilityOption => _hasVisibilityOption;

    public override ReadOnlyReactiveValue<int> Property => _saveData.IsThereAnyNotPlayedGameProperty().Derive(static isThere => isThere ? 1 : 0);
}
