using TextTools;
using Tools;
using UITools;

namespace Tutorial;

// Components that mark and point at the targets of tutorial steps.

/// <summary>Advances the tutorial when the current step waits for this button. The button's own action is handled by other components.</summary>
public sealed class TutorialNextStepButton : BasicButton
{
    [Authored] private StringDataHolder _key = null!;
    /// <summary>True for the panel's own button, which also advances a step whose button is not on the screen.</summary>
    [Authored] private bool _standsInForOthers;

    public string Key => _key.Value;

    /// <summary>True when a button with the key is on the screen.</summary>
    public static bool IsThere(string? key) => Scenes.FindAll<TutorialNextStepButton>().Exists(button => button.Key == key);

    public override void ClickAction()
    {
        if (TutorialManager.Instance is { CurrentTutorialStep.Value: { } step } manager && (step.ButtonKey == Key || _standsInForOthers && !IsThere(step.ButtonKey)))
            manager.GoToNextStep();
    }
}

/// <summary>An element that a tutorial step can highlight.</summary>
public sealed class TutorialHighlightedElement : Component
{
    [Authored] private StringDataHolder _key = null!;
    /// <summary>Its row, if it is part of a list.</summary>
    [Authored] private Optional<SceneObject> _parentListElement;

    public string Key => _key.Value;

    public RectTransform RectTransform => Rect;

    /// <summary>Its index among the elements with the same key.</summary>
    public int GetIndex() => (_parentListElement.Enabled ? _parentListElement.Value : Object).SiblingIndex;
}

/// <summary>Points an arrow at the button that the step waits for, and focuses it for keyboard and gamepad players.</summary>
public sealed class TutorialArrowDisplayer : Component
{
    private const float Distance = 30;

    [Authored] private RectTransform _arrowTransform = null!;
    [Authored] private TextTyper _textTyper = null!;
    [Authored] private StringDataHolder _defaultButtonKey = null!;

    protected override void OnStarted()
    {
        TutorialManager.Instance?.CurrentTutorialStep.Subscribe(_ => _arrowTransform.Object.SetActive(false)).AddTo(this);
        _textTyper.OnFullTextTyped.Subscribe(_ => ShowIfNeeded()).AddTo(this);
    }

    private void ShowIfNeeded()
    {
        if (TutorialManager.Instance?.CurrentTutorialStep.Value is not { } step || step.ButtonKey == _defaultButtonKey.Value
            || !TutorialNextStepButton.IsThere(step.ButtonKey))
            return;

        if (Scenes.FindAll<TutorialNextStepButton>().Find(button => IsMeant(button, step)) is { } target)
        {
            PointAt(target.Rect, step);
            Focus.Select(target.Object);
        }

        _arrowTransform.Object.SetActive(true);
    }

    private void PointAt(RectTransform button, TutorialStep step)
    {
        var size = button.GetWidthAndHeightInWorldUnits();
        var side = step.ArrowHorizontalPositon switch
        {
            TutorialStep.HorizontalPosition.Left => -1,
            TutorialStep.HorizontalPosition.Right => 1,
            _ => 0,
        };
        var height = step.BoxPosition switch
        {
            TutorialStep.Position.Top => 1,
            TutorialStep.Position.Bottom => -1,
            _ => 0,
        };
        _arrowTransform.Position = button.GetRealCenterWorldPosition() + new Vector2(side * (size.X / 2 - Distance), height * (size.Y / 2 + Distance));
        _arrowTransform.Rotation = step.BoxPosition == TutorialStep.Position.Top ? 180 : 0;
    }

    private static bool IsMeant(TutorialNextStepButton button, TutorialStep step) =>
        button.Key == step.ButtonKey && (step.ButtonIndexArrow < 0 || button.Object.SiblingIndex == step.ButtonIndexArrow);
}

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
        var (hole, mask) = (target.Size / 2, _mask.Size / 2);
        var centre = _mask.FromWorld(target.GetRealCenterWorldPosition()) - _mask.Area.Center;
        _left.SizeDelta = _left.SizeDelta with { X = mask.X + centre.X - hole.X - Padding };
        _right.SizeDelta = _right.SizeDelta with { X = mask.X - centre.X - hole.X - Padding };
        _top.SizeDelta = new Vector2(2 * (hole.X + Padding), mask.Y - centre.Y - hole.Y - Padding);
        _bottom.SizeDelta = new Vector2(2 * (hole.X + Padding), mask.Y + centre.Y - hole.Y - Padding);
        _top.AnchoredPosition = _top.AnchoredPosition with { X = centre.X };
        _bottom.AnchoredPosition = _bottom.AnchoredPosition with { X = centre.X };
    }

    private static bool IsMeant(TutorialHighlightedElement element, TutorialStep step) =>
        step.HighlightedElementIndex < 0 || element.GetIndex() == step.HighlightedElementIndex;
}

/// <summary>Prevents a list from scrolling during a tutorial.</summary>
public sealed class ScrollPreventerDuringTutorial : Component
{
    protected override void OnEnabled()
    {
        var scrollView = this.Get<ScrollView>()!;
        TutorialManager.Instance?.CurrentTutorial.Subscribe(tutorial => scrollView.Enabled = tutorial == null).AddToEnabled(this);
    }
}
