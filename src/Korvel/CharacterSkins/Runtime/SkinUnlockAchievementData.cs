/*
 * Derives achievement progress from the size of the saved unlocked set, which is counted afresh on
 * unlock events instead of being kept as a separate tally.
 */
using Achievements;

namespace CharacterSkins;

/// <summary>Counts the elements that the player has earned.</summary>
public sealed class SkinUnlockAchievementData : AchievementWithProgressData
{
    [Authored] private SkinsUnlockedSavedDataHolder _savedData = null!;

    public override ReadOnlyReactiveValue<int> CurrentValueProperty => _savedData.OnSkinElementUnlocked.OncePerFrame().DeriveOn(GetCurrentValue);

    public override int GetCurrentValue() => _savedData.GetUnlockedSkinsCount();
}
