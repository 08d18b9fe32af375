using Tools;

namespace Tutorial;

/// <summary>Plays one tutorial at a time; what shows it follows the current step.</summary>
[AssetPath("Singletons/TutorialManager")]
public sealed class TutorialManager : SingletonFromAsset<TutorialManager>
{
    [Authored] private TutorialsSavedDataHolder _tutorialSavedData = null!;

    private readonly ReactiveValue<TutorialData?> _currentTutorial = new();
    private readonly ReactiveValue<TutorialStep?> _currentTutorialStep = new();
    private readonly Subject<TutorialData> _onTutorialFinished = new();
    private readonly SerialDisposable _stepDelay = new();
    private int _stepIndex;

    public ReadOnlyReactiveValue<TutorialData?> CurrentTutorial => _currentTutorial;

    /// <summary>None between tutorials, and while the next step still waits.</summary>
    public ReadOnlyReactiveValue<TutorialStep?> CurrentTutorialStep => _currentTutorialStep;

    public Observable<TutorialData> OnTutorialFinished => _onTutorialFinished;

    public bool IsTutorialRunning => _currentTutorialStep.Value != null;

    /// <summary>Begins at once, in place of a tutorial that runs.</summary>
    public void StartTutorial(TutorialData tutorial)
    {
        _stepDelay.Disposable = null;
        _stepIndex = 0;
        _currentTutorial.Value = tutorial;
        if (tutorial.NSteps > 0)
            _currentTutorialStep.Value = tutorial.GetStep(0);
        else
            FinishTutorial(tutorial);
    }

    public void GoToNextStep()
    {
        if (_currentTutorial.Value is not { } tutorial)
            return;

        if (++_stepIndex >= tutorial.NSteps)
        {
            FinishTutorial(tutorial);
            return;
        }

        var delay = tutorial.GetStep(_stepIndex).StartDelaySec;
        if (delay > 0)
        {
            _currentTutorialStep.Value = null;
            _stepDelay.Disposable = After.Seconds(delay).Subscribe(_ => ShowStepOf(tutorial));
        }
        else
            ShowStepOf(tutorial);
    }

    /// <summary>Also ends a tutorial early, and counts as completed one that never ran.</summary>
    public void FinishTutorial(TutorialData tutorial)
    {
        _onTutorialFinished.OnNext(tutorial);
        _tutorialSavedData.FinishTutorial(tutorial);
        BreakOff();
    }

    protected override void OnCreated()
    {
        _stepDelay.AddTo(this);
        _tutorialSavedData.OnDataUnload.Subscribe(_ => BreakOff()).AddTo(this);
    }

    /// <summary>What is explained in one slot is neither explained nor learnt in the next.</summary>
    private void BreakOff()
    {
        _stepDelay.Disposable = null;
        _currentTutorial.Value = null;
        _currentTutorialStep.Value = null;
    }

    private void ShowStepOf(TutorialData tutorial) => _currentTutorialStep.Value = tutorial.GetStep(_stepIndex);
}
