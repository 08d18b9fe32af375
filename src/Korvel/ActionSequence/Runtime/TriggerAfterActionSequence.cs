/*
 * Listens to the shared finished event, lets through only finishes that pass ShouldTrigger, and
 * fires the base trigger once the delay has passed.
 */
using Tools;

namespace ActionSequence;

/// <summary>Fires after a sequence with a certain tag has been played to its end.</summary>
public sealed class TriggerAfterActionSequence : BaseTrigger
{
    [Authored] private float _delaySec;
    [Authored] private string? _actionSequenceTag;
    [Authored] private bool _dontTriggerIfSkiped;
    [Authored] private bool _triggerOnlyIfSkipped;

    protected override void OnStarted()
    {
        if (!HasNoEffect())
            ActionSequenceEvents.Instance.OnActionSequenceFinished
                .Where(finished => ShouldTrigger(finished.Sequence.LastSequenceWasSkipped, finished.Sequence.Tag, finished.Canceled))
                .DelayInSec(_delaySec)
                .Subscribe(_ => Trigger())
                .AddTo(this);
    }

    private bool ShouldTrigger(bool skipped, string tag, bool canceled)
    {
        DevLog.Log($"On Action sequence finished: {tag}, {skipped}, {canceled}");
        // With both flags off, skipped and unskipped finishes both fire. _triggerOnlyIfSkipped
        // blocks the unskipped ones, _dontTriggerIfSkiped the skipped ones.
        return !canceled && tag == _actionSequenceTag && (skipped ? !_dontTriggerIfSkiped : !_triggerOnlyIfSkipped);
    }
}
