/*
 * Text fields that each show one figure from the saved data. PlayerTotalView decides when to
 * refresh, and the subclasses only build the string in GetText. None of them keeps a copy of its
 * figure, so a change made elsewhere appears at the next enabling or finished battle.
 */
using Achievements;
using Localization;
using Quest;
using SaveSystem;
using TextTools;
using Tools;

/// <summary>A total of the player's progress, recomputed when enabled and after each battle.</summary>
public abstract class PlayerTotalView : BasicText
{
    /// <summary>
    /// Runs again at each refresh, so it must read the saved data anew.
    /// </summary>
    protected abstract string GetText();

    /// <summary>
    /// The prepended value triggers a first refresh on enabling, before any battle ends; the value
    /// itself is ignored.
    /// </summary>
    protected override void OnEnabled() => BattleEvents.Instance.OnBattleFinished.Prepend(false).Subscribe(_ => SetText(GetText())).AddToEnabled(this);
}

/// <summary>
/// The total score over the saved battles, formatted by ToCultureString.
/// </summary>
public sealed class BossTotalScoreView : PlayerTotalView
{
    [Authored] private BattleSavedDataHolder _battleData = null!;

    protected override string GetText() => _battleData.GetTotalScore().ToCultureString();
}

public sealed class MasteryPointsTotalCountView : PlayerTotalView
{
    [Authored] private LearningWordsSaveDataHolder _wordsWithDueDate = null!;

    protected override string GetText() => $"{_wordsWithDueDate.GetTotalMasteryPoints()}";
}

public sealed class QuestCompletedCountView : PlayerTotalView
{
    [Authored] private QuestSaveDataHolder _questData = null!;

    protected override string GetText() => $"{_questData.CompletedQuests.Count}";
}

/// <summary>
/// Both test counts on one line, each after its label, as in "label 4 | label 2".
/// </summary>
public sealed class TestsFinishedCountView : PlayerTotalView
{
    [Authored] private GameText _smartTestText = new();
    [Authored] private GameText _focusTestText = new();
    [Authored] private SmartTestSavedDataHolder _smartTestSavedData = null!;
    [Authored] private FocusTestSavedDataHolder _focusTestSavedData = null!;

    protected override string GetText() =>
        $"{AppendColonTextFormatter.AppendColon(_smartTestText)} {_smartTestSavedData.SmartTestCount} | {AppendColonTextFormatter.AppendColon(_focusTestText)} {_focusTestSavedData.TotalFocusTestCount}";
}

/// <summary>The stars collected, out of three for each battle won.</summary>
public sealed class BattleRecordCollectedStarsTextView : PlayerTotalView
{
    [Authored] private BattleSavedDataHolder _battleSavedData = null!;
    [Authored] private BattleStarIconData _battleIconData = null!;

    protected override string GetText()
    {
        // Both numbers come from one call, so they describe the same set of battles.
        var (stars, total) = _battleSavedData.GetBattleStarsRecap();
        return $"{stars} / {total} {_battleIconData.GetStarEmojiString()}";
    }
}

public sealed class ConsecutiveDaysTextView : PlayerTotalView
{
    [Authored] private DailyPlaySessionsSavedDataHolder _playedDays = null!;

    protected override string GetText() => $"{_playedDays.GetCurrentConsecutiveDaysPlayed()}";
}

public sealed class MasteredWordsCountView : PlayerTotalView
{
    [Authored] private LearningWordsSaveDataHolder _wordsWithDueDate = null!;

    /// <summary>
    /// With overlap allowed, a mastered word counts here even if another status applies too. The
    /// pie chart counts without overlap, so its mastered slice can be smaller.
    /// </summary>
    protected override string GetText() => $"{_wordsWithDueDate.GetElementsCount(LearningStatus.Mastered, allowOverlap: true)}";
}

public sealed class MedalCountView : PlayerTotalView
{
    [Authored] private AchievementSaveDataHolder _savedData = null!;
    [Authored] private AchievementDataList _gameAchievements = null!;

    /// <summary>
    /// Goes through the game's achievements rather than the saved ones, so a saved entry that is
    /// not in the list adds nothing.
    /// </summary>
    protected override string GetText() => $"{_gameAchievements.Value.Count(_savedData.IsUnlocked)}";
}
