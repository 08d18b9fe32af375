using Tools;
using UIFlow;

// How the result of a test gets from the test's screen to the summary's.

public sealed class TestSummaryDataSetterFromVariable : Component
{
    [Authored] private LanguageTestResultVariable _resultVariable = null!;

    protected override void OnStarted() =>
        _resultVariable.Property.WhereNotNull().Subscribe(this.Get<TestSummaryDataContainer>()!.SetResult).AddTo(this);
}
