using UITools;

namespace InputSystemTools;

/// <summary>Shows its content in one layout only, or in all others.</summary>
public sealed class VirtualKeyboardModeView : WidgetWithContent
{
    [Authored] private KeyboardMode _keyboardMode = null!;
    [Authored] private bool _showInOtherModes;

    protected override void OnStarted() =>
        this.GetAbove<VirtualKeyboardModeSwitcher>()!.Mode.Subscribe(mode => Show((mode == _keyboardMode) != _showInOtherModes)).AddTo(this);
}
