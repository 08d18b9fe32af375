/*
 * Frames the element that the current step highlights by resizing four panels around it. Each step
 * is handled a few frames late: the element is found by key and index, the panels are laid out,
 * and then they are shown. A step without a highlight key, or the end of the tutorial, hides them.
 */
using Tools;
using UITools;

namespace Tutorial;

/// <summary>Darkens everything around the highlighted element, using four panels.</summary>
public sealed class TutorialHighlighterView : WidgetWithContent
{
    private const float Padding = 10;

    [Authored] private RectTransform _left = null!;
    [Authored] private RectTransform _right = null!;
    [Authored] private RectTransform _top = null!;
    [Authored] private RectTransform _bottom = null!;

    private RectTransform _mask = null!;

    protected override void OnStarted()
    {
        _mask = Rect;
        Show(false);
        if (TutorialManager.Instance is not { } manager)
            return;

        // Wait a few frames, because the highlighted element's screen may have only just opened.
        manager.CurrentTutorialStep.DelayFrames(3).Subscribe(Refresh).AddTo(this);
        manager.OnTutorialFinished.Subscribe(_ => Show(false)).AddTo(this);
    }

    private void Refresh(TutorialStep? step)
    {
        if (step?.HighlightedElementKey is not { } key)
            Show(false);
        else if (Scenes.FindAll<TutorialHighlightedElement>().Find(element => element.Key == key && IsMeant(element, step)) is { } target)
        {
            LeaveFree(target.RectTransform);
            Show(true);
        }
    }

    private void LeaveFree(RectTransform target)
    {
        // Half sizes, because the distances below are measured from the centres.
        var (hole, mask) = (target.Size / 2, _mask.Size / 2);
        // The target's centre relative to the mask's centre, in the mask's own coordinates.
        var centre = _mask.FromWorld(target.GetRealCenterWorldPosition()) - _mask.Area.Center;
        // With a mask 1000 wide and a target 200 wide, 50 right of centre, left is 500 + 50 - 100
        // - 10 = 440 and right is 340; the remaining 220 is the target plus padding on both sides.
        _left.SizeDelta = _left.SizeDelta with { X = mask.X + centre.X - hole.X - Padding };
        _right.SizeDelta = _right.SizeDelta with { X = mask.X - centre.X - hole.X - Padding };
        _top.SizeDelta = new Vector2(2 * (hole.X + Padding), mask.Y - centre.Y - hole.Y - Padding);
        _bottom.SizeDelta = new Vector2(2 * (hole.X + Padding), mask.Y + centre.Y - hole.Y - Padding);
        // Top and bottom are only as wide as the gap, so they must follow the target sideways.
        _top.AnchoredPosition = _top.AnchoredPosition with { X = centre.X };
        _bottom.AnchoredPosition = _bottom.AnchoredPosition with { X = centre.X };
    }

    private static bool IsMeant(TutorialHighlightedElement element, TutorialStep step) =>
        step.HighlightedElementIndex < 0 || element.GetIndex() == step.HighlightedElementIndex;
}
