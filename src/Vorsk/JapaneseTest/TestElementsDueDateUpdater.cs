/// <summary>Records a review for every word asked in the test on its object. A test that is left is recorded at once, since it may never be resumed.</summary>
public sealed class TestElementsDueDateUpdater : Component
{
    [Authored] private LearningWordsSaveDataHolder _wordsDueDate = null!;

    /// <summary>The words of the current test that are recorded already.</summary>
    private readonly HashSet<string> _recorded = [];
    private TestDataContainer _testData = null!;

    /// <summary>A review succeeds when no question about the word was answered wrongly.</summary>
    public void UpdateDueDateOfTestedElements()
    {
        var answered = _testData.CurrentTest.Value!.GetQuestions()
            .Where(static question => question is { IsAlreadyAnswered: true, Topic: DictionaryEntry })
            .OrderByDescending(static question => question.WrongAnswerCount)
            .Where(question => _recorded.Add(((DictionaryEntry)question.Topic).Key));
        foreach (var question in answered)
            _wordsDueDate.NotifySuccess(((DictionaryEntry)question.Topic).Key, question.WrongAnswerCount == 0, save: false);
        _wordsDueDate.Save();
    }

    protected override void OnCreated()
    {
        _testData = this.Get<TestDataContainer>()!;
        _testData.OnTestStarted.Subscribe(_ => _recorded.Clear()).AddTo(this);
        _testData.OnTestLeft.Subscribe(_ => UpdateDueDateOfTestedElements()).AddTo(this);
    }
}
