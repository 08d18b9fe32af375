namespace UITools;

/// <summary>Does something whenever its toggle changes.</summary>
public abstract class BasicToggle : Component
{
    protected Toggle Toggle { get; private set; } = null!;

    /// <summary>Doesn't notify subscribers if the toggle is already in that state.</summary>
    public void SetIsOnSafe(bool isOn) => Toggle.IsOn = isOn;

    protected override void OnCreated()
    {
        Toggle = this.Get<Toggle>()!;
        Toggle.Changed.Subscribe(OnValueChanged).AddTo(this);
    }

    protected abstract void OnValueChanged(bool isEnabled);
}
