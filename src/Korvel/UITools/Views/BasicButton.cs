namespace UITools;

/// <summary>Does one thing whenever its button is clicked; every button of the game derives from it.</summary>
public abstract class BasicButton : Component
{
    private Button? _button;

    public Button Button => _button ??= this.Get<Button>()!;

    /// <summary>The button's own switch; groups around it are not asked.</summary>
    public bool IsDisabled => !Button.Interactable;

    /// <summary>True when the player can use the button now.</summary>
    public bool IsInteractable() => Button.IsInteractable;

    public abstract void ClickAction();

    /// <summary>Clicks by code, also when the button is disabled.</summary>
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

    protected virtual void DisableAction() => Button.Interactable = false;

    protected virtual void EnableAction() => Button.Interactable = true;
}
