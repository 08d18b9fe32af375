namespace Tools;

/// <summary>Saves power where few pictures a second are enough.</summary>
public sealed class FrameLimiter : Component
{
    [Authored] private int _target = 30;
    [Authored] private Optional<int> _targetMobile;

    protected override void OnStarted() => Screen.FrameRate = Utils.IsMobilePlateform(true) ? _targetMobile.Or(_target) : _target;
}

/// <summary>Shows as many pictures a second as the player chose.</summary>
public sealed class FrameLimiterFromOptions : Component
{
    protected override void OnStarted() =>
        DisplayOptions.Instance.FPS.Property.Subscribe(static rate => Screen.FrameRate = rate).AddTo(this);
}

/// <summary>Puts the game into a window or lets it fill the display, as the player chose.</summary>
public sealed class WindowedModeSwitcher : Component
{
    [Authored] private bool _onlyForDesktop = true;

    protected override void OnStarted()
    {
        if (_onlyForDesktop && Utils.IsStandalone(true))
            DisplayOptions.Instance.WindowedMode.Property.Subscribe(static isWindowed => Screen.IsFullScreen = !isWindowed).AddTo(this);
    }
}
