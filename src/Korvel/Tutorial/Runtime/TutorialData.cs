namespace Tutorial;

/// <summary>A short guided tour of a screen, one step after the other.</summary>
public sealed class TutorialData : DataAsset
{
    [Authored] private string _key = "";
    [Authored] private bool _screenStackShouldBeClosed;
    [Authored] private TutorialStep[] _steps = [];

    public string Key => _key;

    /// <summary>True if all screens must be closed when it starts.</summary>
    public bool ScreenStackShouldBeClosed => _screenStackShouldBeClosed;

    public TutorialStep[] Steps => _steps;

    public int NSteps => _steps.Length;

    public TutorialStep GetStep(int index) => _steps[index];
}
