/*
 * Runs two kinds of endless fade that rise from alpha 0 to a peak and return. One starts on each
 * enabling and peaks at the graphic's own alpha; the other peaks at 1, can also be started by code
 * and uses _tween as its running flag. Both kill their tween when disabled.
 */
namespace UITools;

/// <summary>Fades its graphic in and out in a loop.</summary>
public sealed class ContinuousFadingAnimator : Component
{
    [Authored] private float _cycleDurationSec = 1;
    [Authored] private float _delaySec;
    [Authored] private Easing _ease = Easing.InOutSine;

    private Graphic _graphic = null!;
    private float _fadeTargetValue;
    private Tween? _tween;

    protected override void OnCreated()
    {
        _graphic = this.Get<Graphic>()!;
        // Converts 0 to 255 into the tween's 0 to 1, so 51 becomes 0.2. It must be read before
        // OnEnabled clears the alpha.
        _fadeTargetValue = _graphic.Color.A / 255f;
    }

    protected override void OnEnabled()
    {
        _graphic.Color = new Color(_graphic.Color, 0);
        _tween = _graphic.FadeTo(_fadeTargetValue, _cycleDurationSec).Ease(_ease).LoopBackAndForth().Delay(_delaySec);
    }

    protected override void OnDisabled() => _tween?.Kill();
}

/// <summary>Fades its canvas group in and out in a loop, started automatically or by code.</summary>
public sealed class CanvasContinuousFadeAnimator : Component
{
    [Authored] private float _cycleDurationSec = 1;
    [Authored] private Easing _ease = Easing.InOutSine;
    [Authored] private bool _automaticTrigger;
    [Authored] private float _autoStartDelaySec;

    private CanvasGroup? _canvasGroup;
    private Tween? _tween;

    private CanvasGroup CanvasGroup => _canvasGroup ??= this.Get<CanvasGroup>()!;

    public void StartAnimationIfNeeded() => StartFading(0);

    public void StopAnimation()
    {
        _tween?.Kill();
        // StartFading refuses to run while this is set, even to a killed tween.
        _tween = null;
    }

    /// <summary>
    /// Call it after StopAnimation, which leaves the alpha wherever the loop was; a running loop
    /// would overwrite the 1.
    /// </summary>
    public void ResetAlphaToOne() => CanvasGroup.Alpha = 1;

    protected override void OnEnabled()
    {
        if (_automaticTrigger)
            StartFading(_autoStartDelaySec);
    }

    protected override void OnDisabled() => StopAnimation();

    private void StartFading(float delay)
    {
        if (_tween != null)
            return;

        CanvasGroup.Alpha = 0;
        _tween = CanvasGroup.FadeTo(1, _cycleDurationSec).Ease(_ease).LoopBackAndForth().Delay(delay);
    }
}
