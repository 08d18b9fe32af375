namespace InputSystemTools;

/// <summary>Base of components that react to an input action while keys reach them. The press on which one acts is used up.</summary>
public abstract class ActionMapper : Component, IControlMapper
{
    private long _enabledIn;

    public abstract InputAction ActionRef { get; }

    /// <summary>Returns false if nothing was done, so that the press can mean something to others.</summary>
    protected abstract bool OnPerformed();

    protected override void OnEnabled()
    {
        _enabledIn = Time.Frame;
        ActionRef.Performed.Subscribe(React).AddToEnabled(this);
    }

    protected override void OnStarted() => ActionRef.Enable();

    /// <summary>The press that made it appear was not meant for it.</summary>
    private void React(ActionEvent press)
    {
        if (Time.Frame > _enabledIn && Focus.Reaches(this) && OnPerformed())
            press.UseUp();
    }
}
