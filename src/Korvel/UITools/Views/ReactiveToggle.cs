namespace UITools;

/// <summary>A toggle with a two-way binding to a reactive value.</summary>
public abstract class ReactiveToggle : Component
{
    protected Toggle _toggle = null!;

    protected abstract ReadOnlyReactiveValue<bool> EnableProperty { get; }

    public bool IsInteractable() => _toggle.IsInteractable;

    /// <summary>Requests the opposite value; the toggle updates once the bound value has changed.</summary>
    public void TriggerAction() => _toggle.Announce(!_toggle.IsOn);

    protected override void OnCreated()
    {
        _toggle = this.Get<Toggle>()!;
        EnableProperty.Subscribe(OnEnabledChanged).AddTo(this);
        _toggle.Changed.Subscribe(SetEnabled).AddTo(this);
    }

    protected abstract void SetEnabled(bool isEnabled);

    private void OnEnabledChanged(bool isEnabled) => _toggle.IsOn = isEnabled;
}
