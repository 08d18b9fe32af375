/// <summary>Plays the start animation of a lesson, then starts the lesson.</summary>
public sealed class LessonStartAnimator : Component
{
    private const int FadeCyclesCount = 2;
    private const float FadeCycleDurationSec = 0.4f;
    private const float FillAnimationDurationSec = 1.5f;

    [Authored] private CanvasGroup _canvasGroup = null!;
    [Authored] private Image _image = null!;
    [Authored] private SceneObject _container = null!;

    private LessonDataContainer _data = null!;
    /// <summary>
    /// Kept so that a running animation can be killed before it reaches Finish and starts the
    /// lesson.
    /// </summary>
    private Tween? _sequence;

    protected override void OnCreated()
    {
        _data = this.GetAbove<LessonDataContainer>()!;
        _data.CurrentLessonState
            .Where(static state => state == LessonState.Started)
            .DelayFrames(1)
            .Subscribe(_ => Animate())
            .AddTo(this);
    }

    /// <summary>If the animation is interrupted, the lesson does not start.</summary>
    protected override void OnDisabled()
    {
        _sequence?.Kill();
        _container.SetActive(false);
    }

    private void Animate()
    {
        _sequence?.Kill();
        // The call comes a frame after the state change, so the component may have stopped or the
        // state moved on by now.
        if (!IsRunning || _data.CurrentLessonState.Value != LessonState.Started)
            return;

        _container.SetActive(true);
        _canvasGroup.Alpha = 0;
        var sequence = new Sequence();
        // Two cycles of two 0.4-second fades take 1.6 seconds; with the fill of 1.5 the lesson
        // starts after about 3.1.
        for (var i = 0; i < FadeCyclesCount; i++)
            sequence.Append(_canvasGroup.FadeTo(1, FadeCycleDurationSec)).Append(_canvasGroup.FadeTo(0, FadeCycleDurationSec));
        // The last fade leaves the group transparent, so its alpha returns to 1 before the fill,
        // which would otherwise be invisible.
        _sequence = sequence
            .Call(() => (_image.FillAmount, _canvasGroup.Alpha) = (0, 1))
            .Append(_image.FillTo(1, FillAnimationDurationSec).From(0))
            .OnCompleted(Finish);
    }

    private void Finish()
    {
        _container.SetActive(false);
        _data.StartLesson();
    }
}
