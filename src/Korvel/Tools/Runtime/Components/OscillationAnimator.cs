namespace Tools;

/// <summary>
/// Moves an object back and forth on one axis, in a loop: from where it starts to the local coordinate given as the amplitude.
/// </summary>
public sealed class OscillationAnimator : Component
{
    [Authored] private float _oscillationPeriod = 1.3f;
    [Authored] private float _oscillationAmplitude = 0.1f;
    [Authored] private bool _isVertical = true;
    [Authored] private Easing _ease = Easing.OutQuad;
    [Authored] private Optional<Transform> _target;

    private Tween? _tween;

    protected override void OnEnabled()
    {
        if (_tween != null)
            _tween.Restart();
        else
            _tween = Begin(_target.Or(Transform));
    }

    protected override void OnDisabled() => _tween?.Pause();

    private Tween Begin(Transform target) =>
        (_isVertical
            ? target.MoveLocalYTo(_oscillationAmplitude, _oscillationPeriod)
            : target.MoveLocalXTo(_oscillationAmplitude, _oscillationPeriod)).LoopBackAndForth().Ease(_ease).AddTo(this);
}
