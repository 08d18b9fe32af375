/*
 * Counts frames and unscaled time, and shows their quotient whenever more than a quarter of a
 * second has gathered.
 */
namespace TextTools;

/// <summary>Shows how many frames the game draws in a second.</summary>
public sealed class FPSView : BasicText
{
    private const int UpdateRateSeconds = 4;

    private int _frameCount;
    private float _dt;
    private float _fps;

    protected override void OnStarted() => Show();

    protected override void OnUpdate()
    {
        _frameCount++;
        _dt += Time.UnscaledDelta;
        if (_dt <= 1f / UpdateRateSeconds)
            return;

        // 15 frames in 0.26 s give 57.7, which is shown as 57.
        _fps = _frameCount / _dt;
        (_frameCount, _dt) = (0, 0);
        Show();
    }

    private void Show() => SetText($"{(int)_fps}");
}
