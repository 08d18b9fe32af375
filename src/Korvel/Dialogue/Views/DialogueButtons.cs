/*
 * Connects buttons to the dialogue components above them. Each button looks up its target once in
 * OnCreated, and a click reads the current state from there, so the buttons keep no dialogue state
 * themselves.
 */
using Tools;
using UITools;

namespace Dialogue.Views;

public sealed class ContinueDialogueButton : BasicButton
{
    private DialogueDataContainer _dialogueData = null!;

    public override void ClickAction() => _dialogueData.ContinueOrEndDialogue();

    protected override void OnCreated() => _dialogueData = this.GetAbove<DialogueDataContainer>()!;
}

/// <summary>Submits the answer of its slot with its authored status.</summary>
public sealed class DialogueAnswerButton : BasicButton
{
    private DialogueDataContainer _dialogueData = null!;
    private DialogueAnswerDataContainer _answerData = null!;

    public override void ClickAction()
    {
        // An empty slot ignores the click. With DontGoToNextDialogueNode set, the answer is still
        // emitted to subscribers, but the dialogue stays on its node until other code moves it.
        if (_answerData.Value is { } answer)
            _dialogueData.AnswerDialogue(answer, answer.Status, !answer.DontGoToNextDialogueNode);
    }

    protected override void OnCreated()
    {
        _dialogueData = this.GetAbove<DialogueDataContainer>()!;
        _answerData = this.GetAbove<DialogueAnswerDataContainer>()!;
    }
}

/// <summary>
/// Goes back by a page if it can, otherwise by a text, otherwise by a node; with none of these
/// left, the click cancels the dialogue.
/// </summary>
public sealed class GoToPreviousDialogueFromHistoryButton : BasicButton
{
    private DialogueHistoryHandler _historyHandler = null!;

    public override void ClickAction() => _historyHandler.ReturnToPreviousText();

    protected override void OnCreated() => _historyHandler = this.GetAbove<DialogueHistoryHandler>()!;
}

/// <summary>Replays the audio of the current text.</summary>
public sealed class DialogueRepeatAudioButton : BasicButton
{
    [Authored] private AudioSource _source = null!;

    private GameTextDataContainer _gameTextData = null!;

    public override void ClickAction()
    {
        // Without a text or clip nothing happens, and audio that is already playing goes on.
        if (_gameTextData.Value?.Audio is { } clip)
            _source.PlayIfPossible(clip, volume: 1, stopCurrent: true);
    }

    protected override void OnCreated() => _gameTextData = this.GetAbove<GameTextDataContainer>()!;
}
