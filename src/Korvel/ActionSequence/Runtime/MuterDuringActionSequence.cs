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
