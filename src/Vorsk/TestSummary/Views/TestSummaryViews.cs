/*
 * Shows the outcome of a test from the nearest TestSummaryDataContainer above, and marks
 * dictionary rows separately. The first two views only point their base class at that container,
 * one handing over the live property and the other the value at the time of the call. The row
 * displayer takes its entry from above and its learning data from the save holder.
 */
using Localization;
using TextTools;
using Tools;
using UITools;

public sealed class TestSummaryMasteryPointsEarntTextView : TestResultMasteryPointsEarntTextView
{
    protected override ReadOnlyReactiveValue<LanguageTestResult?> GetLanguageTestResultProperty() =>
        this.GetAbove<TestSummaryDataContainer>()!.TestResult;
}

public sealed class TestSummaryWordCorrectAnswerIndicatorView : TestResultElementAnswerIndicatorView
{
    protected override LanguageTestResult? GetTestResult() => this.GetAbove<TestSummaryDataContainer>()!.TestResult.Value;
}

/// <summary>Tells how many of the asked words were known at the first try.</summary>
public sealed class TestSummaryScoreTextView : BasicText
{
    protected override void OnStarted() => this.GetAbove<TestSummaryDataContainer>()!.TestResult.WhereNotNull().Subscribe(Show).AddTo(this);

    /// <summary>
    /// With 5 answered topics, 2 of them with a mistake, #VALUE is 3 and #TOTAL is 5. An empty list
    /// gets its own text instead of a score out of 0.
    /// </summary>
    private void Show(LanguageTestResult result) => SetText(result.AnsweredTopics.Length == 0
        ? new LocalizedString("Screen/Book/TestSummary/NoAnswer")
        : new LocalizedString("Screen/Book/TestSummary/Score").WithParameters(
            ("#VALUE", $"{result.AnsweredTopics.Count(topic => !result.MadeMistakeOn(topic))}"), ("#TOTAL", $"{result.AnsweredTopics.Length}")));
}

/// <summary>Shows its content in the row of a word whose last answer counted as a review.</summary>
public sealed class DictionaryEntryReviewProgressDisplayer : WidgetWithContent
{
    [Authored] private LearningWordsSaveDataHolder _wordsDueDates = null!;

    /// <summary>
    /// Comparing with true makes a null word, for which no learning data was found, count as false.
    /// </summary>
    public static bool ShouldShow(WordToLearn? word) => word?.RecentlyEarntMasteryPoint() == true;

    protected override void OnCreated() => this.ListenAbove<DictionaryEntry>()
        .Subscribe(entry => Show(entry != null && ShouldShow(_wordsDueDates.Get(entry.Key))))
        .AddTo(this);
}
