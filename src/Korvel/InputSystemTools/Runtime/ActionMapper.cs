namespace InputSystemTools;

/// <summary>Does something whenever the player performs an action, as long as it is enabled.</summary>
public abstract class ActionMapper : Component, IControlMapper
{
    public abstract InputAction ActionRef { get; }

    protected abstract void OnPerformed();

    protected override void OnEnabled() => Listen();

    protected override void OnStarted() => ActionRef.Enable();

    private protected void Listen() => ActionRef.Performed.Subscribe(_ => OnPerformed()).AddToEnabled(this);
}

/// <summary>Listens only from the second frame on, so that the press which made it appear means nothing to it.</summary>
public abstract class PatientActionMapper : ActionMapper
{
    protected sealed override void OnEnabled() => After.Frames(2).Subscribe(_ => Listen()).AddToEnabled(this);
}
