/*
 * Builds each direction as one sequence that raises the IsAnimating flag, waits, plays a sound,
 * scales, lowers the flag and then runs the callback. With _startOnEnable, a routine collapses the
 * rectangle and waits before it calls Animate.
 */
using Tools;

namespace UITools;

/// <summary>Scales its rectangle up from zero and back down, on one axis or on both.</summary>
public sealed class ScaleAnimator : BasicReversedAnimator
{
    [Authored] private bool _x = true;
    [Authored] private bool _y = true;
    [Authored] private float _showDuration = 0.35f;
    [Authored] private Easing _easeCurveShow = Easing.InQuint;
    [Authored] private GameSound? _showSound;
    [Authored] private float _hideDuration = 0.2f;
    [Authored] private Easing _easeCurveHide = Easing.OutQuint;
    [Authored] private GameSound? _hideSound;
    [Authored] private bool _startOnEnable;
    [Authored] private float _autoTriggerOnEnableDelaySec;

    /// <summary>
    /// Written only by steps inside the sequences, so true covers the delay as well, and it is
    /// false again before the callback runs.
    /// </summary>
    private readonly ReactiveValue<bool> _isAnimating = new();

    public override float DefaultDuration => _showDuration;

    public override float ReverseDuration => _hideDuration;

    public float ShowDuration => _showDuration;

    public float HideDuration => _hideDuration;

    /// <summary>Stays true if an animation is killed before it ends.</summary>
    public ReadOnlyReactiveValue<bool> IsAnimating => _isAnimating;

    /// <summary>
    /// The collapse to zero comes before the wait, so the object stays invisible during the delay,
    /// and the sound starts together with the growth.
    /// </summary>
    public override Sequence Animate(Action? actionAfterAnimation = null, float delay = 0, float overrideDuration = -1) =>
        StartSequence()
            .Call(() => _isAnimating.Value = true)
            .Append(ScaleTo(0, 0))
            .Wait(delay)
            .PlaySound(_showSound)
            .Append(ScaleTo(1, Duration(overrideDuration, _showDuration)).Ease(_easeCurveShow))
            .Call(() => _isAnimating.Value = false)
            .Then(actionAfterAnimation);

    /// <summary>
    /// Has no opening scale step, so it holds the current scale during the delay and shrinks from
    /// there.
    /// </summary>
    public override Sequence ReverseAnimate(Action? actionAfterAnimation = null, float delay = 0, float overrideDuration = -1) =>
        StartSequence()
            .Call(() => _isAnimating.Value = true)
            .Wait(delay)
            .PlaySound(_hideSound)
            .Append(ScaleTo(0, Duration(overrideDuration, _hideDuration)).Ease(_easeCurveHide))
            .Call(() => _isAnimating.Value = false)
            .Then(actionAfterAnimation);

    protected override void OnEnabled()
    {
        if (_startOnEnable)
            StartRoutine(AnimateLater());
    }

    /// <summary>
    /// Cancels an automatic start that is still waiting.
    /// </summary>
    protected override void OnDisabled() => StopRoutines();

    private IEnumerator<Wait> AnimateLater()
    {
        // Animate collapses the rectangle only after the wait, so without this line it would show
        // at its old scale until then.
        ScaleTo(0, 0);
        // A delay of zero or less still waits one frame.
        yield return _autoTriggerOnEnableDelaySec > 0 ? Wait.UnscaledSeconds(_autoTriggerOnEnableDelaySec) : Wait.Frame;
        Animate();
    }

    /// <summary>
    /// An axis that is switched off keeps its scale, but with both switched off the last case
    /// scales both, just as with both on.
    /// </summary>
    private Tween ScaleTo(float scale, float seconds) => (_x, _y) switch
    {
        (true, false) => Rect.ScaleXTo(scale, seconds),
        (false, true) => Rect.ScaleYTo(scale, seconds),
        _ => Rect.ScaleTo(scale, seconds),
    };
}
