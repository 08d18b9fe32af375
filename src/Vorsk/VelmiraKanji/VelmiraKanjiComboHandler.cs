/*
 * A success counts towards the combo and restarts the decay interval, while a fail resets the
 * combo. The game clock drives the decay.
 */
using Minigames;

namespace VelmiraKanji;

/// <summary>The card game's combo, which also decays while nothing is stacked.</summary>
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
        // Compares milliseconds: at the default of 2 seconds, the combo drops once more than 2000
        // have passed, and storing ms starts the next interval.
        _clock.ElapsedTimeMsProperty.Where(ms => ms - _lastComboUpdateTime > _config.SecondsForComboDecrement * 1000).Subscribe(ms =>
        {
            _combo.Decrement();
            _lastComboUpdateTime = ms;
        }).AddTo(this);
    }
}
