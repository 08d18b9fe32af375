/*
 * Moves a rectangle by shifting both its anchors between their resting place and one that lies a
 * full anchor span away. Animate jumps to the far place and slides in, ReverseAnimate slides out
 * from wherever the rectangle is, and both build their sequence in Slide.
 */
using Tools;

namespace UITools;

/// <summary>Slides its rectangle in and out by its own width or height.</summary>
public sealed class TranslationAnimator : BasicReversedAnimator
{
    [Authored] private bool _startOnEnable;
    [Authored] private float _delaySec;
    [Authored] private bool _x = true;
    [Authored] private bool _isLeftToRight = true;
    [Authored] private bool _y;
    [Authored] private bool _isUpToBottom;
    [Authored] private float _showDuration = 0.3f;
    [Authored] private Easing _easeCurveShow = Easing.InCubic;
    [Authored] private GameSound? _showSound;
    [Authored] private float _hideDuration = 0.2f;
    [Authored] private Easing _easeCurveHide = Easing.OutCubic;
    [Authored] private GameSound? _hideSound;

    /// <summary>
    /// Null until first read. Animate reads it while computing the start position, before it
    /// assigns the anchors, so the resting place is captured unmoved.
    /// </summary>
    private (Vector2 Min, Vector2 Max)? _defaultAnchors;

    public override float DefaultDuration => _showDuration;

    public override float ReverseDuration => _hideDuration;

    /// <summary>The resting anchors, captured before the first animation.</summary>
    private (Vector2 Min, Vector2 Max) DefaultAnchors => _defaultAnchors ??= (Rect.AnchorMin, Rect.AnchorMax);

    /// <summary>
    /// Measured in anchor units, so anchors from (0, 0) to (1, 1) with the default flags give (-1,
    /// 0), one parent width to the left.
    /// </summary>
    private Vector2 WayOut
    {
        get
        {
            var size = DefaultAnchors.Max - DefaultAnchors.Min;
            return new Vector2(
                !_x ? 0 : _isLeftToRight ? -size.X : size.X,
                !_y ? 0 : _isUpToBottom ? size.Y : -size.Y);
        }
    }

    public Vector2 GetEndAnchorMin() => DefaultAnchors.Min;

    public Vector2 GetEndAnchorMax() => DefaultAnchors.Max;

    public override Sequence Animate(Action? actionAfterAnimation = null, float delay = 0, float overrideDuration = -1)
    {
        (Rect.AnchorMin, Rect.AnchorMax) = (GetEndAnchorMin() + WayOut, GetEndAnchorMax() + WayOut);
        return Slide(Vector2.Zero, delay, Duration(overrideDuration, _showDuration), _easeCurveShow, _showSound).Then(actionAfterAnimation);
    }

    public override Sequence ReverseAnimate(Action? actionAfterAnimation = null, float delay = 0, float overrideDuration = -1) =>
        Slide(WayOut, delay, Duration(overrideDuration, _hideDuration), _easeCurveHide, _hideSound).Then(actionAfterAnimation);

    protected override void OnEnabled()
    {
        if (_startOnEnable)
            Animate();
    }

    /// <summary>
    /// A positive delay replaces the authored one; zero or less falls back to it, and a negative
    /// authored delay counts as zero. Both anchors share duration and easing, so the rectangle
    /// keeps its size on the way.
    /// </summary>
    private Sequence Slide(Vector2 offset, float delay, float duration, Easing ease, GameSound? sound) =>
        StartSequence()
            .Wait(Math.Max(delay > 0 ? delay : _delaySec, 0))
            .PlaySound(sound)
            .Append(Rect.MoveAnchorMinTo(GetEndAnchorMin() + offset, duration).Ease(ease))
            .Join(Rect.MoveAnchorMaxTo(GetEndAnchorMax() + offset, duration).Ease(ease));
}
