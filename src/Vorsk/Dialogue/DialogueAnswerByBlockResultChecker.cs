/*
 * Turns the placing of the last block into an answer in two steps. Judge first reports the answer
 * as correct or wrong without moving on, then waits for one signal before it asks for the next
 * dialogue. Nothing happens while the answer container is empty.
 */
using Dialogue;

/// <summary>
/// Checks the sentence once all blocks are placed. The dialogue continues when the exercise completes if it is correct, after a delay if
/// not.
/// </summary>
public sealed class DialogueAnswerByBlockResultChecker : Component
{
    [Authored] private float _delayAfterWrongAnswerSec = 1.25f;
    [Authored] private AnswerByBlocksDataContainer _answerByBlockData = null!;

    private readonly SerialDisposable _completedDisposable = new();
    private DialogueDataContainer _dialogueData = null!;
    private DialogueAnswerDataContainer _answerData = null!;

    protected override void OnCreated()
    {
        _completedDisposable.AddTo(this);
        _dialogueData = this.GetAbove<DialogueDataContainer>()!;
        _answerData = this.Get<DialogueAnswerDataContainer>()!;
        _answerByBlockData.OnAllBlocksMovedToResult.Subscribe(Judge).AddTo(this);
        // A dialogue that ends during the wait must not be moved on afterwards.
        _dialogueData.OnDialogueFinished.Subscribe(_ => _completedDisposable.Disposable = null).AddTo(this);
    }

    private void Judge(bool isCorrect)
    {
        if (_answerData.Value is not { } answer)
            return;

        var status = isCorrect ? DialogueAnswerStatus.Correct : DialogueAnswerStatus.Wrong;
        // Drops a wait left by an earlier judgement before reporting, so that it can't move the
        // dialogue on as well.
        _completedDisposable.Disposable = null;
        _dialogueData.AnswerDialogue(answer, status, goToNextDialogue: false);

        var isOver = isCorrect ? _answerByBlockData.OnCompleted.AsUnitObservable() : After.Seconds(_delayAfterWrongAnswerSec);
        _completedDisposable.Disposable = isOver.Take(1).Subscribe(_ => _dialogueData.GoToNextDialogueFromAnswer(answer, status));
    }
}
