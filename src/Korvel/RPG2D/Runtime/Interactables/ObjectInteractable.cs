using Dialogue;
using Tools;

namespace RPG2D;

/// <summary>A thing of which the player reads something.</summary>
public sealed class ObjectInteractable : PicturedInteractable
{
    [Authored] private GameText[] _interactionMessages = [];
    /// <summary>Where there are any, they take the place of all others.</summary>
    [Authored] private GameText[] _overridedMessages = [];
    [Authored] private GameColor _interactionColor = null!;

    private readonly Subject<Unit> _onInteractionFinished = new();

    public override Color Color => _interactionColor.Color;

    /// <summary>Each time that the text has been read.</summary>
    public Observable<Unit> OnInteractionFinished => _onInteractionFinished;

    public void OverrideMessages(GameText[] messages) => _interactionMessages = messages;

    public override Observable<Unit> InteractionAction(Interactor interactor) => DialogueManager.Instance
        .DisplayTextInfoObservable(_overridedMessages.IsNullOrEmpty() ? _interactionMessages : _overridedMessages)
        .Do(_onInteractionFinished.OnNext);
}

/// <summary>Fires when the player has read what its object says.</summary>
public sealed class TriggerAfterObjectInteraction : BaseTrigger
{
    protected override void OnCreated()
    {
        base.OnCreated();
        this.Get<ObjectInteractable>()!.OnInteractionFinished.Subscribe(_ => Trigger()).AddTo(this);
    }
}

/// <summary>A thing with a dialogue of its own. As an info box it only tells, and nobody can answer.</summary>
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
