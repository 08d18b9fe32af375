using Tools;

namespace ActionSequence;

/// <summary>Mutes a component on the same object while a sequence runs: one with a given tag, or any.</summary>
public sealed class MuterDuringActionSequence : Component
{
    [Authored] private string[] _sequenceTags = [];
    /// <summary>Only applies when no tags are set.</summary>
    [Authored] private bool _onlyForPlayerRelatedSequences = true;

    private IMutable _mutable = null!;

    protected override void OnCreated() => _mutable = this.Get<IMutable>()!;

    protected override void OnStarted()
    {
        var events = ActionSequenceEvents.Instance;
        events.OnActionSequenceStarted.Where(IsConcerned).Subscribe(_ => _mutable.Mute()).AddTo(this);
        events.OnActionSequenceFinished.Where(finished => IsConcerned(finished.Sequence)).Subscribe(_ => _mutable.Unmute()).AddTo(this);
    }

    private bool IsConcerned(ActionSequenceStarter sequence) => _sequenceTags.IsNullOrEmpty()
        ? !_onlyForPlayerRelatedSequences || sequence.IsRelatedToPlayer
        : _sequenceTags.Contains(sequence.Tag);
}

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
        return !canceled && tag == _actionSequenceTag && (skipped ? !_dontTriggerIfSkiped : !_triggerOnlyIfSkipped);
    }
}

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
