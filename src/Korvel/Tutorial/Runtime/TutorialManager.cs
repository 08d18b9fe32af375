using Tools;

namespace Tutorial;

/// <summary>Plays one tutorial at a time. Views subscribe to the current step.</summary>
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

    /// <summary>Null between tutorials, and during the delay before the next step.</summary>
    public ReadOnlyReactiveValue<TutorialStep?> CurrentTutorialStep => _currentTutorialStep;

    public Observable<TutorialData> OnTutorialFinished => _onTutorialFinished;

    public bool IsTutorialRunning => _currentTutorialStep.Value != null;

    /// <summary>Starts immediately, replacing any running tutorial.</summary>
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

    /// <summary>Marks the tutorial as completed, even if it is unfinished or never ran, and stops the running one.</summary>
    public void FinishTutorial(TutorialData tutorial)
    {
        _onTutorialFinished.OnNext(tutorial);
        _tutorialSavedData.FinishTutorial(tutorial);
        BreakOff();
    }

    /// <summary>Stops the running tutorial without completing it, so that it can begin again.</summary>
    public void StopTutorial()
    {
        if (_currentTutorial.Value is { } tutorial)
            _onTutorialFinished.OnNext(tutorial);
        BreakOff();
    }

    protected override void OnCreated()
    {
        _stepDelay.AddTo(this);
        _tutorialSavedData.OnDataUnload.Subscribe(_ => BreakOff()).AddTo(this);
    }

    /// <summary>Stops the tutorial without completing it, so that it doesn't carry over into another slot.</summary>
    private void BreakOff()
    {
        _stepDelay.Disposable = null;
        _currentTutorial.Value = null;
        _currentTutorialStep.Value = null;
    }

    private void ShowStepOf(TutorialData tutorial) => _currentTutorialStep.Value = tutorial.GetStep(_stepIndex);
}
