/*
 * Connects the interface to the sequences in ActionSequenceEvents. The two views treat start and
 * finish events only as a signal to read the shared state again, so overlapping sequences need no
 * bookkeeping here. The button acts on the same shared list and skips what it may.
 */
using UITools;

namespace ActionSequence.Views;

/// <summary>Shows its content while a player-related sequence runs.</summary>
public sealed class ActionSequenceRelatedToPlayerObjectDisplayView : Component
{
    [Authored] private SceneObject _content = null!;

    protected override void OnStarted()
    {
        ActionSequenceEvents.Instance.OnActionSequenceStarted.Subscribe(_ => Refresh()).AddTo(this);
        ActionSequenceEvents.Instance.OnActionSequenceFinished.Subscribe(_ => Refresh()).AddTo(this);
        Refresh();
    }

    private void Refresh() => _content.SetActive(ActionSequenceEvents.Instance.IsActionSequenceRelatedToPlayerRunning);
}

/// <summary>Shows its content while the running sequence can be skipped, after a short delay.</summary>
public sealed class ActionSequenceSkipButtonDisplayView : Component
{
    private const double ShowDelaySec = 0.5;

    [Authored] private SceneObject _content = null!;

    protected override void OnStarted()
    {
        // Only showing waits. Refresh reads the state after the delay, so a sequence that ends
        // within 0.5 seconds never brings up the content by itself, while a finish updates it at
        // once.
        ActionSequenceEvents.Instance.OnActionSequenceStarted.Delay(ShowDelaySec).Subscribe(_ => Refresh()).AddTo(this);
        ActionSequenceEvents.Instance.OnActionSequenceFinished.Subscribe(_ => Refresh()).AddTo(this);
        Refresh();
    }

    private void Refresh() => _content.SetActive(ActionSequenceEvents.Instance.IsAnyRunning(static sequence => sequence.AllowSkip));
}

public sealed class SkipCurrentActionSequencesButton : BasicButton
{
    /// <summary>For developers: also allows skipping unskippable sequences.</summary>
    [Authored] private bool _debug;

    public override void ClickAction()
    {
        // Walks a copy, because skipping a sequence may change the list during the loop.
        foreach (var sequence in ActionSequenceEvents.Instance.CurrentActionSequences.ToArray())
            if (_debug || sequence.AllowSkip)
                sequence.SkipCurrentSequence();
    }
}
