/// <summary>Saves the lesson's progress when the game quits in the middle of a lesson.</summary>
public sealed class BrokenOffLessonSaver : Component
{
    [Authored] private LessonsSavedDataHolder _lessonSavedData = null!;

    protected override void OnDisabled()
    {
        var data = this.Get<LessonDataContainer>()!;
        if (data is { CurrentLessonState.Value: not LessonState.NotStarted, ExerciceSequence: { } exercices } && !exercices.IsFinished())
            _lessonSavedData.SaveLessonProgress(data.LessonData, exercices);
    }
}
