using Tools;

/// <summary>A set of questions, asked in random order until each is finished.</summary>
public abstract class LanguageTest(TestQuestion[] questions)
{
    private readonly TestQuestion[] _testQuestions = questions;

    public int TotalQuestions { get; } = questions.Length;

    /// <summary>In seconds of game time.</summary>
    public double TestStartTime { get; set; }

    /// <summary>In seconds of game time.</summary>
    public double TestFinishTime { get; set; }

    public bool IsFinished { get; set; }

    /// <summary>The question being asked.</summary>
    public TestQuestion? CurrentQuestion { get; private set; }

    public void StartTest() => TestStartTime = Time.Now;

    public void FinishTest()
    {
        TestFinishTime = Time.Now;
        IsFinished = true;
    }

    public override string ToString() => $"{GetType().Name} ({TotalQuestions})";

    /// <summary>Null when no question is left.</summary>
    public TestQuestion? NextQuestion() => CurrentQuestion = AreAllQuestionsAnswered() ? null : GetNextQuestion();

    public virtual TestQuestion? GetNextQuestion() => PickNextRandomQuestion();

    /// <summary>Never the same question twice in a row while there is another.</summary>
    public TestQuestion? PickNextRandomQuestion() =>
        _testQuestions.Where(question => question != CurrentQuestion && !IsQuestionFinished(question)).PickOneRandomElement() ?? CurrentQuestion;

    /// <summary>By default a question is repeated until it is answered correctly.</summary>
    public virtual bool IsQuestionFinished(TestQuestion question) => question.CorrectAnswerCount > 0;

    /// <summary>False for a wrong answer, and when there is no current question.</summary>
    public bool AnswerCurrentQuestion(string? answer) => CurrentQuestion?.AnswerQuestion(answer) ?? false;

    public bool AreAllQuestionsAnswered() => Array.TrueForAll(_testQuestions, IsQuestionFinished);

    public int GetWrongAnswersCount() => _testQuestions.Sum(static question => question.WrongAnswerCount);

    public virtual int GetUniqueQuestionFinishedCount() => _testQuestions.Count(IsQuestionFinished);

    /// <summary>The sum of the questions' standard durations.</summary>
    public virtual float GetDurationSeconds() => _testQuestions.Sum(static question => question.GetDurationSec());

    public TestQuestion? GetQuestion(int index) => _testQuestions.ElementAtOrDefault(index);

    public TestQuestion[] GetQuestions() => _testQuestions;
}

/// <summary>The test that the test screen starts next.</summary>
public sealed class LanguageTestVariable : RuntimeVariable<LanguageTest?>;
