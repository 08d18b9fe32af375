using UITools;

namespace InputSystemTools;

/// <summary>One of the layouts of a keyboard, such as letters or signs.</summary>
public sealed class KeyboardMode : DataAsset;

/// <summary>Holds the current <see cref="KeyboardMode"/> of its child keyboards.</summary>
public sealed class VirtualKeyboardModeSwitcher : Component
{
    [Authored] private KeyboardMode _initMode = null!;

    private readonly ReactiveValue<KeyboardMode?> _mode = new();
    private readonly ReactiveValue<bool> _allowModeSwitch = new(true);

    public ReadOnlyReactiveValue<KeyboardMode?> Mode => _mode;

    public ReadOnlyReactiveValue<bool> AllowModeSwitch => _allowModeSwitch;

    public void Switch(KeyboardMode mode) => _mode.Value = mode;

    public void AllowSwitch(bool allow) => _allowModeSwitch.Value = allow;

    protected override void OnCreated() => _mode.Value ??= _initMode;
}

/// <summary>Switches the keyboard layout. Shown only while switching is allowed.</summary>
public sealed class KeyboardSwitchModeKey : KeyboardKey
{
    [Authored] private KeyboardMode _keyboardMode = null!;

    private VirtualKeyboardModeSwitcher _modeSwitcher = null!;

    public override void KeyAction() => _modeSwitcher.Switch(_keyboardMode);

    protected override void OnCreated()
    {
        base.OnCreated();
        _modeSwitcher = this.GetAbove<VirtualKeyboardModeSwitcher>()!;
        _modeSwitcher.AllowModeSwitch.Subscribe(Show).AddTo(this);
    }
}

/// <summary>Shows its content in one layout only, or in all others.</summary>
public sealed class VirtualKeyboardModeView : WidgetWithContent
{
    [Authored] private KeyboardMode _keyboardMode = null!;
    [Authored] private bool _showInOtherModes;

    protected override void OnStarted() =>
        this.GetAbove<VirtualKeyboardModeSwitcher>()!.Mode.Subscribe(mode => Show((mode == _keyboardMode) != _showInOtherModes)).AddTo(this);
}
