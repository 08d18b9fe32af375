using UIFlow;

/// <summary>Starts the chosen test whenever its screen opens, or resumes a review that is still running. Closing the screen leaves the test.</summary>
public sealed class TestStarterOnScreenOpened : Component
{
    [Authored] private LanguageTestVariable _currentTest = null!;

    private TestDataContainer _testData = null!;

    public void StartTest()
    {
        if (_currentTest.Value is not { IsFinished: false } test)
            return;

        if (ShouldContinueCurrentSmartTest())
        {
            _testData.ResumeTest();
            return;
        }

        _testData.SetTest(test);
        _testData.StartTest();
    }

    public bool ShouldContinueCurrentSmartTest() =>
        _testData.IsTestRunning && _testData.CurrentTest.Value is SmartTest && _currentTest.Value is SmartTest;

    protected override void OnCreated()
    {
        _testData = this.Get<TestDataContainer>()!;
        var isInStack = this.Get<UIScreenDisplayer>()!.Screen.IsInStack;
        isInStack.Where(static isOpen => !isOpen).Subscribe(_ => _testData.LeaveTest()).AddTo(this);
        isInStack
            .QuietFrames(1)
            .Where(static isOpen => isOpen)
            .Subscribe(_ => StartTest())
            .AddTo(this);
    }
}
