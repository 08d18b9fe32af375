/*
 * Starts or resumes a test when the screen enters the stack, and leaves it when the activity ends.
 * OnCreated finds the TestDataContainer that the other methods rely on.
 */
using SaveSystem;
using UIFlow;

/// <summary>Starts the chosen test whenever its screen opens, or resumes a review that is still running.</summary>
public sealed class TestStarterOnScreenOpened : Component, IActivity
{
    [Authored] private LanguageTestVariable _currentTest = null!;

    private TestDataContainer _testData = null!;

    public void StartTest()
    {
        // No chosen test, or a finished one, means nothing to start.
        if (_currentTest.Value is not { IsFinished: false } test)
            return;

        if (ShouldContinueCurrentSmartTest())
        {
            _testData.ResumeTest();
            return;
        }

        // The container needs the test before it can start it.
        _testData.SetTest(test);
        _testData.StartTest();
    }

    /// <summary>
    /// Any two reviews match, so the running one continues even if a different review was chosen.
    /// </summary>
    public bool ShouldContinueCurrentSmartTest() =>
        _testData.IsTestRunning && _testData.CurrentTest.Value is SmartTest && _currentTest.Value is SmartTest;

    void IActivity.End() => _testData.LeaveTest();

    protected override void OnCreated()
    {
        _testData = this.Get<TestDataContainer>()!;
        this.Get<UIScreenDisplayer>()!.Screen.IsInStack
            .QuietFrames(1)
            .Where(static isOpen => isOpen)
            .Subscribe(_ => StartTest())
            .AddTo(this);
    }
}
