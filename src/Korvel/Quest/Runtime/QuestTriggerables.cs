/*
 * Scene components that turn a trigger into a change of quest progress. Trigger passes the
 * authored quest or objective to a QuestSaveDataHolder, and the completers' HasNoEffect asks that
 * same holder whether their work is already done. No progress is kept here, so the answer follows
 * whatever else changes the holder.
 */
using Tools;

namespace Quest;

// Triggerables that change quests.

public sealed class QuestStarter : Component, ITriggerable
{
    [Authored] private QuestSaveDataHolder _questSaveData = null!;
    [Authored] private Quest _quest = null!;
    /// <summary>Also tracks the quest if it is already running.</summary>
    [Authored] private bool _followsIfRunning = true;

    public Quest GetQuest() => _quest;

    /// <summary>
    /// The second argument is true for a quest that is not started yet, whatever the flag says. It
    /// is false only when the flag is off and the quest has already been started.
    /// </summary>
    public void Trigger(SceneObject? source = null) => _questSaveData.StartQuest(_quest, _followsIfRunning || !_questSaveData.IsStarted(_quest));
}

public sealed class ObjectiveCompleter : Component, ITriggerable
{
    [Authored] private QuestObjective _objective = null!;
    [Authored] private Quest _quest = null!;
    [Authored] private QuestSaveDataHolder _questSave = null!;

    public void Trigger(SceneObject? source = null) => _questSave.CompleteObjective(_quest, _objective, autoSwitchToQuest: true);

    public bool HasNoEffect() => _questSave.IsObjectiveCompleted(_objective, _quest);
}

public sealed class ObjectivesCompleter : Component, ITriggerable
{
    [Authored] private QuestObjective[] _objectives = [];
    [Authored] private Quest _quest = null!;
    [Authored] private QuestSaveDataHolder _questSave = null!;

    public void Trigger(SceneObject? source = null)
    {
        foreach (var objective in _objectives)
            _questSave.CompleteObjective(_quest, objective, autoSwitchToQuest: true);
    }

    /// <summary>
    /// One open objective makes this false, while an empty array makes it true, because there is
    /// nothing left to complete.
    /// </summary>
    public bool HasNoEffect() => Array.TrueForAll(_objectives, objective => _questSave.IsObjectiveCompleted(objective, _quest));
}

public sealed class QuestCompleter : Component, ITriggerable
{
    [Authored] private Quest _quest = null!;
    [Authored] private QuestSaveDataHolder _questSave = null!;

    public void Trigger(SceneObject? source = null) => _questSave.CompleteQuest(_quest, save: true);

    public bool HasNoEffect() => _questSave.IsQuestCompleted(_quest);
}
