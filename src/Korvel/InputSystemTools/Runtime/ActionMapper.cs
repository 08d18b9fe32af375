namespace InputSystemTools;

/// <summary>Base of components that react to an input action while they are enabled. The press on which one acts is used up.</summary>
public abstract class ActionMapper : Component, IControlMapper
{
    public abstract InputAction ActionRef { get; }

    /// <summary>Returns false if nothing was done, so that the press can mean something to others.</summary>
    protected abstract bool OnPerformed();

    protected override void OnEnabled() => Listen();

    protected override void OnStarted() => ActionRef.Enable();

    private protected void Listen() => ActionRef.Performed.Subscribe(React).AddToEnabled(this);

    private void React(ActionEvent press)
    {
        if (OnPerformed())
            press.UseUp();
    }
}

/// <summary>Subscribes to the action two frames after it is enabled, so that the press that opened it doesn't also trigger it.</summary>
public abstract class PatientActionMapper : ActionMapper
{
    protected sealed override void OnEnabled() => After.Frames(2).Subscribe(_ => Listen()).AddToEnabled(this);
}
