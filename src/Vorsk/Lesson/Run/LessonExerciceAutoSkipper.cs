/// <summary>Resumes an unfinished lesson at the exercise where the player left it.</summary>
public sealed class LessonExerciceAutoSkipper : Component
{
    [Authored] private LessonsSavedDataHolder _lessonSavedData = null!;

    protected override void OnStarted()
    {
        var data = this.GetAbove<LessonDataContainer>()!;
        data.ExerciceSequenceProperty.Subscribe(sequence =>
        {
            if (sequence != null && _lessonSavedData.GetNotCompletedLesson(data.LessonData.Key) is { } saved)
                sequence.FinishNFirst(saved.NStepFinished);
        }).AddTo(this);
    }
}
