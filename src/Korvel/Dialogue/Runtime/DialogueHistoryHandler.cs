using TextTools;

namespace Dialogue;

/// <summary>Lets the player go back through the pages, texts and nodes of the running dialogue.</summary>
public sealed class DialogueHistoryHandler : Component
{
    [Authored] private TextTyper _typer = null!;

    private readonly ReactiveValue<bool> _isFirstTextProperty = new();
    private readonly Stack<DialogueNodeData> _dialogueNodeHistory = [];
    private DialogueDataContainer _data = null!;

    /// <summary>Emits on every page, even if the value is unchanged.</summary>
    public ReadOnlyReactiveValue<bool> IsFirstTextProperty => _isFirstTextProperty;

    /// <summary>True when there is nothing to go back to.</summary>
    public bool IsFirstText() => _dialogueNodeHistory.Count <= 1 && _data.IsFirstTextFromDialogue && _typer.IsFirstPage;

    /// <summary>Going back from the first page ends the dialogue.</summary>
    public void ReturnToPreviousText()
    {
        if (_typer.ReturnToPreviousPage(withTyping: false) || _data.GoToPreviousTextOfCurrentDialogue())
            return;

        if (_dialogueNodeHistory.Count <= 1)
        {
            _data.CancelDialogue();
            return;
        }

        _dialogueNodeHistory.Pop();
        _data.SetDialogue(_dialogueNodeHistory.Pop(), isPreviousDialogue: true, isFirstDialogue: false);
    }

    protected override void OnCreated()
    {
        _data = this.GetAbove<DialogueDataContainer>()!;
        _data.OnDialogueFinished.Subscribe(_ => _dialogueNodeHistory.Clear()).AddTo(this);
        _data.CurrentDialogue.Subscribe(Remember).AddTo(this);
        _typer.OnPageTyped.Subscribe(_ => _isFirstTextProperty.SetValue(IsFirstText(), forceNotify: true)).AddTo(this);
    }

    private void Remember(DialogueNodeData? node)
    {
        if (node != null && (!_dialogueNodeHistory.TryPeek(out var last) || last != node))
            _dialogueNodeHistory.Push(node);
    }
}
