namespace Survey;

public enum SurveyStatus
{
    OK = 0,
    FillMissing = 1,
}

/// <param name="Id">The id of the form's field.</param>
/// <param name="Label">The key by which code and views find the question.</param>
/// <param name="Compulsory">Whether the survey can only be sent with an answer to it.</param>
/// <param name="LimitChar">The maximum length of an answer.</param>
public sealed record SurveyQuestion(string Id, string Label, bool Compulsory, int LimitChar = SurveyQuestion.NoLimit)
{
    public const int NoLimit = 0;
}

/// <summary>A set of questions for the player. A subclass sends the answers.</summary>
public abstract class Survey(SurveyQuestion[] questions)
{
    public SurveyQuestion GetQuestion(int index) => questions[index];

    public SurveyQuestion? GetQuestion(string label) => Array.Find(questions, question => question.Label == label);

    public IReadOnlyList<SurveyQuestion> GetQuestions() => questions;

    public abstract Observable<SurveyRequestResult> Send(SurveyResponse response);
}

public abstract class SurveyData : DataAsset
{
    public abstract Survey GetSurvey();
}
