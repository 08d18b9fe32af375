/// <summary>Holds how a test went for the views at and below its object, and gives the answered words to the list beside it.</summary>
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
