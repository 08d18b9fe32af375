namespace Survey;

/// <summary>Provides the question that the widgets on its object and its children answer.</summary>
public sealed class SurveyQuestionDataContainer : Component
{
    [Authored] private string _label = "";

    public SurveyDataContainer Data => field ??= this.GetAbove<SurveyDataContainer>()!;

    public SurveyQuestion Question => field ??= Data.GetQuestion(_label) ?? throw new ContentException($"The survey has no question \"{_label}\".");

    public void Answer(string answer) => Data.AnswerQuestion(Question, answer);
}
