/*
 * Serves as the shared register of running sequences, so that other systems can ask about them
 * without knowing any starter. A starter adds itself through StartSequence and must later call
 * FinishSequence, or the queries keep counting it as running. Each query is computed from the list
 * on demand.
 */
using Tools;

namespace ActionSequence;

/// <summary>Tracks the running action sequences and announces when they start and finish.</summary>
public sealed class ActionSequenceEvents : LazySingleton<ActionSequenceEvents>
{
    /// <summary>
    /// A sequence canceled and restarted while its cinema bars are still closing is in here twice,
    /// once for each run.
    /// </summary>
    private readonly ReactiveList<ActionSequenceStarter> _currentActionSequences = [];
    private readonly Subject<(ActionSequenceStarter Sequence, bool Canceled)> _onActionSequenceFinished = new();

    public ReadOnlyReactiveList<ActionSequenceStarter> CurrentActionSequences => _currentActionSequences;

    /// <summary>
    /// Derived from additions to the list, so StartSequence needs no separate announcement.
    /// </summary>
    public Observable<ActionSequenceStarter> OnActionSequenceStarted => _currentActionSequences.Added.Select(static item => item.Value);

    public Observable<(ActionSequenceStarter Sequence, bool Canceled)> OnActionSequenceFinished => _onActionSequenceFinished;

    public bool ShouldHideUI => IsAnyRunning(static sequence => sequence.HideUI);

    public bool ShouldPreventPlayerMovementInput => IsAnyRunning(static sequence => sequence.PreventPlayerMovement);

    public bool IsActionSequenceRelatedToPlayerRunning => IsAnyRunning(static sequence => sequence.IsRelatedToPlayer);

    public bool IsAnyRunning(Predicate<ActionSequenceStarter> condition)
    {
        foreach (var sequence in _currentActionSequences)
            if (condition(sequence))
                return true;

        return false;
    }

    public void StartSequence(ActionSequenceStarter sequence) => _currentActionSequences.Add(sequence);

    public void FinishSequence(ActionSequenceStarter sequence, bool canceled)
    {
        // Removal comes first, so subscribers to the finish event no longer find this run in the
        // queries.
        _currentActionSequences.Remove(sequence);
        _onActionSequenceFinished.OnNext((sequence, canceled));
    }
}
