/*
 * Fills the bar with the test's unique finished questions divided by its total, and recalculates
 * after each answer and when the test changes.
 */
using UITools;

/// <summary>Shows the share of finished questions.</summary>
public sealed class TestProgressBarView : ProgressBarView
{
    private TestDataContainer _testData = null!;

    public void RefreshView()
    {
        var test = _testData.CurrentTest.Value;
        RefreshView(test?.GetUniqueQuestionFinishedCount() ?? 0, test?.TotalQuestions ?? 0);
    }

    /// <summary>
    /// A total of 0, as when there is no test, gives an empty bar instead of a division by zero.
    /// The cast keeps the fraction: 3 of 4 gives 0.75.
    /// </summary>
    public void RefreshView(int finishedQuestionCount, int total) =>
        SetValue(total == 0 ? 0 : (float)finishedQuestionCount / total);

    protected override void OnCreated()
    {
        _testData = this.GetAbove<TestDataContainer>()!;
        // Needed for the first drawing, since both subscriptions below skip their first value.
        RefreshView();
        _testData.LastAnswer.Skip(1).Subscribe(_ => RefreshView()).AddTo(this);
        _testData.CurrentTest.Skip(1).Subscribe(_ => RefreshView()).AddTo(this);
    }
}
