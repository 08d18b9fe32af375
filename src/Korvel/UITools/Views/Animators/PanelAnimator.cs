/*
 * Pairs an alpha fade with a vertical slide of equal duration, between the home height at alpha 1
 * and _distance below it at alpha 0. Animate jumps to the lower state before it starts, while
 * ReverseAnimate leaves from the current one.
 */
namespace UITools;

/// <summary>Slides a panel up a little while it fades in, and down while it fades out.</summary>
public sealed class PanelAnimator : BasicReversedAnimator
{
    [Authored] private float _distance = 16;
    [Authored] private float _showDuration = 0.18f;
    [Authored] private float _hideDuration = 0.12f;

    private CanvasGroup? _group;
    private float? _home;

    public override float DefaultDuration => _showDuration;

    public override float ReverseDuration => _hideDuration;

    private CanvasGroup Group => _group ??= this.Get<CanvasGroup>()!;

    /// <summary>
    /// Read on first use and then kept, so that use must come while the panel rests at its proper
    /// height.
    /// </summary>
    private float Home => _home ??= Rect.AnchoredPosition.Y;

    public override Sequence Animate(Action? actionAfterAnimation = null, float delay = 0, float overrideDuration = -1)
    {
        Group.Alpha = 0;
        // Home is evaluated before the position is written, so the first call records the
        // unlowered height. A home of 0 and a distance of 16 start the panel at -16.
        Rect.AnchoredPosition = new Vector2(Rect.AnchoredPosition.X, Home - _distance);
        return Move(1, Home, delay, Duration(overrideDuration, _showDuration), Easing.OutCubic).Then(actionAfterAnimation);
    }

    public override Sequence ReverseAnimate(Action? actionAfterAnimation = null, float delay = 0, float overrideDuration = -1) =>
        Move(0, Home - _distance, delay, Duration(overrideDuration, _hideDuration), Easing.InCubic).Then(actionAfterAnimation);

    private Sequence Move(float alpha, float height, float delay, float duration, Easing ease) =>
        StartSequence()
            .Wait(Math.Max(delay, 0))
            .Append(Group.FadeTo(alpha, duration).Ease(ease))
            .Join(Rect.MoveAnchoredYTo(height, duration).Ease(ease));
}
