using Minigames;
using Tools;

namespace VelmiraKanji;

// A success reaches these in the order in which they stand here and in the scene: score, combo, step.

public sealed class VelmiraKanjiScoreComputer : MinigameComponent
{
    [Authored] private GameConfig _gameConfig = null!;
    [Authored] private GameScoreVariable _score = null!;
    [Authored] private GameComboVariable _combo = null!;
    [Authored] private WordPool _wordPool = null!;
    [Authored] private IntReactiveVariable _currentStep = null!;

    /// <summary>The last step of this play in which cards were stacked.</summary>
    private int _maxStepNonIntruderSuccess;

    /// <param name="isFirstIntruder">An intruder was discarded before anything was stacked in the step.</param>
    public int GetScoreOnSuccess(bool isFirstIntruder, int step)
    {
        var points = _gameConfig.BaseSuccessScore + _gameConfig.BaseSuccessStepBonus * step + (isFirstIntruder ? _gameConfig.IntruderFirstBonusScore : 0);
        return (int)(points * Math.Max(_combo.Value, 1) * _wordPool.Value.SafeCount());
    }

    protected override void OnStarted()
    {
        _events.OnEntered(GameState.Init).Subscribe(_ => _maxStepNonIntruderSuccess = 0).AddTo(this);
        VelmiraKanjiEvents.Instance.OnSuccess.Subscribe(success => Score(success.Note, _currentStep.Value)).AddTo(this);
    }

    private void Score(IKanjiNote note, int step)
    {
        if (!note.IsIntruder())
            _maxStepNonIntruderSuccess = step;
        _score.Increment(GetScoreOnSuccess(_maxStepNonIntruderSuccess < step, step));
    }
}

/// <summary>The combo of the cards also drops while nothing is stacked.</summary>
public sealed class VelmiraKanjiComboHandler : ComboHandler
{
    [Authored] private GameClock _clock = null!;
    [Authored] private GameConfig _config = null!;

    private double _lastComboUpdateTime;

    protected override void OnStarted()
    {
        base.OnStarted();
        _events.OnEntered(GameState.Init).Subscribe(_ => _lastComboUpdateTime = 0).AddTo(this);
        VelmiraKanjiEvents.Instance.OnFail.Subscribe(_ => _combo.Reset()).AddTo(this);
        VelmiraKanjiEvents.Instance.OnSuccess.Subscribe(_ =>
        {
            CountSuccess(_config.ConsecutiveAnswersForComboIncrease);
            _lastComboUpdateTime = _clock.ElapsedTimeMs;
        }).AddTo(this);
        _clock.ElapsedTimeMsProperty.Where(ms => ms - _lastComboUpdateTime > _config.SecondsForComboDecrement * 1000).Subscribe(ms =>
        {
            _combo.Decrement();
            _lastComboUpdateTime = ms;
        }).AddTo(this);
    }
}

/// <summary>Goes to the next step when every word is one stack and every intruder is in the bin.</summary>
public sealed class NextStepValidator : Component
{
    [Authored] private IntReactiveVariable _stepVariable = null!;

    public int SuccessNeeded { get; private set; }

    public int CurrentSuccess { get; private set; }

    public void GoToNextStep() => _stepVariable.SetValue(_stepVariable.Value + 1);

    protected override void OnStarted()
    {
        this.GetAbove<KanjiNotesDataContainer>()!.Property.WhereNotNull().Subscribe(Begin).AddTo(this);
        VelmiraKanjiEvents.Instance.OnSuccess.Where(_ => ++CurrentSuccess == SuccessNeeded).Subscribe(_ => GoToNextStep()).AddTo(this);
    }

    private void Begin(IKanjiNote[] notes)
    {
        CurrentSuccess = 0;
        SuccessNeeded = notes.GroupBy(static note => note.Key).Sum(static same => same.First().IsIntruder() ? same.Count() : Math.Max(same.Count() - 1, 1));
    }
}
