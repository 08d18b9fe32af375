using Minigames;
using Tools;

namespace VelmiraKanji;

// In the scene this must precede the combo handler, so that a success scores with the previous combo.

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
