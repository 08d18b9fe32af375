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
    private bool _isHover, _isStopped;

    /// <summary>Built once and paused while it isn't needed, so that starting it in the middle of a game allocates nothing.</summary>
    private Sequence Animation => _animationSequence ??= Build();

    public void StartAnimation()
    {
        _isStopped = false;
        Animation.Restart();
    }

    public void StopAnimation()
    {
        _isStopped = true;
        Animation.Pause();
    }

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

    protected override void OnDisabled()
    {
        _animationSequence?.Kill();
        _animationSequence = null;
    }

    private Sequence Build()
    {
        var sequence = new Sequence()
            .Append(Rect.ScaleTo(_maxScale, _cycleDurationSec).From(new Vector2(_minScale)).Ease(_ease))
            .Append(Rect.ScaleTo(_minScale, _cycleDurationSec).Ease(_ease));
        sequence.Loop().Delay(_delaySec);
        return sequence;
    }

    private void Pause()
    {
        if (_cancelOnPress)
            _animationSequence?.Pause();
    }

    /// <summary>Restarts the animation after a hover or a press, unless it was stopped or never started.</summary>
    private void Resume()
    {
        if (_cancelOnPress && !_isStopped && _animationSequence != null)
            StartAnimation();
    }
}
