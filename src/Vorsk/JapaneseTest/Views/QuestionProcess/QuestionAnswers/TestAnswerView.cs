using UITools;

/// <summary>The part of a test screen where one kind of answer is given; shown for questions that want it.</summary>
public abstract class TestAnswerView<T> : WidgetWithContent where T : QuestionAnswer
{
    protected TestDataContainer _testData = null!;

    public void ShowIfPossible(TestQuestion? question)
    {
        Show(CanBeShown(question));
        if (question?.Answer is T answer)
            Init(answer);
    }

    public bool CanBeShown(TestQuestion? question) => question?.Answer is T;

    protected override void OnCreated()
    {
        _testData = this.GetAbove<TestDataContainer>()!;

        // Made ready as the test opens, so that no question has to wait for its keyboard.
        Show(true);
        Show(false);
    }

    protected override void OnStarted() => _testData.CurrentQuestion.Subscribe(ShowIfPossible).AddTo(this);

    protected abstract void Init(T answer);
}
