/*
 * Reports the holder's WordCount as achievement progress and derives it again from OnWordUnlocked,
 * passed through OncePerFrame, without keeping a count itself.
 */
using Achievements;

/// <summary>Counts the words that the player has discovered.</summary>
public sealed class WordUnlockAchievementData : AchievementWithProgressData
{
    [Authored] private WordsSavedDataHolder _wordSavedData = null!;

    public override ReadOnlyReactiveValue<int> CurrentValueProperty => _wordSavedData.OnWordUnlocked.OncePerFrame().DeriveOn(GetCurrentValue);

    public override int GetCurrentValue() => _wordSavedData.WordCount;
}
