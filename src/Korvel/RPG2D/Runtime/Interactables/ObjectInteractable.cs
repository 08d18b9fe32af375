using Dialogue;
using Tools;

namespace RPG2D;

/// <summary>An object that shows a text when the player interacts with it.</summary>
public sealed class ObjectInteractable : PicturedInteractable
{
    [Authored] private GameText[] _interactionMessages = [];
    /// <summary>If not empty, these replace all other messages.</summary>
    [Authored] private GameText[] _overridedMessages = [];
    [Authored] private GameColor _interactionColor = null!;

    private readonly Subject<Unit> _onInteractionFinished = new();

    public override Color Color => _interactionColor.Color;

    /// <summary>Emits each time the player finishes reading the text.</summary>
    public Observable<Unit> OnInteractionFinished => _onInteractionFinished;

    public void OverrideMessages(GameText[] messages) => _interactionMessages = messages;

    public override Observable<Unit> InteractionAction(Interactor interactor) => DialogueManager.Instance
        .DisplayTextInfoObservable(_overridedMessages.IsNullOrEmpty() ? _interactionMessages : _overridedMessages)
        .Do(_onInteractionFinished.OnNext);
}

/// <summary>Fires when the player has finished reading its object's text.</summary>
public sealed class TriggerAfterObjectInteraction : BaseTrigger
{
    protected override void OnCreated()
    {
        base.OnCreated();
        this.Get<ObjectInteractable>()!.OnInteractionFinished.Subscribe(_ => Trigger()).AddTo(this);
    }
}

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
