/*
 * Drives one scale sequence at a time from pointer events and button clicks. Restart kills the
 * previous sequence before a new one begins, and ReturnToDefault ends it by snapping back to the
 * scale and hit padding recorded in OnCreated. _isPressing lasts from an accepted pointer press
 * until that reset, and keeps hover, exit and click events from disturbing the press.
 */
namespace UITools;

/// <summary>Scales its object down a little while it is pressed, and up while it is hovered.</summary>
public sealed class ButtonPressedAnimation : Component, IPointerDown, IPointerUp, IPointerClick, IPointerEnter, IPointerExit
{
    private const float TargetScalePress = 0.94f, PressAnimationDuration = 0.1f;
    private const float TargetScaleHover = 1.03f, HoverAnimationDuration = 0.15f;
    private const Easing PressEaseCurve = Easing.OutQuint, HoverEaseCurve = Easing.OutQuint;

    [Authored] private bool _animateHover = true;
    [Authored] private bool _animatePress = true;

    private Sequence? _sequence;
    private Graphic? _graphic;
    private Selectable? _selectable;
    private Padding _initRaycastPadding;
    private Vector2 _initLocalScale;
    private bool _isPressing;

    /// <summary>
    /// An object without a Selectable above it always counts as usable.
    /// </summary>
    private bool IsInteractable => _selectable == null || _selectable.IsInteractable;

    public void OnPointerDown(PointerEvent pointer)
    {
        if (!_animatePress || !IsInteractable)
            return;

        _isPressing = true;
        Restart().Append(Rect.ScaleTo(TargetScalePress, PressAnimationDuration).Ease(PressEaseCurve));
        if (_graphic != null)
            _graphic.HitPadding = PaddingWhilePressed();
    }

    public void OnPointerUp(PointerEvent pointer) => ReturnToDefault();

    public void OnPointerClick(PointerEvent pointer) => ReturnToDefault();

    public void OnPointerEnter(PointerEvent pointer)
    {
        // A hover during a press would replace the press sequence and enlarge the object while it
        // is still held down.
        if (_animateHover && !_isPressing && IsInteractable)
            Restart().Append(Rect.ScaleTo(TargetScaleHover, HoverAnimationDuration).Ease(HoverEaseCurve));
    }

    public void OnPointerExit(PointerEvent pointer)
    {
        // Leaving during a press keeps the object shrunken and its hit area enlarged until a
        // release, a click or a disabling resets them.
        if (!_isPressing)
            ReturnToDefault();
    }

    protected override void OnCreated()
    {
        _selectable = this.GetAbove<Selectable>();
        _graphic = this.GetBelow<Graphic>(includeInactive: true);
        _initRaycastPadding = _graphic?.HitPadding ?? default;
        _initLocalScale = Rect.LocalScale;
    }

    protected override void OnStarted()
    {
        if (_selectable is Button button)
            button.Clicked.Subscribe(_ => OnButtonClicked()).AddTo(this);
    }

    /// <summary>
    /// Resets here too, because a press cut short by disabling would otherwise leave the small
    /// scale, the changed padding and _isPressing behind.
    /// </summary>
    protected override void OnDisabled() => ReturnToDefault();

    /// <summary>A click by keys or by code plays both the press and the release.</summary>
    private void OnButtonClicked()
    {
        if (_isPressing || !_animatePress)
            return;

        // The way back scales to the initial X alone, so the closing ReturnToDefault restores the
        // exact vector where X and Y differ.
        Restart()
            .Append(Rect.ScaleTo(TargetScalePress, PressAnimationDuration).Ease(PressEaseCurve))
            .Append(Rect.ScaleTo(_initLocalScale.X, PressAnimationDuration).Ease(PressEaseCurve))
            .Call(ReturnToDefault);
    }

    private Sequence Restart()
    {
        _sequence?.Kill();
        return _sequence = new Sequence();
    }

    private void ReturnToDefault()
    {
        _sequence?.Kill();
        _isPressing = false;
        Rect.LocalScale = _initLocalScale;
        if (_graphic != null)
            _graphic.HitPadding = _initRaycastPadding;
    }

    /// <summary>Enlarges the hit area of the shrunken button to its original size, so that a press at its edge still clicks.</summary>
    private Padding PaddingWhilePressed()
    {
        // Scaling leaves the pivot in place, so the lost size is split by it. A 100 by 50
        // rectangle with a centred pivot loses (6, 3): left and right get -3, top and bottom -1.5,
        // and negative padding widens the hit area. With a pivot X of 0, all 6 go to the right.
        // Dividing the initial padding by the scale keeps its size on screen: 9.4 becomes 10,
        // which shrinks to 9.4 again.
        var lost = (1 - TargetScalePress) * Rect.Size;
        var (before, after) = (Rect.Pivot * lost, (Vector2.One - Rect.Pivot) * lost);
        return new Padding(
            Left: _initRaycastPadding.Left / TargetScalePress - before.X,
            Top: _initRaycastPadding.Top / TargetScalePress - after.Y,
            Right: _initRaycastPadding.Right / TargetScalePress - after.X,
            Bottom: _initRaycastPadding.Bottom / TargetScalePress - before.Y);
    }
}
