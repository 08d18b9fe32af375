namespace Survey;

/// <summary>The answers to a survey, in the order in which they were first given.</summary>
public sealed class SurveyResponse(Survey survey)
{
    private readonly OrderedDictionary<SurveyQuestion, string> _responses = [];

    public IReadOnlyDictionary<SurveyQuestion, string> Responses => _responses;

    public void Add(SurveyQuestion question, string value) => _responses[question] = value;

    public void Clear() => _responses.Clear();

    public bool IsEverythingFilled() =>
        survey.GetQuestions().All(question => !question.Compulsory || !string.IsNullOrEmpty(_responses.GetValueOrDefault(question)));
}

/// <param name="ResponseCode">The HTTP status; 0 if no response arrived.</param>
/// <param name="Error">Why it failed, or null.</param>
public sealed record SurveyRequestResult(long ResponseCode, string? Error)
{
    public bool IsSuccess => ResponseCode == 200;

    public Exception Exception => new InvalidOperationException(Error ?? "");
}
