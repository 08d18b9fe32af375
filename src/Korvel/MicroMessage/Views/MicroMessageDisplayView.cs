/*
 * Runs the appearance of a toast as a routine. While enabled, it listens to the model on its
 * object or a parent; each new model stops the running routine and starts one that shows the
 * content, animates it in, waits, animates it out and hides it. A null model just hides the
 * content.
 */
using UITools;

namespace MicroMessage;

/// <summary>Shows and hides the toast on its object or a parent.</summary>
public sealed class MicroMessageDisplayView : WidgetWithContent
{
    [Authored] private BasicReversedAnimator[] _animators = [];

    private readonly SerialDisposable _disposable = new();
    private MicroMessageModelDataContainer _data = null!;
    private Routine? _display;

    protected override void OnCreated()
    {
        _disposable.AddTo(this);
        _data = this.GetAbove<MicroMessageModelDataContainer>()!;
        Show(false);
    }

    protected override void OnEnabled() => _disposable.Disposable = _data.Property.QuietFrames(1).Subscribe(Display);

    protected override void OnDisabled() => _disposable.Disposable = null;

    private void Display(MicroMessageModel? model)
    {
        _display?.Stop();
        if (model == null)
            Show(false);
        else
            _display = StartRoutine(Display(model.DurationSec));
    }

    private IEnumerator<Wait> Display(float seconds)
    {
        Show(true);
        foreach (var animator in _animators)
            animator.Animate();
        // The wait includes the longest opening animation, so the toast stands fully open for its
        // whole duration: 2 seconds with animators of 0.25 and 0.5 give 2.5. Without animators, 0
        // is added.
        yield return Wait.Seconds(seconds + _animators.Select(static animator => animator.DefaultDuration).DefaultIfEmpty().Max());

        foreach (var animator in _animators)
            animator.ReverseAnimate();
        yield return Wait.Seconds(_animators.GetCloseDelay());

        Show(false);
    }
}
