/*
 * Submits right answers through the same AnswerDialogue call as the normal answer button, so
 * subscribers react as usual. The multiple-choice button depends on the view to publish the
 * displayed answers and shows itself only while it remembers a right one. Both buttons move on
 * even if the answer has DontGoToNextDialogueNode set.
 */
using UITools;

namespace Dialogue.Views;

/// <summary>For developers: submits the first right answer, if there is one.</summary>
public sealed class DialogueMultipleAnswerCheatButton : BasicButton
{
    [Authored] private DialogueMultipleAnswersView _view = null!;

    private DialogueDataContainer _dialogueData = null!;
    private DialogueAnswer? _correctAnswer;

    public override void ClickAction()
    {
        if (_correctAnswer != null)
            _dialogueData.AnswerDialogue(_correctAnswer, _correctAnswer.Status, goToNextDialogue: true);
    }

    protected override void OnCreated()
    {
        _dialogueData = this.GetAbove<DialogueDataContainer>()!;
        // Each node change forgets the answer and hides the button, so a right answer from the
        // previous node cannot be submitted while the new texts are still being typed.
        _dialogueData.CurrentDialogue.Subscribe(_ => Remember(null)).AddTo(this);
        _view.OnAnswersDisplayed
            .Subscribe(answers => Remember(Array.Find(answers, static answer => answer.Status == DialogueAnswerStatus.Correct)))
            .AddTo(this);
    }

    private void Remember(DialogueAnswer? answer)
    {
        _correctAnswer = answer;
        Object.SetActive(answer != null);
    }
}

/// <summary>For developers: submits the answer of its slot as right.</summary>
public sealed class DialogueOpenAnswerCheatButton : BasicButton
{
    private DialogueDataContainer _dialogueData = null!;
    private DialogueAnswerDataContainer _answerData = null!;

    public override void ClickAction()
    {
        // Correct replaces the authored status, and GetNextDialogue receives it too when the next
        // node is selected.
        if (_answerData.Value is { } answer)
            _dialogueData.AnswerDialogue(answer, DialogueAnswerStatus.Correct, goToNextDialogue: true);
    }

    protected override void OnCreated()
    {
        _dialogueData = this.GetAbove<DialogueDataContainer>()!;
        _answerData = this.GetAbove<DialogueAnswerDataContainer>()!;
    }
}
