/// <summary>Submits a full line as the test's answer, and advances when the exercise completes.</summary>
public sealed class TestAnswerByBlocksResultChecker : Component
{
    [Authored] private float _goToNextQuestionDelayAfterSuccess = 0.5f;
    [Authored] private float _goToNextQuestionDelayAfterFail;

    /// <summary>
    /// Holds the one pending advance. Assigning a new timer disposes the previous one, and
    /// assigning null only cancels.
    /// </summary>
    private readonly SerialDisposable _nextStep = new();
    private TestDataContainer _testData = null!;
    private AnswerByBlocksDataContainer _answerByBlockData = null!;

    public void AnswerCurrentQuestion() =>
        _testData.AnswerCurrentQuestion(_answerByBlockData.GetCurrentAnswer(), waitBeforeGoingToNextQuestion: true);

    protected override void OnCreated()
    {
        _nextStep.AddTo(this);
        _testData = this.GetAbove<TestDataContainer>()!;
        _answerByBlockData = this.Get<AnswerByBlocksDataContainer>()!;
    }

    protected override void OnStarted()
    {
        _answerByBlockData.OnAllBlocksMovedToResult.Subscribe(_ => AnswerCurrentQuestion()).AddTo(this);
        _answerByBlockData.OnCompleted.Subscribe(end => GoOnSoon(end.IsCorrect)).AddTo(this);
        // A changed question or a finished test cancels the pending advance, so that a late timer
        // can't call GoToNextQuestion on a test that has already moved on.
        _testData.CurrentQuestion.Subscribe(_ => _nextStep.Disposable = null).AddTo(this);
        _testData.OnTestFinished.Subscribe(_ => _nextStep.Disposable = null).AddTo(this);
    }

    /// <summary>
    /// The delay is chosen when the exercise completes: with the defaults, 0.5 seconds after a
    /// correct answer and 0 after a wrong one. A second completion replaces the first timer, so the
    /// two don't both advance the test.
    /// </summary>
    private void GoOnSoon(bool isCorrect) => _nextStep.Disposable = After
        .Seconds(isCorrect ? _goToNextQuestionDelayAfterSuccess : _goToNextQuestionDelayAfterFail)
        .Subscribe(_ => _testData.GoToNextQuestion());
}
