using SaveSystem;

/// <summary>Saves the player's progress after each exercise, so that a killed game keeps it, and when the lesson ends.</summary>
public sealed class LessonSaver : Component
{
    [Authored] private LessonsSavedDataHolder _lessonSavedData = null!;

    protected override void OnStarted()
    {
        var data = this.Get<LessonDataContainer>()!;
        // The last exercise completes the lesson only with its end, because the story goes on there.
        LessonsEvents.Instance.OnCurrentExerciceJustFinished
            .OncePerFrame()
            .Where(_ => data.ExerciceSequence is { } exercices && !exercices.IsFinished())
            .Subscribe(_ => _lessonSavedData.SaveLessonProgress(data.LessonData, data.ExerciceSequence!))
            .AddTo(this);
        LessonsEvents.Instance.OnLessonFinished
            .Select(end => (end.Lesson, Exercices: data.ExerciceSequence!))
            // Only one frame, so that the lesson is saved together with the objective that it completes. A slot that closes doesn't wait.
            .SelectMany(static end => After.Frames(1).Merge(SaveManager.OnSlotClosing).Take(1).Select(_ => end))
            .Subscribe(end => _lessonSavedData.SaveLessonProgress(end.Lesson, end.Exercices))
            .AddTo(this);
    }
}
