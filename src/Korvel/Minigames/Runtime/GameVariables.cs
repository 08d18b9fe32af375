using Tools;

namespace Minigames;

// The variables of one round. They outlive the minigame's scene, whose components reset them.

/// <summary>The time since the round began.</summary>
public sealed class GameClock : DataAsset
{
    private readonly ReactiveValue<double> _property = new();

    public ReadOnlyReactiveValue<double> ElapsedTimeMsProperty => _property;

    public ReadOnlyReactiveValue<long> ElapsedTimeSecondsRoundedProperty => _property.Derive(static ms => (long)(ms / 1000));

    public double ElapsedTimeMs => _property.Value;

    public long ElapsedTimeSeconds => (long)(ElapsedTimeMs / 1000);

    public void Reset() => _property.Value = 0;

    public void IncrementInMs(double elapsedTimeMs) => _property.Value += elapsedTimeMs;

    public void IncrementInSeconds(float elapsedTimeSeconds) => IncrementInMs(elapsedTimeSeconds * 1000);
}

public sealed class GameTimeLimitData : DataAsset
{
    [Authored] private long _timeLimitSec;
    /// <summary>The fraction of the time limit at which the low-time warning starts.</summary>
    [Authored] private float _warningTriggerPrc;

    public long TimeLimitSeconds => _timeLimitSec;

    public long TimeLimitMiliSeconds => _timeLimitSec * 1000;

    public long LimitRemainingTimeWarningSeconds => (long)(_warningTriggerPrc * _timeLimitSec);

    /// <summary>True while the remaining time is within the warning threshold.</summary>
    public ReadOnlyReactiveValue<bool> IsShortOn(GameClock clock) =>
        clock.ElapsedTimeSecondsRoundedProperty.Derive(elapsed => LimitRemainingTimeWarningSeconds >= _timeLimitSec - elapsed);
}

/// <summary>The lives that remain.</summary>
public sealed class GameLife : DataAsset
{
    private readonly ReactiveValue<int> _property = new();
    private readonly Subject<Unit> _onLifeLost = new();

    public ReactiveValue<int> Property => _property;

    public int Value => _property.Value;

    public Observable<Unit> OnLifeLost => _onLifeLost;

    public void Set(int life) => _property.Value = life;

    public void LooseOne()
    {
        _property.Value--;
        _onLifeLost.OnNext(Unit.Default);
    }
}

/// <summary>The number of lives at the start of a round.</summary>
public sealed class GameLifeNumberData : DataAsset
{
    [Authored] private int _maxTrial;

    public int Value => _maxTrial;
}

public sealed class GameComboVariable : DataAsset
{
    [Authored] private int _maxValue = 99;

    private readonly ReactiveValue<int> _combo = new();

    public ReadOnlyReactiveValue<int> CurrentCombo => _combo;

    public long Value => _combo.Value;

    public void Increment() => _combo.Value = Math.Min(_combo.Value + 1, _maxValue);

    public void Decrement() => _combo.Value = Math.Max(_combo.Value - 1, 0);

    public void Reset() => _combo.Value = 0;

    public bool IsMax() => _combo.Value == _maxValue;
}

public sealed class GameScoreVariable : DataAsset
{
    private readonly ReactiveValue<int> _score = new();
    private readonly Subject<int> _onScoreIncremented = new();

    public ReadOnlyReactiveValue<int> Score => _score;

    public int Value => _score.Value;

    public Observable<int> OnScoreIncremented => _onScoreIncremented;

    /// <summary>The score saturates at <see cref="int.MaxValue"/>.</summary>
    public void Increment(int increment)
    {
        Set(int.CreateSaturating((long)Value + increment));
        _onScoreIncremented.OnNext(increment);
    }

    public void Set(int score) => _score.Value = score;

    public void Reset() => Set(0);
}

/// <summary>While true, the clock stands still, lives are unlimited and no score is kept.</summary>
public sealed class ZenModeReactiveVariable : BoolReactiveVariable;
