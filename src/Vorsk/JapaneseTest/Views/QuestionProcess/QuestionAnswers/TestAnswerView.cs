using UITools;

/// <summary>The panel for one kind of answer, shown for questions that use it.</summary>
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

        // Showing it once builds its content now, so that the first question of this kind causes no hitch.
        Show(true);
        Show(false);
    }

    protected override void OnStarted() => _testData.CurrentQuestion.Subscribe(ShowIfPossible).AddTo(this);

    protected abstract void Init(T answer);
}
