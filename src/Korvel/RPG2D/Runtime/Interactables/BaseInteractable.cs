using Dialogue;

namespace RPG2D;

/// <summary>Base of most interactables. They show their texts through the <see cref="DialogueManager"/>.</summary>
public abstract class BaseInteractable : Component, IInteractable
{
    [Authored] private bool _affectInteractorDirection = true;
    [Authored] private int _priorityLevel;

    public virtual Sprite? Image => null;

    public abstract Color Color { get; }

    public bool IsImpactingInteractorDirection => _affectInteractorDirection;

    public virtual int Priority => _priorityLevel;

    public virtual void PreInteractionAction(Interactor interactor) { }

    public abstract Observable<Unit> InteractionAction(Interactor interactor);

    public virtual void CancelInteraction() => DialogueManager.Instance?.CancelDialogue();
}

/// <summary>An interactable that is represented by its sprite in the scene.</summary>
public abstract class PicturedInteractable : BaseInteractable
{
    private Sprite? _image;

    public override Sprite? Image => _image;

    protected override void OnCreated() => _image = this.GetAbove<SpriteRenderer>()?.Sprite;
}
