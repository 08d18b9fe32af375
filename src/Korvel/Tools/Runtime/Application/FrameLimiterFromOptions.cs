/*
 * Subscribes at start to the FPS option and copies each emitted rate to Screen.FrameRate.
 */
namespace Tools;

/// <summary>Applies the frame rate option.</summary>
public sealed class FrameLimiterFromOptions : Component
{
    protected override void OnStarted() =>
        DisplayOptions.Instance.FPS.Property.Subscribe(static rate => Screen.FrameRate = rate).AddTo(this);
}
