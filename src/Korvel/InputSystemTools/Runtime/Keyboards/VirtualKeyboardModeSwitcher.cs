/*
 * Shares the current layout and the permission to change it as reactive values. The permission is
 * only announced, not enforced: Switch works even while it is false.
 */
namespace InputSystemTools;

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

    /// <summary>
    /// Keeps a layout that was set before creation.
    /// </summary>
    protected override void OnCreated() => _mode.Value ??= _initMode;
}
