/// <summary>The result of a test.</summary>
public sealed class LanguageTestResult
{
    private readonly Dictionary<ITestTopic, int> _wrongAnswers = [];

    /// <summary>
    /// Copies the counts out of the test once, so answers given after construction don't show in
    /// them.
    /// </summary>
    public LanguageTestResult(LanguageTest test)
    {
        var questions = test.GetQuestions();
        TotalQuestions = test.TotalQuestions;
        AnsweredQuestions = questions.Sum(static question => question.TotalAnswerCount);
        CorrectAnswersCount = questions.Sum(static question => question.CorrectAnswerCount);
        AnsweredTopics = [.. questions.Where(static question => question.IsAlreadyAnswered).Select(static question => question.Topic).Distinct()];
        // Several questions can share a topic, so their mistakes add up: two questions on one
        // topic with 1 and 2 wrong answers leave 3. A question without mistakes still enters its
        // topic, with 0.
        foreach (var question in questions)
            _wrongAnswers[question.Topic] = _wrongAnswers.GetValueOrDefault(question.Topic) + question.WrongAnswerCount;
    }

    public int TotalQuestions { get; }

    /// <summary>Counts every answer, also several to one question.</summary>
    public int AnsweredQuestions { get; }

    public int CorrectAnswersCount { get; }

    /// <summary>Without duplicates.</summary>
    public ITestTopic[] AnsweredTopics { get; }

    /// <summary>
    /// A topic that the test didn't have counts as 0 mistakes, so the result is false.
    /// </summary>
    public bool MadeMistakeOn(ITestTopic topic) => _wrongAnswers.GetValueOrDefault(topic) > 0;
}
