/// <summary>Records a review for every word asked in the test on its object.</summary>
public sealed class TestElementsDueDateUpdater : Component
{
    [Authored] private LearningWordsSaveDataHolder _wordsDueDate = null!;

    private TestDataContainer _testData = null!;

    /// <summary>A review succeeds when no question about the word was answered wrongly.</summary>
    public void UpdateDueDateOfTestedElements()
    {
        var answered = _testData.CurrentTest.Value!.GetQuestions()
            .Where(static question => question is { IsAlreadyAnswered: true, Topic: DictionaryEntry })
            .OrderByDescending(static question => question.WrongAnswerCount)
            .DistinctBy(static question => ((DictionaryEntry)question.Topic).Key);
        foreach (var question in answered)
            _wordsDueDate.NotifySuccess(((DictionaryEntry)question.Topic).Key, question.WrongAnswerCount == 0, save: false);
        _wordsDueDate.Save();
    }

    protected override void OnCreated() => _testData = this.Get<TestDataContainer>()!;
}
