using Localization;
using Tools;

/// <summary>One question of a test, which counts how it was answered.</summary>
public abstract class TestQuestion(IQuestion statement, QuestionAnswer answer, ITestTopic topic) : IDescription
{
    private readonly Subject<bool> _onQuestionAnswered = new();

    public IQuestion Statement { get; } = statement;

    public QuestionAnswer Answer { get; } = answer;

    public ITestTopic Topic { get; } = topic;

    /// <summary>The key of the text that tells the player what to do.</summary>
    public abstract string? DescriptionKey { get; }

    public string? Description => string.IsNullOrEmpty(DescriptionKey) ? null : new LocalizedString(DescriptionKey).GetText();

    /// <summary>Emits whether each answer was correct, before the counters are updated.</summary>
    public Observable<bool> OnQuestionAnswered => _onQuestionAnswered;

    public int WrongAnswerCount { get; private set; }

    public int CorrectAnswerCount { get; private set; }

    public int TotalAnswerCount => WrongAnswerCount + CorrectAnswerCount;

    public bool IsAlreadyAnswered => TotalAnswerCount > 0;

    /// <summary>The standard time allowed for the question.</summary>
    public virtual float GetDurationSec() => Answer.GetStandardDurationSec();

    /// <summary>True when the answer is right.</summary>
    public bool AnswerQuestion(string? answer)
    {
        var isCorrect = Answer.Answer(answer);
        _onQuestionAnswered.OnNext(isCorrect);
        if (isCorrect)
            CorrectAnswerCount++;
        else
            WrongAnswerCount++;
        return isCorrect;
    }
}
