/*
 * Wraps the interactable above it and forwards every call to it. Interactor recognises this type
 * on contact and interacts at once, without adding it to its candidates.
 */
namespace RPG2D;

/// <summary>An area that starts the interaction with its parent interactable as soon as the player enters it.</summary>
public sealed class AutoInteractor : Component, IInteractable
{
    private readonly Subject<Unit> _onAutoInteractionStarted = new();
    private IInteractable _interactable = null!;

    public Observable<Unit> OnAutoInteractionStarted => _onAutoInteractionStarted;

    public Sprite? Image => _interactable.Image;

    public bool IsImpactingInteractorDirection => _interactable.IsImpactingInteractorDirection;

    public int Priority => _interactable.Priority;

    public Color Color => _interactable.Color;

    public void PreInteractionAction(Interactor interactor) => _interactable.PreInteractionAction(interactor);

    public Observable<Unit> InteractionAction(Interactor interactor)
    {
        // Listeners are told before the wrapped interaction begins.
        _onAutoInteractionStarted.OnNext(Unit.Default);
        return _interactable.InteractionAction(interactor);
    }

    public void CancelInteraction() => _interactable.CancelInteraction();

    /// <summary>
    /// The search starts at the parent because this component is an IInteractable too and could
    /// otherwise find itself. Failing here reports a misplaced object early, with its path.
    /// </summary>
    protected override void OnCreated() => _interactable = Object.Parent?.GetAbove<IInteractable>()
        ?? throw new InvalidOperationException($"\"{Object.Path()}\" needs something above it that the player can turn to.");
}
