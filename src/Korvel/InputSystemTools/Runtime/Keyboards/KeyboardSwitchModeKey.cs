/*
 * Sets its own layout on the switcher above it.
 */
namespace InputSystemTools;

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
        // Tied to the component, not to its enabled state, so a hidden key still hears when
        // switching is allowed again.
        _modeSwitcher.AllowModeSwitch.Subscribe(Show).AddTo(this);
    }
}
