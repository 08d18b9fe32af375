namespace UITools;

/// <summary>Keeps a widget from being used too early, for some seconds each time it appears.</summary>
public sealed class ButtonActivatorDelayer : Component
{
    [Authored] private float _delaySec = 1;

    private Selectable _selectable = null!;

    protected override void OnCreated() => _selectable = this.Get<Selectable>()!;

    protected override void OnEnabled()
    {
        _selectable.Interactable = false;
        After.Seconds(_delaySec).Subscribe(_ => _selectable.Interactable = true).AddToEnabled(this);
    }
}
