using UIFlow;

/// <summary>Opens the summary in place of the test when the test on its object has a result.</summary>
public sealed class TestSummaryPanelOpener : Component
{
    [Authored] private UIScreen _testSummaryScreen = null!;
    [Authored] private LanguageTestResultVariable _resultVariable = null!;

    public void OpenTestSummary(LanguageTestResult result)
    {
        _resultVariable.SetValue(result);
        _testSummaryScreen.OpenWithReplace();
    }

    protected override void OnStarted() => this.Get<TestDataContainer>()!.TestResult.Skip(1).WhereNotNull().Subscribe(OpenTestSummary).AddTo(this);
}
