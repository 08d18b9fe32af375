/// <summary>Holds a test result for its object and its children, and fills the word list on its object with the answered words.</summary>
public sealed class TestSummaryDataContainer : Component
{
    private readonly ReactiveValue<LanguageTestResult?> _testResult = new();
    private WordListDataContainer _wordListDataContainer = null!;

    public ReadOnlyReactiveValue<LanguageTestResult?> TestResult => _testResult;

    public void SetResult(LanguageTestResult result)
    {
        _testResult.Value = result;
        _wordListDataContainer.SetWordList(GetDictionaryEntries(result.AnsweredTopics));
    }

    public static DictionaryEntry[] GetDictionaryEntries(ITestTopic[] topics) => [.. topics.OfType<DictionaryEntry>()];

    protected override void OnCreated() => _wordListDataContainer = this.Get<WordListDataContainer>()!;
}
