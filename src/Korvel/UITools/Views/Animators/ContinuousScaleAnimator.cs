namespace UITools;

/// <summary>Pulses its scale in a loop, to draw attention. It pauses while hovered.</summary>
public sealed class ContinuousScaleAnimator : Component, IPointerDown, IPointerUp, IPointerEnter, IPointerExit
{
    [Authored] private float _cycleDurationSec = 1.2f;
    [Authored] private float _minScale = 0.92f;
    [Authored] private float _maxScale = 1.08f;
    [Authored] private float _delaySec;
    [Authored] private Easing _ease = Easing.InOutSine;
    [Authored] private bool _cancelOnPress = true;
    [Authored] private bool _manualTrigger;

    private Sequence? _animationSequence;
    private bool _isHover;

    public void StartAnimation()
    {
        StopAnimation();
        _animationSequence = new Sequence()
            .Append(Rect.ScaleTo(_maxScale, _cycleDurationSec).From(new Vector2(_minScale)).Ease(_ease))
            .Append(Rect.ScaleTo(_minScale, _cycleDurationSec).Ease(_ease));
        _animationSequence.Loop().Delay(_delaySec);
    }

    public void StopAnimation() => _animationSequence?.Kill();

    public void OnPointerDown(PointerEvent pointer) => Pause();

    public void OnPointerUp(PointerEvent pointer)
    {
        if (!_isHover)
            Resume();
    }

    public void OnPointerEnter(PointerEvent pointer)
    {
        _isHover = true;
        Pause();
    }

    public void OnPointerExit(PointerEvent pointer)
    {
        _isHover = false;
        Resume();
    }

    protected override void OnEnabled()
    {
        if (!_manualTrigger)
            StartAnimation();
    }

    protected override void OnDisabled() => StopAnimation();

    private void Pause()
    {
        if (_cancelOnPress)
            _animationSequence?.Pause();
    }

    /// <summary>Restarts the animation, unless it was stopped permanently.</summary>
    private void Resume()
    {
        if (!_cancelOnPress)
            return;

        if (_animationSequence == null)
            StartAnimation();
        else
            _animationSequence.Restart();
    }
}
