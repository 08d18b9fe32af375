/*
 * Moves the rectangle up by _height and lets it bounce back down, as one sequence.
 */
namespace UITools;

/// <summary>Makes its rectangle hop once.</summary>
public sealed class HopAnimator : BasicAnimator
{
    [Authored] private float _height = 8;
    [Authored] private float _durationSec = 0.2f;

    private float? _ground;

    public override float DefaultDuration => _durationSec;

    public override Sequence Animate(Action? actionAfterAnimation = null, float delay = 0, float overrideDuration = -1)
    {
        // Recorded on the first hop only, so a hop started in mid-air still lands on the same
        // ground.
        var ground = _ground ??= Rect.AnchoredPosition.Y;
        var duration = Duration(overrideDuration, _durationSec);
        // At 0.2 seconds, the rise takes 0.06 and the fall 0.14.
        return StartSequence()
            .Wait(delay)
            .Append(Rect.MoveAnchoredYTo(ground + _height, duration * 0.3f).Ease(Easing.OutQuad))
            .Append(Rect.MoveAnchoredYTo(ground, duration * 0.7f).Ease(Easing.OutBounce))
            .Then(actionAfterAnimation);
    }
}
