/*
 * Derives achievement progress from the saved quests, with two flags that choose which kinds
 * count.
 */
using Achievements;

namespace Quest;

/// <summary>Counts the quests that the player has finished.</summary>
public sealed class QuestCompletedCountAchievementData : AchievementWithProgressData
{
    [Authored] private bool _includingOptionals;
    [Authored] private bool _includingMainQuests;
    [Authored] private QuestSaveDataHolder _savedData = null!;

    public bool IncludingOptionals => _includingOptionals;

    public bool IncludingMainQuests => _includingMainQuests;

    /// <summary>
    /// Completions of a kind that does not count cause no recount. The holder stores a quest before
    /// announcing it, so the recount includes it.
    /// </summary>
    public override ReadOnlyReactiveValue<int> CurrentValueProperty => _savedData.OnQuestCompleted
        .Where(quest => quest.IsOptional ? _includingOptionals : _includingMainQuests)
        .DeriveOn(GetCurrentValue);

    public override int GetCurrentValue() => _savedData.GetCompletedQuestsCount(_includingMainQuests, _includingOptionals);
}
