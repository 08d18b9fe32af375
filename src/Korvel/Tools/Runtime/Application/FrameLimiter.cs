namespace Tools;

/// <summary>Lowers the frame rate to save power.</summary>
public sealed class FrameLimiter : Component
{
    [Authored] private int _target = 30;
    [Authored] private Optional<int> _targetMobile;

    protected override void OnStarted() => Screen.FrameRate = Utils.IsMobilePlateform(true) ? _targetMobile.Or(_target) : _target;
}

/// <summary>Applies the frame rate option.</summary>
public sealed class FrameLimiterFromOptions : Component
{
    protected override void OnStarted() =>
        DisplayOptions.Instance.FPS.Property.Subscribe(static rate => Screen.FrameRate = rate).AddTo(this);
}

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
