using Japanese;

/// <summary>Runs a test: asks the questions in turn, checks the answers, and finishes the test. The screen's views observe its properties.</summary>
public sealed class TestDataContainer : Component, IExceptionInKanaPronunciation
{
    [Authored] private float _delayBetweenQuestionsSec = 0.5f;

    private readonly ReactiveValue<LanguageTest?> _currentTest = new();
    private readonly ReactiveValue<TestQuestion?> _currentQuestion = new();
    private readonly ReactiveValue<TestAnswer?> _lastAnswer = new();
    private readonly ReactiveValue<LanguageTestResult?> _result = new();
    private readonly ReactiveValue<bool> _isExpectedWordShown = new();
    private readonly Subject<LanguageTest?> _onTestStarted = new();
    private readonly Subject<LanguageTest?> _onTestFinished = new();
    private readonly Subject<LanguageTest> _onTestEnded = new();
    private readonly SerialDisposable _nextStep = new();
    private ITestGoToNextQuestionAutoSkipper? _goToNextQuestionAutoSkipper;

    public ReadOnlyReactiveValue<LanguageTest?> CurrentTest => _currentTest;

    public ReadOnlyReactiveValue<TestQuestion?> CurrentQuestion => _currentQuestion;

    public ReadOnlyReactiveValue<TestAnswer?> LastAnswer => _lastAnswer;

    /// <summary>The result of the last test; set when it finishes.</summary>
    public ReadOnlyReactiveValue<LanguageTestResult?> TestResult => _result;

    public Observable<LanguageTest?> OnTestStarted => _onTestStarted;

    /// <summary>Emits again if the test is finished a second time.</summary>
    public Observable<LanguageTest?> OnTestFinished => _onTestFinished;

    /// <summary>
    /// Emits a test in which something was answered when it finishes, just before <see cref="OnTestFinished"/>, or when the player leaves it.
    /// A review that goes on later is emitted again.
    /// </summary>
    public Observable<LanguageTest> OnTestEnded => _onTestEnded;

    /// <summary>The word that the current question is about.</summary>
    public DictionaryEntry? CurrentTestedWord { get; private set; }

    /// <summary>True from when the player writes another word of the same meaning, until the answer.</summary>
    public ReadOnlyReactiveValue<bool> IsExpectedWordShown => _isExpectedWordShown;

    /// <summary>True from the answer to the current question until the next one.</summary>
    public bool IsAnswered { get; private set; }

    public bool IsTestRunning => _currentTest.Value is { IsFinished: false };

    public void SetTest(LanguageTest? test)
    {
        _nextStep.Disposable = null;
        _currentTest.Value = test;
    }

    public void StartTest()
    {
        var test = _currentTest.Value ?? throw new InvalidOperationException("There is no test to start: set one first.");
        test.StartTest();
        _onTestStarted.OnNext(test);
        if (test.NextQuestion() is { } question)
            SetQuestion(question);
        else
            FinishTest();
    }

    /// <summary>What was answered counts. The test keeps running, so that it can be resumed.</summary>
    public void LeaveTest()
    {
        if (IsTestRunning)
            PublishEnd();
    }

    /// <summary>Shows a running test again.</summary>
    public void ResumeTest() => _currentTest.ForceNotify();

    public void SetQuestion(TestQuestion? question)
    {
        IsAnswered = _isExpectedWordShown.Value = false;
        CurrentTestedWord = question?.Topic as DictionaryEntry;
        _currentQuestion.SetValue(question, forceNotify: true);
    }

    /// <summary>Shows the expected word if this is another one of the same meaning. Such an answer isn't judged.</summary>
    public bool ShowExpectedWord(string answer)
    {
        var isOtherWord = _currentQuestion.Value?.Answer is OpenQuestionAnswer expected && expected.IsOtherWord(answer);
        if (isOtherWord)
            _isExpectedWordShown.Value = true;
        return isOtherWord;
    }

    /// <summary>Accepts one answer each time a question is asked.</summary>
    /// <param name="waitBeforeGoingToNextQuestion">True when the player decides when to continue.</param>
    public void AnswerCurrentQuestion(string? answer, bool waitBeforeGoingToNextQuestion)
    {
        if (IsAnswered)
            return;

        IsAnswered = true;
        _isExpectedWordShown.Value = false;
        var isCorrect = _currentTest.Value?.AnswerCurrentQuestion(answer) ?? false;
        var isWaiting = waitBeforeGoingToNextQuestion || !(_goToNextQuestionAutoSkipper?.ShouldGoToNextQuestionAuto(isCorrect) ?? false);
        var question = _currentQuestion.Value;
        _lastAnswer.SetValue(
            new(isCorrect, answer, DisplayResult: isWaiting, DisplayNextButton: isWaiting && question?.Answer is not ISentenceAnswer, question?.Topic),
            forceNotify: true);
        if (!isWaiting)
            _nextStep.Disposable = After.Seconds(_delayBetweenQuestionsSec).Subscribe(_ => GoToNextQuestion());
    }

    /// <summary>Asks the next question, or finishes the test when none is left or the test has failed.</summary>
    public void GoToNextQuestion()
    {
        _nextStep.Disposable = null;
        var test = _currentTest.Value;
        var canGoOn = test is not IFailableTest failable || failable.GetRemainingAttemptNumber() > 0;
        if (canGoOn && test?.NextQuestion() is { } question)
            SetQuestion(question);
        else
            FinishTest();
    }

    public void FinishTest()
    {
        _nextStep.Disposable = null;
        var test = _currentTest.Value;
        test?.FinishTest();
        PublishEnd();
        _onTestFinished.OnNext(test);
        TestEvents.Instance.FinishTest(test);
    }

    public void SetTestResult(LanguageTestResult result) => _result.Value = result;

    public bool IsHaException() => _currentQuestion.Value?.Topic is IExceptionInKanaPronunciation word && word.IsHaException();

    public bool IsHeException() => _currentQuestion.Value?.Topic is IExceptionInKanaPronunciation word && word.IsHeException();

    protected override void OnCreated()
    {
        _nextStep.AddTo(this);
        _goToNextQuestionAutoSkipper = this.Get<ITestGoToNextQuestionAutoSkipper>();
    }

    private void PublishEnd()
    {
        if (_currentTest.Value is { } test && test.GetQuestions().Any(static question => question.IsAlreadyAnswered))
            _onTestEnded.OnNext(test);
    }
}

/// <summary>A component on the object of the <see cref="TestDataContainer"/> that decides whether the next question starts automatically.</summary>
public interface ITestGoToNextQuestionAutoSkipper
{
    bool ShouldGoToNextQuestionAuto(bool isCorrectAnswer);
}
