using TextTools;
using Tools;

namespace Dialogue.Views;

/// <summary>
/// Base of the views for one <see cref="AnswerType"/>. It appears once the node's last text is fully typed, and hides when
/// another text starts.
/// </summary>
public abstract class DialogueAnswerView : Component
{
    [Authored] private TextTyper _dialogueTyper = null!;

    private readonly SerialDisposable _pending = new();
    private GameTextDataContainer _gameTextData = null!;
    private GameText? _previousText;

    protected DialogueDataContainer DialogueData { get; private set; } = null!;

    /// <summary>The milliseconds between the end of typing and the answers.</summary>
    protected virtual int DelayMSBeforeShowingAnswer => 200;

    protected abstract void Hide();

    /// <summary>Called when the node's last text is fully shown, including when the player has come back to it.</summary>
    protected abstract void Show(DialogueNodeData node, bool isSameText);

    protected override void OnCreated()
    {
        _pending.AddTo(this);
        DialogueData = this.GetAbove<DialogueDataContainer>()!;
        _gameTextData = this.GetAbove<GameTextDataContainer>()!;
        _dialogueTyper.OnStartTyping.Subscribe(_ => HideForNewText()).AddTo(this);
        _dialogueTyper.OnFullTextTyped.Subscribe(_ => ShowSoon()).AddTo(this);
        DialogueData.OnDialogueFinished.Subscribe(_ => Forget()).AddTo(this);
        Hide();
    }

    /// <summary>The same text may begin the next dialogue, which then asks anew.</summary>
    private void Forget()
    {
        _pending.Disposable = null;
        _previousText = null;
        Hide();
    }

    private void HideForNewText()
    {
        _pending.Disposable = null;
        if (_gameTextData.Value != _previousText)
            Hide();
    }

    private void ShowSoon()
    {
        if (DelayMSBeforeShowingAnswer == 0)
            ShowIfLast();
        else
            _pending.Disposable = After.Seconds(DelayMSBeforeShowingAnswer / 1000.0, Time.UnscaledClock).Subscribe(_ => ShowIfLast());
    }

    private void ShowIfLast()
    {
        var text = _gameTextData.Value;
        var isSameText = text == _previousText;
        _previousText = text;
        if (DialogueData.IsCurrentTextLastForThisDialogue && DialogueData.CurrentDialogue.Value is { NAnswers: > 0 } node)
            Show(node, isSameText);
    }
}
