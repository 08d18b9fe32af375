using FeatureUnlock;

/// <summary>Holds the current step of the introduction. Once the dictionary is unlocked it runs as a replay, which skips some steps.</summary>
public sealed class IntroductionDataContainer : Component
{
    [Authored] private IntroductionData _introductionData = null!;
    [Authored] private FeatureData _dictionaryFeature = null!;
    [Authored] private FeaturesSavedDataHolder _featureSavedData = null!;

    private readonly Subject<IntroductionData.Step> _onStepChanged = new();
    private readonly Subject<bool> _onIntroductionStarted = new();
    private readonly Subject<bool> _onIntroductionFinished = new();
    private int _totalSteps;
    private bool _isReplay;
    private bool _isFinished;

    public Observable<IntroductionData.Step> OnStepChanged => _onStepChanged;

    /// <summary>Emits true for a replay.</summary>
    public Observable<bool> OnIntroductionStarted => _onIntroductionStarted;

    /// <summary>Emits true after the first run, false after a replay.</summary>
    public Observable<bool> OnIntroductionFinished => _onIntroductionFinished;

    public int CurrentStepIndex { get; private set; }

    public bool IsReplay => _isReplay;

    public void StartIntroduction()
    {
        (_isReplay, _isFinished) = (GetIsReplay(), false);
        _totalSteps = _introductionData.TotalSteps;
        ChangeStep(_introductionData.GetFirstStepIndex(_isReplay));
        _onIntroductionStarted.OnNext(_isReplay);
    }

    /// <summary><see cref="OnStepChanged"/> also emits the steps that a replay skips.</summary>
    public void GoToNextStep()
    {
        IntroductionData.Step? step;
        do
        {
            if (_introductionData.IsLastStep(CurrentStepIndex, _isReplay))
            {
                FinishIntroduction();
                return;
            }

            step = ChangeStep(CurrentStepIndex + 1);
        }
        while (_isReplay && step is { SkipInReplay: true });
    }

    public void ReturnToPreviousStep()
    {
        IntroductionData.Step? step;
        do
        {
            if (_introductionData.IsFirstStep(CurrentStepIndex, _isReplay))
                return;

            step = ChangeStep(CurrentStepIndex - 1);
        }
        while (_isReplay && step is { SkipInReplay: true });
    }

    /// <summary>Further presses on the last step do nothing.</summary>
    public void FinishIntroduction()
    {
        if (_isFinished)
            return;

        _isFinished = true;
        _onIntroductionFinished.OnNext(!_isReplay);
    }

    public IntroductionData.Step? ChangeStep(int stepIndex)
    {
        if (GetStep(stepIndex) is not { } step)
            return null;

        CurrentStepIndex = stepIndex;
        _onStepChanged.OnNext(step);
        return step;
    }

    /// <summary>Null past the last step.</summary>
    public IntroductionData.Step? GetStep(int stepIndex) => stepIndex < _totalSteps ? _introductionData.GetStep(stepIndex) : null;

    public bool GetIsReplay() => _featureSavedData.IsFeatureUnlocked(_dictionaryFeature);
}
