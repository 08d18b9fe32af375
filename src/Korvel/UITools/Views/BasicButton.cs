namespace UITools;

/// <summary>Base of the components that run an action when the <see cref="Button"/> on their object is clicked.</summary>
public abstract class BasicButton : Component
{
    private Button? _button;

    public Button Button => _button ??= this.Get<Button>()!;

    /// <summary>Checks only the button's own flag, not its parent groups.</summary>
    public bool IsDisabled => !Button.Interactable;

    /// <summary>True when the player can use the button now.</summary>
    public bool IsInteractable() => Button.IsInteractable;

    public abstract void ClickAction();

    /// <summary>Clicks the button from code, even if it is disabled.</summary>
    public void TriggerAction() => Button.Click();

    public void Enable() => EnableAction();

    public void Enable(bool enable)
    {
        if (enable)
            EnableAction();
        else
            DisableAction();
    }

    public void Disable() => DisableAction();

    protected override void OnStarted() => Button.Clicked.Subscribe(_ => ClickAction()).AddTo(this);

    /// <summary>
    /// Moves the focus here after each choice that this button carries out, if the player made it with the confirm key. So the next
    /// press carries it out.
    /// </summary>
    protected void TakeFocusAfter<T>(ReactiveValue<T> choice) => choice
        .Skip(1)
        .Where(static _ => Navigation.Submit.IsPressed)
        .DelayFrames(1)
        .Where(_ => IsInteractable())
        .Subscribe(_ => Focus.Select(Object))
        .AddTo(this);

    protected virtual void DisableAction() => Button.Interactable = false;

    protected virtual void EnableAction() => Button.Interactable = true;
}
