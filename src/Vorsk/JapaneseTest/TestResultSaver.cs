/// <summary>Publishes the result of each test that finishes on its object.</summary>
public class TestResultSaver : Component
{
    private TestDataContainer _testData = null!;

    protected override void OnCreated() => _testData = this.Get<TestDataContainer>()!;

    protected override void OnStarted() => _testData.OnTestFinished.Subscribe(OnTestFinished).AddTo(this);

    protected virtual void OnTestFinished(LanguageTest? test)
    {
        if (_testData.CurrentTest.Value is { } current)
            _testData.SetTestResult(new LanguageTestResult(current));
    }
}
