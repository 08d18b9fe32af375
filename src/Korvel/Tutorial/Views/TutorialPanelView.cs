/*
 * Shows the panel while a tutorial runs. A new tutorial opens it and plays the animators forwards;
 * the finish event plays them in reverse and schedules the hide. That scheduled hide is the state
 * Open and Close share, and opening or disabling cancels it.
 */
using UITools;

namespace Tutorial;

/// <summary>Opens the panel when a tutorial starts and closes it when that ends.</summary>
public sealed class TutorialPanelView : WidgetWithContent
{
    [Authored] private BasicReversedAnimator[] _closeAnimators = [];

    private readonly SerialDisposable _closing = new();

    protected override void OnCreated() => _closing.AddTo(this);

    protected override void OnStarted()
    {
        Show(false);
        if (TutorialManager.Instance is not { } manager)
            return;

        manager.CurrentTutorial.Where(static tutorial => tutorial != null).Subscribe(_ => Open()).AddTo(this);
        manager.OnTutorialFinished.Subscribe(_ => Close()).AddTo(this);
    }

    protected override void OnDisabled() => _closing.Disposable = null;

    private void Open()
    {
        _closing.Disposable = null;
        Show(true);
        foreach (var animator in _closeAnimators)
        {
            // Stops a closing animation that may still be running before playing forwards.
            animator.Kill();
            animator.Animate();
        }
    }

    private void Close()
    {
        foreach (var animator in _closeAnimators)
            animator.ReverseAnimate();
        // Hiding straight away would cut off the reverse animations.
        _closing.Disposable = After.Seconds(_closeAnimators.GetCloseDelay()).Subscribe(_ => Show(false));
    }
}
