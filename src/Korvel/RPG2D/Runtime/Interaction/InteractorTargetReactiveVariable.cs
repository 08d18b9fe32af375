namespace RPG2D;

/// <summary>Shares the current interaction target with the interface.</summary>
public sealed class InteractorTargetReactiveVariable : DataAsset
{
    private readonly ReactiveValue<IInteractable?> _currentTarget = new();

    public Interactor? Interactor { get; private set; }

    public ReadOnlyReactiveValue<IInteractable?> CurrentTarget => _currentTarget;

    public void SetTarget(Interactor interactor, IInteractable? target)
    {
        Interactor = interactor;
        _currentTarget.Value = target;
    }
}

public sealed class CurrentTargetFromInteractorVariableSetter : Component
{
    [Authored] private InteractorTargetReactiveVariable _currentTarget = null!;

    protected override void OnCreated()
    {
        var interactor = this.Get<Interactor>()!;
        interactor.Target.Subscribe(target => _currentTarget.SetTarget(interactor, target)).AddTo(this);
    }
}
