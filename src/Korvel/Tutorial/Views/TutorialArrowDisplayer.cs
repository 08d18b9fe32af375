/*
 * Hides the arrow whenever the step changes and brings it back once the typer reports that the
 * full text is typed. At that moment it reads the current step again, looks for the target by key
 * and index, places the arrow beside it and gives it the focus.
 */
using TextTools;
using Tools;

namespace Tutorial;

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
        // A step on the default key, or one whose target is not on the screen, gets no arrow.
        if (TutorialManager.Instance?.CurrentTutorialStep.Value is not { } step || step.ButtonKey == _defaultButtonKey.Value
            || !TutorialNextStepButton.IsThere(step.ButtonKey))
            return;

        if (Scenes.FindAll<ITutorialNextStep>().Find(awaited => IsMeant(awaited, step)) is Component target)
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
        // For a 200 by 80 button, Right and Top give the offset (100 - 30, 40 + 30) = (70, 70): 30
        // inside the right edge and 30 above the top one.
        _arrowTransform.Position = button.GetRealCenterWorldPosition() + new Vector2(side * (size.X / 2 - Distance), height * (size.Y / 2 + Distance));
        _arrowTransform.Rotation = step.BoxPosition == TutorialStep.Position.Top ? 180 : 0;
    }

    /// <summary>
    /// A negative index accepts any target with the key. The cast requires every implementer of the
    /// interface to be a Component.
    /// </summary>
    private static bool IsMeant(ITutorialNextStep awaited, TutorialStep step) =>
        awaited.Key == step.ButtonKey && (step.ButtonIndexArrow < 0 || ((Component)awaited).Object.SiblingIndex == step.ButtonIndexArrow);
}
