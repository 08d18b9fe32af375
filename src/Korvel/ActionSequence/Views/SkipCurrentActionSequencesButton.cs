/*
 * On click, skips the running sequences that allow it, or all of them in debug mode, walking a
 * copy because a skip may change the list.
 */
using UITools;

namespace ActionSequence.Views;

public sealed class SkipCurrentActionSequencesButton : BasicButton
{
    /// <summary>For developers: also allows skipping unskippable sequences.</summary>
    [Authored] private bool _debug;

    public override void ClickAction()
    {
        foreach (var sequence in ActionSequenceEvents.Instance.CurrentActionSequences.ToArray())
            if (_debug || sequence.AllowSkip)
                sequence.SkipCurrentSequence();
    }
}
