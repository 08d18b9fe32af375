/*
 * Keeps the latest interactor beside an observable target, and one setter replaces both.
 */
namespace RPG2D;

/// <summary>Shares the current interaction target with the interface.</summary>
public sealed class InteractorTargetReactiveVariable : DataAsset
{
    private readonly ReactiveValue<IInteractable?> _currentTarget = new();

    public Interactor? Interactor { get; private set; }

    public ReadOnlyReactiveValue<IInteractable?> CurrentTarget => _currentTarget;

    public void SetTarget(Interactor interactor, IInteractable? target)
    {
        // Set before the target, so that a subscriber woken by the target reads the matching
        // interactor.
        Interactor = interactor;
        _currentTarget.Value = target;
    }
}
