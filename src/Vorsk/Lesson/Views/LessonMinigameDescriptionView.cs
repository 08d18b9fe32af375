using TextTools;
using Tools;
using UITools;

/// <summary>Tells what has to be done.</summary>
public sealed class LessonMinigameDescriptionView : BasicText
{
    protected override void OnStarted() => this.GetAbove<LessonDataContainer>()!.CurrentExercice
        .WhereNotNull()
        .Subscribe(exercice => SetText(exercice.Description))
        .AddTo(this);
}
