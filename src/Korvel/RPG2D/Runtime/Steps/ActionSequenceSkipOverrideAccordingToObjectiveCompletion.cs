/*
 * Sets the skip override at the start and once more if the objective is completed while this
 * object lives.
 */
using ActionSequence;
using Quest;

namespace RPG2D;

/// <summary>Lets the player skip the sequence of its object only after an objective, or only before it.</summary>
public sealed class ActionSequenceSkipOverrideAccordingToObjectiveCompletion : Component
{
    [Authored] private QuestObjective _objective = null!;
    [Authored] private Quest.Quest _quest = null!;
    [Authored] private QuestSaveDataHolder _questSavedData = null!;
    [Authored] private bool _allowSkipAfterCompletion;

    private ActionSequenceStarter _actionSequence = null!;

    protected override void OnCreated() => _actionSequence = this.Get<ActionSequenceStarter>()!;

    protected override void OnStarted()
    {
        // The filter comes before Take, so completing other objectives does not use up the single
        // notice.
        _questSavedData.OnObjectiveCompleted
            .Where(completed => completed == (_quest, _objective))
            .Take(1)
            .Subscribe(_ => Refresh())
            .AddTo(this);
        Refresh();
    }

    /// <summary>
    /// Skipping is allowed when both sides agree: with _allowSkipAfterCompletion false, an open
    /// objective gives true and a completed one false.
    /// </summary>
    private void Refresh() =>
        _actionSequence.OverrideAllowSkip(_questSavedData.IsObjectiveCompleted(_objective, _quest) == _allowSkipAfterCompletion);
}
