/*
 * Reflects the running lesson on its screen: a progress bar, the current instruction, a sound for
 * each finished exercise, and an animated exit button. The views don't call each other; each
 * follows LessonDataContainer above it or the shared LessonsEvents.
 */
using TextTools;
using Tools;
using UITools;

/// <summary>Shows how many exercises of the lesson are done.</summary>
public sealed class LessonProgressBarView : ProgressBarView
{
    private LessonDataContainer _data = null!;

    protected override void OnCreated() => _data = this.GetAbove<LessonDataContainer>()!;

    protected override void OnStarted()
    {
        _data.ExerciceSequenceProperty.Subscribe(_ => Refresh()).AddTo(this);
        LessonsEvents.Instance.OnCurrentExerciceJustFinished.Subscribe(_ => Refresh()).AddTo(this);
    }

    /// <summary>
    /// The cast keeps the fraction, so 3 of 12 give 0.25 and not 0. A null or empty sequence gives
    /// 0 without dividing.
    /// </summary>
    private void Refresh() => SetValue(_data.ExerciceSequence is { Count: > 0 } sequence ? (float)sequence.GetFinishedCount() / sequence.Count : 0);
}

/// <summary>Tells what has to be done.</summary>
public sealed class LessonMinigameDescriptionView : BasicText
{
    /// <summary>
    /// Null exercises are skipped, so the last instruction stays when none is current.
    /// </summary>
    protected override void OnStarted() => this.GetAbove<LessonDataContainer>()!.CurrentExercice
        .WhereNotNull()
        .Subscribe(exercice => SetText(exercice.Description))
        .AddTo(this);
}

public sealed class LessonMinigameCompletedSoundHandler : Component
{
    [Authored] private GameSound? _sound;

    protected override void OnCreated()
    {
        var source = this.Get<AudioSource>()!;
        LessonsEvents.Instance.OnCurrentExerciceFinished.Subscribe(_ => source.PlayGameSound(_sound, stopCurrent: true)).AddTo(this);
    }
}

/// <summary>Points out the way to leave a lesson that has only its page.</summary>
public sealed class LessonExitButtonScaleAnimator : Component
{
    protected override void OnEnabled()
    {
        var animator = this.Get<ContinuousScaleAnimator>()!;
        // Only a sequence that exists and is empty starts the animation; null does not.
        this.GetAbove<LessonDataContainer>()!.ExerciceSequenceProperty
            .Where(static sequence => sequence is { Count: 0 })
            .Subscribe(_ => animator.StartAnimation())
            .AddToEnabled(this);
    }

    /// <summary>
    /// Disabling can interrupt the animation at any size, so the scale is put back.
    /// </summary>
    protected override void OnDisabled() => Rect.LocalScale = Vector2.One;
}
