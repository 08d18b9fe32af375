/*
 * Subscribes at start to the WindowedMode option and sets Screen.IsFullScreen to the opposite of
 * each emitted value.
 */
namespace Tools;

/// <summary>Applies the windowed or full-screen option.</summary>
public sealed class WindowedModeSwitcher : Component
{
    [Authored] private bool _onlyForDesktop = true;

    protected override void OnStarted()
    {
        if (_onlyForDesktop && Utils.IsStandalone(true))
            DisplayOptions.Instance.WindowedMode.Property.Subscribe(static isWindowed => Screen.IsFullScreen = !isWindowed).AddTo(this);
    }
}
