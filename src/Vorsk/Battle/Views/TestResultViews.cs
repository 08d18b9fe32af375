/*
 * These two views present the outcome of a language test, taken by default from the
 * TestDataContainer above them. Each gets its result through a protected virtual method, so a
 * subclass can supply another source. The indicator reads the result only when a word arrives,
 * while the points text subscribes to it and is rewritten on each change.
 */
using Localization;
using TextTools;
using Tools;
using UITools;

/// <summary>Marks each word of a result as answered correctly or not.</summary>
public class TestResultElementAnswerIndicatorView : BasicImage
{
    /// <summary>Icons for colour-blind players.</summary>
    [Authored] private Sprite? _right;
    [Authored] private Sprite? _wrong;

    protected override void OnCreated()
    {
        base.OnCreated();
        this.ListenAbove<DictionaryEntry>().WhereNotNull().Subscribe(Show).AddTo(this);
    }

    protected virtual LanguageTestResult? GetTestResult() => this.GetAbove<TestDataContainer>()?.TestResult.Value;

    private void Show(DictionaryEntry word)
    {
        // Without a container or a result the left side is null, which is not true, so the word
        // gets the look of a correct answer.
        var isWrong = GetTestResult()?.MadeMistakeOn(word) == true;
        SetColor(isWrong ? ColorConstants.WrongColor : ColorConstants.CorrectColor);
        SetSprite(isWrong ? _wrong : _right);
    }
}

/// <summary>Shows the mastery points that the test's words have gained.</summary>
public class TestResultMasteryPointsEarntTextView : BasicText
{
    private const string LocalizationKey = "Screen/Book/TestSummary/MasteryPointsEarnt";

    [Authored] private LearningWordsSaveDataHolder _wordsDueDate = null!;

    /// <summary>Shows only "+N", and nothing for 0.</summary>
    [Authored] private bool _onlyNumber;

    protected override void OnStarted() => GetLanguageTestResultProperty().Subscribe(Show).AddTo(this);

    protected virtual ReadOnlyReactiveValue<LanguageTestResult?> GetLanguageTestResultProperty() => this.GetAbove<TestDataContainer>()!.TestResult;

    private void Show(LanguageTestResult? result)
    {
        // Topics that are not dictionary entries are skipped, and a missing result counts as 0
        // points.
        var points = result?.AnsweredTopics.OfType<DictionaryEntry>().Sum(GetPoints) ?? 0;
        if (_onlyNumber)
            SetText(points == 0 ? "" : $"+{points}");
        else
            SetText(new LocalizedString(LocalizationKey).Replace("#VALUE", $"{points}"));
    }

    /// <summary>
    /// The gain is the difference between the current and the previous points: 3 now and 2 before
    /// add 1 to the sum. A word with no saved review, or whose last review earned nothing, adds 0.
    /// </summary>
    private int GetPoints(DictionaryEntry word) => _wordsDueDate.Get(word.Key) is { } review && review.RecentlyEarntMasteryPoint()
        ? review.GetMaxedMasteryPoints(isPrevious: false) - review.GetMaxedMasteryPoints(isPrevious: true)
        : 0;
}
