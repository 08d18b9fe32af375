namespace UITools;

/// <summary>Moves from one position to another, jumps back and repeats.</summary>
public sealed class ContinuousAToBAnimator : Component
{
    [Authored] private float _duration = 2;
    [Authored] private Vector2 _a;
    [Authored] private Vector2 _b;
    [Authored] private Easing _ease;

    /// <summary>False to start the first pass at the object's current position.</summary>
    [Authored] private bool _resetFirstStartPosition = true;

    private Tween? _tween;

    protected override void OnCreated()
    {
        if (_resetFirstStartPosition)
            Rect.LocalPosition = _a;
    }

    protected override void OnEnabled() => Travel(isFirst: true);

    protected override void OnDisabled() => _tween?.Kill();

    private void Travel(bool isFirst)
    {
        if (_resetFirstStartPosition || !isFirst)
            Rect.LocalPosition = _a;
        _tween = Rect.MoveLocalTo(_b, _duration).Ease(_ease).OnCompleted(() => Travel(isFirst: false));
    }
}
