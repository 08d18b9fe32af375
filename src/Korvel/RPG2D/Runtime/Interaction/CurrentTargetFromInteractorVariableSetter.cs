/*
 * Mirrors the Interactor's target into a shared variable, including null when no candidate is left
 * in reach.
 */
namespace RPG2D;

public sealed class CurrentTargetFromInteractorVariableSetter : Component
{
    [Authored] private InteractorTargetReactiveVariable _currentTarget = null!;

    protected override void OnCreated()
    {
        var interactor = this.Get<Interactor>()!;
        interactor.Target.Subscribe(target => _currentTarget.SetTarget(interactor, target)).AddTo(this);
    }
}
