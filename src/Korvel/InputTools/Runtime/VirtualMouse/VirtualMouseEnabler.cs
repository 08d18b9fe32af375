/*
 * Switches the virtual mouse device on and off and publishes its state through Enabled. It starts
 * off; two frames after the start, Init raises IsInit and begins to listen to the stick. A stick
 * move turns the mouse on and records the time, which OnUpdate compares with the timeout to turn
 * it off again. MouseCursorDisplayer waits for IsInit before it follows Enabled.
 */
using Tools;

namespace InputTools;

/// <summary>Turns the virtual mouse on when its stick moves, and off after the stick has been idle for a while.</summary>
public sealed class VirtualMouseEnabler : Component
{
    public const float InactivityTimeout = 10;

    /// <summary>
    /// Compared with the squared length, so the stick must move by more than about 0.032.
    /// </summary>
    private const float SmallestMoveSquared = 0.001f;

    [Authored] private InputAction _moveVirtualMouseAction = null!;
    [Authored] private InputActionAsset _virtualMouseActions = null!;
    [Authored] private Image? _cursor;

    private readonly ReactiveValue<bool> _enabled = new(), _isInit = new();
    private VirtualMouse _virtualMouse = null!;
    private double _lastInputTime;
    /// <summary>
    /// Set when the stick turned the mouse on. OnUpdate checks it, so a mouse that was only turned
    /// on through EnableVirtualMouse does not time out.
    /// </summary>
    private bool _autoEnabled;

    /// <summary>True while the virtual mouse is on.</summary>
    public new ReadOnlyReactiveValue<bool> Enabled => _enabled;

    public ReadOnlyReactiveValue<bool> IsInit => _isInit;

    /// <summary>True if the virtual mouse is drawn as an interface image rather than with the system cursor.</summary>
    public bool IsUsingCustomCursor => !_virtualMouse.MovesSystemCursor;

    public void EnableVirtualMouse(bool enable)
    {
        _virtualMouse.Device.IsEnabled = enable;
        if (!IsUsingCustomCursor && _cursor is { IsDestroyed: false })
            _cursor.Enabled = enable;
        _enabled.Value = enable;
    }

    protected override void OnCreated()
    {
        _virtualMouse = this.Get<VirtualMouse>()!;
        EnableVirtualMouse(false);
    }

    protected override void OnStarted()
    {
        // Returning here means that Init never runs: IsInit stays false and the stick cannot turn
        // the mouse on.
        if (Utils.IsAndroid(runtime: true) && !Cursor.IsVisible)
            return;

        _virtualMouseActions.Enable();
        After.Frames(2).Subscribe(_ => Init()).AddTo(this);
    }

    protected override void OnUpdate()
    {
        if (!_enabled.Value || !_autoEnabled || Time.Unscaled - _lastInputTime <= InactivityTimeout)
            return;

        EnableVirtualMouse(false);
        _autoEnabled = false;
    }

    protected override void OnDestroyed() => _virtualMouseActions.Disable();

    private void Init()
    {
        _isInit.Value = true;
        _moveVirtualMouseAction.Performed.Subscribe(OnMoved).AddTo(this);
    }

    private void OnMoved(ActionEvent move)
    {
        if (move.Value.LengthSquared() <= SmallestMoveSquared)
            return;

        // Recorded before the check below, so that moves made while the mouse is already on also
        // postpone the timeout.
        _lastInputTime = Time.Unscaled;
        if (_enabled.Value)
            return;

        EnableVirtualMouse(true);
        _autoEnabled = true;
    }
}
