/*
 * Spreads the questions of the current test over the rows found below this object. A new test
 * sizes and empties the rows, and each answer then refills them from the test's count of finished
 * questions.
 */
using UITools;

/// <summary>Shows one step for each question, filled when it is done, in as many rows as needed.</summary>
public sealed class BattleProgressView : Component
{
    private ProgressStepFiniteView[] _steps = [];
    private TestDataContainer _testData = null!;

    public void InitMaxValues(LanguageTest test)
    {
        // The first row's capacity is taken for every row. With 10 steps a row, 25 questions give
        // rows of 10, 10 and 5, and any further row is hidden.
        var (remaining, most) = (test.TotalQuestions, _steps[0].MaxValueAllowed);
        foreach (var steps in _steps)
        {
            steps.Object.SetActive(remaining > 0);
            if (remaining > 0)
            {
                steps.SetMax(Math.Min(most, remaining));
                steps.SetValue(0);
            }

            remaining -= most;
        }
    }

    public void SetValue(int value)
    {
        var most = _steps[0].MaxValueAllowed;
        foreach (var steps in _steps)
        {
            // Only the lower bound is limited here: for a value of 12 and rows of 10, the first
            // row receives 12, the second 2 and the third 0.
            steps.SetValue(Math.Max(value, 0));
            value -= most;
        }
    }

    protected override void OnCreated()
    {
        // Inactive rows are included because a longer test may need them.
        _steps = [.. this.GetAllBelow<ProgressStepFiniteView>(includeInactive: true)];
        _testData = this.GetAbove<TestDataContainer>()!;
    }

    protected override void OnStarted()
    {
        _testData.CurrentTest.WhereNotNull().Subscribe(InitMaxValues).AddTo(this);
        _testData.LastAnswer
            .WhereNotNull()
            .Subscribe(_ => SetValue(_testData.CurrentTest.Value?.GetUniqueQuestionFinishedCount() ?? 0))
            .AddTo(this);
    }
}
