/*
 * Runs each fade as one sequence: a wait, an alpha tween on the canvas group, then the callback if
 * there is one. Animate begins from alpha 0, while ReverseAnimate begins from the current alpha.
 * With _startOnEnable, enabling the object plays the show animation without a caller.
 */
namespace UITools;

/// <summary>Fades its canvas group in and out.</summary>
public sealed class FadeAnimator : BasicReversedAnimator
{
    [Authored] private float _showDuration = 0.3f;
    [Authored] private float _hideDuration = 0.2f;
    [Authored] private Easing _easeCurveShow;
    [Authored] private Easing _easeCurveHide;
    [Authored] private bool _startOnEnable;

    private CanvasGroup? _canvasGroup;

    public override float DefaultDuration => _showDuration;

    public override float ReverseDuration => _hideDuration;

    public float ShowDuration => _showDuration;

    public float HideDuration => _hideDuration;

    private CanvasGroup CanvasGroup => _canvasGroup ??= this.Get<CanvasGroup>()!;

    public override Sequence Animate(Action? actionAfterAnimation = null, float delay = 0, float overrideDuration = -1)
    {
        // Applied at once and not as a step of the sequence, so the group is already transparent
        // during the delay.
        CanvasGroup.Alpha = 0;
        return FadeTo(1, delay, Duration(overrideDuration, _showDuration), _easeCurveShow).Then(actionAfterAnimation);
    }

    public override Sequence ReverseAnimate(Action? actionAfterAnimation = null, float delay = 0, float overrideDuration = -1) =>
        FadeTo(0, delay, Duration(overrideDuration, _hideDuration), _easeCurveHide).Then(actionAfterAnimation);

    protected override void OnEnabled()
    {
        if (_startOnEnable)
            Animate();
    }

    protected override void OnDisabled()
    {
        // Only a group that starts by itself is cleared; otherwise the alpha stays as it was.
        if (_startOnEnable)
            CanvasGroup.Alpha = 0;
    }

    /// <summary>
    /// A negative delay counts as 0.
    /// </summary>
    private Sequence FadeTo(float alpha, float delay, float duration, Easing ease) =>
        StartSequence().Wait(Math.Max(delay, 0)).Append(CanvasGroup.FadeTo(alpha, duration).Ease(ease));
}
