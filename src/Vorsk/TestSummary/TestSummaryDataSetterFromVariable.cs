/// <summary>
/// Copies each non-null result from the shared variable into the summary container on the same
/// object.
/// </summary>
public sealed class TestSummaryDataSetterFromVariable : Component
{
    [Authored] private LanguageTestResultVariable _resultVariable = null!;

    protected override void OnStarted() =>
        _resultVariable.Property.WhereNotNull().Subscribe(this.Get<TestSummaryDataContainer>()!.SetResult).AddTo(this);
}
