/*
 * Passes a click on to the AnswerByBlocksDataContainer above, which completes the exercise.
 */
using UITools;

/// <summary>Completes the parent's sentence exercise with the current line.</summary>
public sealed class PutSentenceInCorrectOrderContinueButton : BasicButton
{
    [Authored] private bool _hideAfterUse;

    private AnswerByBlocksDataContainer _data = null!;

    public override void ClickAction()
    {
        // Nothing in this class shows the button again once it is hidden.
        if (_hideAfterUse)
            Object.SetActive(false);
        _data.TriggerCompleteManually();
    }

    protected override void OnCreated() => _data = this.GetAbove<AnswerByBlocksDataContainer>()!;
}
