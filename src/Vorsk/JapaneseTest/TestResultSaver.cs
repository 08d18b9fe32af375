/// <summary>After each test on its object, records the words' reviews and publishes the result.</summary>
public class TestResultSaver : Component
{
    private TestDataContainer _testData = null!;
    private TestElementsDueDateUpdater _dueDateUpdater = null!;

    protected override void OnCreated()
    {
        _testData = this.Get<TestDataContainer>()!;
        _dueDateUpdater = this.Get<TestElementsDueDateUpdater>()!;
    }

    protected override void OnStarted() => _testData.OnTestFinished.Subscribe(OnTestFinished).AddTo(this);

    protected virtual void OnTestFinished(LanguageTest? test)
    {
        if (_testData.CurrentTest.Value is not { } current)
            return;

        _dueDateUpdater.UpdateDueDateOfTestedElements();
        _testData.SetTestResult(new LanguageTestResult(current));
    }
}
