/*
 * Sends the missing successes as events with an empty note, one a frame, after stopping a run
 * already under way.
 */
using UITools;

namespace VelmiraKanji.Views;

/// <summary>For developers: completes the step.</summary>
public sealed class VelmiraKanjiCheatButton : BasicButton
{
    public override void ClickAction()
    {
        StopRoutines();
        StartRoutine(Complete(this.GetAbove<NextStepValidator>()!));
    }

    private static IEnumerator<Wait> Complete(NextStepValidator step)
    {
        // The count is fixed at the start: with 5 needed and 2 done, 3 are sent.
        for (var left = step.SuccessNeeded - step.CurrentSuccess; left > 0; left--)
        {
            VelmiraKanjiEvents.Instance.NotifySuccess(new EmptyNote(), Vector2.Zero);
            yield return Wait.Frame;
        }
    }
}
