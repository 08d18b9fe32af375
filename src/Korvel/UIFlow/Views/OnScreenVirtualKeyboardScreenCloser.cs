using InputSystemTools;

namespace UIFlow;

/// <summary>Closes the screen of the parent <see cref="OnScreenVirtualKeyboard"/> when that requests it.</summary>
public sealed class OnScreenVirtualKeyboardScreenCloser : Component
{
    [Authored] private UIScreen _keyboardScreen = null!;

    protected override void OnStarted() =>
        this.GetAbove<OnScreenVirtualKeyboard>()!.OnAskToClose.Subscribe(_ => _keyboardScreen.Close()).AddTo(this);
}
