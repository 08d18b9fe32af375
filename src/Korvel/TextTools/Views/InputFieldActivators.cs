using Tools;

namespace TextTools;

/// <summary>Phones show their keyboard only for a field that is activated a moment after it was touched.</summary>
public sealed class InputFieldActivatorAndroidFixOnInteraction : Component, IPointerClick
{
    private const double DelaySec = 0.3;

    private TextField _inputField = null!;

    public void OnPointerClick(PointerEvent pointer) =>
        After.Seconds(DelaySec).Subscribe(_ => ForceActivate()).AddTo(this);

    public void ForceActivate() => _inputField.Activate();

    protected override void OnCreated()
    {
        if (Utils.IsAndroid(true))
            _inputField = this.Get<TextField>()!;
        else
            Destroy();
    }
}

/// <summary>Activates the text field on its object when enabled, so that the player can type at once.</summary>
public sealed class InputFieldAutoActivatorOnEnable : Component
{
    private TextField _inputField = null!;

    protected override void OnCreated() => _inputField = this.Get<TextField>()!;

    protected override void OnEnabled() => _inputField.Activate();

    protected override void OnDisabled() => _inputField.Deactivate();
}
