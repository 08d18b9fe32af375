/// <summary>Reviews every word that the test on its object asked for.</summary>
public sealed class TestElementsDueDateUpdater : Component
{
    [Authored] private LearningWordsSaveDataHolder _wordsDueDate = null!;

    private TestDataContainer _testData = null!;

    /// <summary>A word was known when no question about it was ever answered wrong.</summary>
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
