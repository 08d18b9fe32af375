/*
 * Triggers that fire on the quest progress held by a QuestSaveDataHolder. On start, the three
 * completion triggers pass TriggerAfter the state at that moment, whether that state may fire, a
 * stream that signals a later completion, and a delay. The last trigger subscribes to nothing and
 * decides once, on start.
 */
using Tools;

namespace Quest;

/// <summary>
/// Names the quest along with the objective, so that one trigger can wait for objectives of
/// different quests.
/// </summary>
public sealed record QuestAndObjective(Quest Quest, QuestObjective Objective);

/// <summary>Fires once, when an objective is completed.</summary>
public sealed class TriggerAfterObjectiveCompletion : ProgressTrigger
{
    [Authored] private double _triggerDelaySec;
    [Authored] private Quest _quest = null!;
    [Authored] private QuestObjective _objective = null!;
    [Authored] private bool _triggerOnStartIfCompleted;
    [Authored] private bool _dontListenObjectiveCompletion;
    [Authored] private QuestSaveDataHolder _questSavedData = null!;

    /// <summary>
    /// Both parts of the event must match, so the same objective completed in another quest is
    /// ignored. With listening switched off, the Never stream emits nothing and only the state on
    /// start can count.
    /// </summary>
    protected override void OnStarted() => TriggerAfter(
        _questSavedData.IsObjectiveCompleted(_objective, _quest),
        _triggerOnStartIfCompleted,
        _dontListenObjectiveCompletion
            ? Observable.Never<(Quest, QuestObjective)>()
            : _questSavedData.OnObjectiveCompleted.Where(completed => completed == (_quest, _objective)),
        _triggerDelaySec);
}

/// <summary>Fires once, when a quest is completed.</summary>
public sealed class TriggerAfterQuestCompletion : ProgressTrigger
{
    [Authored] private double _triggerDelaySec;
    [Authored] private Quest _quest = null!;
    [Authored] private QuestSaveDataHolder _savedData = null!;
    [Authored] private bool _triggerOnStartIfCompleted;
    [Authored] private bool _dontListenCompletion;

    /// <summary>
    /// The Never stream replaces the completion events when listening is off, which leaves only the
    /// state on start to fire the trigger.
    /// </summary>
    protected override void OnStarted() => TriggerAfter(
        _savedData.IsQuestCompleted(_quest),
        _triggerOnStartIfCompleted,
        _dontListenCompletion ? Observable.Never<Quest>() : _savedData.OnQuestCompleted.Where(quest => quest == _quest),
        _triggerDelaySec);
}

/// <summary>Fires once, when all of several objectives are completed. It checks shortly after any objective is completed.</summary>
public sealed class TriggerAfterObjectivesCompletion : ProgressTrigger
{
    [Authored] private double _triggerDelaySec;
    [Authored] private QuestAndObjective[] _objectives = [];
    [Authored] private bool _triggerOnStartIfCompleted;
    [Authored] private bool _dontListenObjectiveCompletion;
    [Authored] private QuestSaveDataHolder _questSavedData = null!;

    /// <summary>
    /// The delay sits before the check, so the check sees the state after the wait, and
    /// TriggerAfter gets 0 so as not to wait twice. With a delay of 0.5 s and two objectives
    /// completed at 0 s and 0.2 s, the check at 0.5 s already finds both done. The delay therefore
    /// doesn't apply to firing from the state on start.
    /// </summary>
    protected override void OnStarted() => TriggerAfter(
        AreAllCompleted(),
        _triggerOnStartIfCompleted,
        _dontListenObjectiveCompletion
            ? Observable.Never<(Quest, QuestObjective)>()
            : _questSavedData.OnObjectiveCompleted.DelayInSec(_triggerDelaySec).Where(_ => AreAllCompleted()),
        delaySec: 0);

    /// <summary>
    /// An empty array counts as all completed.
    /// </summary>
    private bool AreAllCompleted() =>
        Array.TrueForAll(_objectives, pair => _questSavedData.IsObjectiveCompleted(pair.Objective, pair.Quest));
}

/// <summary>Fires when the scene begins and an objective is still open.</summary>
public sealed class TriggerOnStartIfObjectiveNotCompleted : BaseTrigger
{
    [Authored] private Quest _quest = null!;
    [Authored] private QuestObjective _objective = null!;
    [Authored] private QuestSaveDataHolder _questSavedData = null!;

    protected override void OnStarted()
    {
        // Read once: completing the objective later neither fires nor undoes this trigger.
        if (!_questSavedData.IsObjectiveCompleted(_objective, _quest))
            Trigger();
    }
}
