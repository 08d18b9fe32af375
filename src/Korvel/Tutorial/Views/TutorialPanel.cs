/*
 * Runs the tutorial panel: one component shows and hides it, the other places it. Both subscribe
 * to TutorialManager when they start, and do nothing if it is absent then. The view opens on a
 * tutorial and, on the finish event, plays its animators backwards before hiding. The positioner
 * ignores null steps, so the panel keeps its place while it closes.
 */
using Tools;
using UITools;

namespace Tutorial;

// The panel that shows a tutorial's text.

/// <summary>Opens the panel when a tutorial starts and closes it when that ends.</summary>
public sealed class TutorialPanelView : WidgetWithContent
{
    [Authored] private BasicReversedAnimator[] _closeAnimators = [];

    /// <summary>
    /// Holds the pending hide; assigning a new value disposes the previous one.
    /// </summary>
    private readonly SerialDisposable _closing = new();

    protected override void OnCreated() => _closing.AddTo(this);

    protected override void OnStarted()
    {
        // Must precede the subscriptions, or it could undo an Open that they trigger at once.
        Show(false);
        if (TutorialManager.Instance is not { } manager)
            return;

        manager.CurrentTutorial.Where(static tutorial => tutorial != null).Subscribe(_ => Open()).AddTo(this);
        manager.OnTutorialFinished.Subscribe(_ => Close()).AddTo(this);
    }

    protected override void OnDisabled() => _closing.Disposable = null;

    private void Open()
    {
        // Cancels a hide still pending from the previous tutorial, which would otherwise close the
        // panel just opened.
        _closing.Disposable = null;
        Show(true);
        foreach (var animator in _closeAnimators)
        {
            animator.Kill();
            animator.Animate();
        }
    }

    private void Close()
    {
        foreach (var animator in _closeAnimators)
            animator.ReverseAnimate();
        _closing.Disposable = After.Seconds(_closeAnimators.GetCloseDelay()).Subscribe(_ => Show(false));
    }
}

/// <summary>Moves the panel to the step's position, so that it doesn't cover the highlighted element.</summary>
public sealed class TutorialPanelPositioner : Component
{
    /// <summary>How far it stays from the edge of the screen.</summary>
    [Authored] private float _padding;
    [Authored] private BasicReversedAnimator[] _animators = [];

    /// <summary>
    /// Null until the first step, so that one always sets the position.
    /// </summary>
    private TutorialStep.Position? _position;

    protected override void OnStarted() =>
        TutorialManager.Instance?.CurrentTutorialStep.Where(static step => step != null).Subscribe(step => MoveTo(step!.BoxPosition)).AddTo(this);

    private void MoveTo(TutorialStep.Position position)
    {
        if (position == _position)
            return;

        _position = position;
        foreach (var animator in _animators)
            animator.Animate();
        Log.Info($"ChangePanelPosition: {position}");

        var (height, distance) = position switch
        {
            TutorialStep.Position.Top => (1f, -_padding),
            TutorialStep.Position.Bottom => (0f, _padding),
            _ => (0.5f, 0f),
        };
        Rect.AnchorMin = Rect.AnchorMin with { Y = height };
        Rect.AnchorMax = Rect.AnchorMax with { Y = height };
        // The pivot moves with the anchors, so the padding is measured from the panel's own edge:
        // Top with a padding of 20 puts its upper edge 20 below the anchor.
        Rect.Pivot = Rect.Pivot with { Y = height };
        Rect.AnchoredPosition = new Vector2(0, distance);
    }
}
