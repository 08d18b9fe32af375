namespace Tools;

/// <summary>Lowers the frame rate to save power.</summary>
public sealed class FrameLimiter : Component
{
    [Authored] private int _target = 30;
    [Authored] private Optional<int> _targetMobile;

    protected override void OnStarted() => Screen.FrameRate = Utils.IsMobilePlateform(true) ? _targetMobile.Or(_target) : _target;
}
