/*
 * Ties the progress of several achievements to the saved data that already holds the counts. In
 * each class GetCurrentValue reads the number from a holder, and CurrentValueProperty passes one
 * of that holder's events through OncePerFrame and derives the value with the same method. No
 * class keeps a count of its own, so there is nothing here to save or to reset.
 */
using Achievements;

// Achievements for what the player has learnt.

/// <summary>Counts the discovered words.</summary>
public sealed class WordUnlockAchievementData : AchievementWithProgressData
{
    /// <summary>
    /// null! only quiets the compiler; reading either member below before the holder is assigned
    /// throws.
    /// </summary>
    [Authored] private WordsSavedDataHolder _wordSavedData = null!;

    public override ReadOnlyReactiveValue<int> CurrentValueProperty => _wordSavedData.OnWordUnlocked.OncePerFrame().DeriveOn(GetCurrentValue);

    public override int GetCurrentValue() => _wordSavedData.WordCount;
}

/// <summary>Counts the known kanji.</summary>
public sealed class KanjiUnlockAchievementData : AchievementWithProgressData
{
    [Authored] private WordsSavedDataHolder _wordSavedData = null!;

    /// <summary>
    /// Driven by word unlocks, because the kanji number comes from the same holder as the words. An
    /// unlock can leave the number as it was.
    /// </summary>
    public override ReadOnlyReactiveValue<int> CurrentValueProperty => _wordSavedData.OnWordUnlocked.OncePerFrame().DeriveOn(GetCurrentValue);

    public override int GetCurrentValue() => _wordSavedData.GetKanjiUnlockedNumber();
}

/// <summary>Counts the mastered words.</summary>
public sealed class WordMasteryAchievementData : AchievementWithProgressData
{
    [Authored] private LearningWordsSaveDataHolder _wordSavedData = null!;

    /// <summary>
    /// The signal is a changed due date, not mastery itself. A change in the mastered count that
    /// came without this event would show only at the next one.
    /// </summary>
    public override ReadOnlyReactiveValue<int> CurrentValueProperty => _wordSavedData.OnDueDateChanged.OncePerFrame().DeriveOn(GetCurrentValue);

    public override int GetCurrentValue() => _wordSavedData.GetElementsCount(LearningStatus.Mastered, allowOverlap: true);
}

/// <summary>Counts the finished review tests.</summary>
public sealed class SmartTestPerformedAchievementData : AchievementWithProgressData
{
    [Authored] private SmartTestSavedDataHolder _savedData = null!;

    /// <summary>
    /// The event serves only as a trigger: GetCurrentValue reads the stored total, so merged events
    /// lose no tests.
    /// </summary>
    public override ReadOnlyReactiveValue<int> CurrentValueProperty => _savedData.OnSmartTestDone.OncePerFrame().DeriveOn(GetCurrentValue);

    public override int GetCurrentValue() => _savedData.SmartTestCount;
}

/// <summary>Counts the finished tests of one grammar point, conjugation or kanji.</summary>
public sealed class FocusTestPerformedAchievementData : AchievementWithProgressData
{
    [Authored] private FocusTestSavedDataHolder _savedData = null!;

    /// <summary>
    /// Follows another event and holder than the review tests above, so OnSmartTestDone does not
    /// refresh this value.
    /// </summary>
    public override ReadOnlyReactiveValue<int> CurrentValueProperty => _savedData.OnFocusTestDone.OncePerFrame().DeriveOn(GetCurrentValue);

    public override int GetCurrentValue() => _savedData.TotalFocusTestCount;
}
