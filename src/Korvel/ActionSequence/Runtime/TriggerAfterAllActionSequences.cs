using Tools;

namespace ActionSequence;

/// <summary>Fires once sequences with all these tags have finished since the scene started, and again after each further one.</summary>
public sealed class TriggerAfterAllActionSequences : BaseTrigger
{
    [Authored] private float _delaySec;
    [Authored] private string[] _actionSequenceTags = [];

    private readonly HashSet<string> _actionSequenceCompleted = [];

    protected override void OnStarted()
    {
        if (!HasNoEffect())
            ActionSequenceEvents.Instance.OnActionSequenceFinished
                .Where(static finished => !finished.Canceled)
                .Where(finished => AreAllCompletedWith(finished.Sequence.Tag))
                .DelayInSec(_delaySec)
                .Subscribe(_ => Trigger())
                .AddTo(this);
    }

    private bool AreAllCompletedWith(string tag)
    {
        _actionSequenceCompleted.Add(tag);
        return Array.TrueForAll(_actionSequenceTags, _actionSequenceCompleted.Contains);
    }
}
