using InputSystemTools;

namespace InputTools;

/// <summary>Hides the system's cursor from a gamepad player while the virtual mouse is off. Any move of a mouse shows it again.</summary>
public sealed class MouseCursorDisplayer : Component
{
    private bool _isHidden;
    private Vector2 _lastMousePosition;

    public void Show(bool show)
    {
        Cursor.IsVisible = show;
        _isHidden = !show;
    }

    protected override void OnCreated() => _lastMousePosition = InputUtils.GetMouseUIPosition();

    protected override void OnStarted()
    {
        var enabler = this.Get<VirtualMouseEnabler>()!;
        enabler.IsInit
            .Where(isInit => isInit && !enabler.IsUsingCustomCursor)
            .Take(1)
            .SelectMany(_ => enabler.Enabled.Quiet(0.2))
            .Subscribe(isOn => Show(isOn || !InputUtils.IsGamepadEnabled()))
            .AddTo(this);
    }

    protected override void OnUpdate()
    {
        var position = InputUtils.GetMouseUIPosition();
        if (_isHidden && position != _lastMousePosition)
            Show(true);
        _lastMousePosition = position;
    }
}
