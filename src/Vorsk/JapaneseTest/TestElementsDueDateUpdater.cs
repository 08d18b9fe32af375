/// <summary>
/// Records a review for every word answered in the test on its object, when the test ends. Until then the answers are noted in the slot, so
/// that a killed game keeps them.
/// </summary>
public sealed class TestElementsDueDateUpdater : Component
{
    [Authored] private LearningWordsSaveDataHolder _wordsDueDate = null!;

    /// <summary>The words of the current test that are recorded already. A review that was left may go on.</summary>
    private readonly HashSet<string> _recorded = [];
    private TestDataContainer _testData = null!;

    public void UpdateDueDateOfTestedElements()
    {
        _wordsDueDate.RecordNotedAnswers();
        _recorded.UnionWith(GetAnswers().Select(static answer => answer.Key));
    }

    protected override void OnCreated()
    {
        _testData = this.Get<TestDataContainer>()!;
        _testData.OnTestStarted.Subscribe(_ => _recorded.Clear()).AddTo(this);
        _testData.LastAnswer.WhereNotNull().Subscribe(_ => _wordsDueDate.NoteAnswers(GetAnswers())).AddTo(this);
        _testData.OnTestEnded.Subscribe(_ => UpdateDueDateOfTestedElements()).AddTo(this);
    }

    /// <summary>One result for each word: a review succeeds when no question about the word was answered wrongly.</summary>
    private (string Key, bool IsSuccess)[] GetAnswers() =>
    [
        .. _testData.CurrentTest.Value!.GetQuestions()
            .Where(question => question is { IsAlreadyAnswered: true, Topic: DictionaryEntry word } && !_recorded.Contains(word.Key))
            .OrderByDescending(static question => question.WrongAnswerCount)
            .Select(static question => (((DictionaryEntry)question.Topic).Key, question.WrongAnswerCount == 0))
            .DistinctBy(static answer => answer.Key),
    ];
}
