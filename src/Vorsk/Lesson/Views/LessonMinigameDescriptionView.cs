using TextTools;

/// <summary>Shows the instruction of the current exercise.</summary>
public sealed class LessonMinigameDescriptionView : BasicText
{
    protected override void OnStarted() => this.GetAbove<LessonDataContainer>()!.CurrentExercice
        .WhereNotNull()
        .Subscribe(exercice => SetText(exercice.Description))
        .AddTo(this);
}
