using Dialogue;
using Tools;

namespace RPG2D;

/// <summary>An object with its own dialogue. As an info box it only shows the texts, without answers.</summary>
public sealed class ObjectWithDialogueInteractable : PicturedInteractable
{
    [Authored] private GameText? _objectName;
    [Authored] private bool _isInfoBox;

    private IDialogueSelector? _dialogueSelector;

    public override Color Color => Color.White;

    public override Observable<Unit> InteractionAction(Interactor interactor)
    {
        var node = _dialogueSelector?.GetDialogue();
        return _isInfoBox
            ? DialogueManager.Instance.DisplayTextInfoObservable(node?.GetTexts() ?? [])
            : DialogueManager.Instance.StartInteractiveDialogueObservable(node, Image, _objectName);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        _dialogueSelector = this.Get<IDialogueSelector>();
    }
}
