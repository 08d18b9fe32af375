using Tools;

namespace Minigames;

// Components that reset, end and record a round.

public sealed class GameLifeInitializer : MinigameComponent
{
    [Authored] private GameLifeNumberData _maxLife = null!;
    [Authored] private GameLife _currentLife = null!;
    [Authored] private ZenModeReactiveVariable? _zenMode;

    protected override void OnCreated() => _zenMode?.Property.Subscribe(_ => Refill()).AddTo(this);

    protected override void OnStateChanged(GameState state)
    {
        if (state is GameState.NotStarted or GameState.Init)
            Refill();
    }

    private void Refill() => _currentLife.Set(_zenMode is { Value: true } ? int.MaxValue : _maxLife.Value);
}

public sealed class LifeRelatedGameOverTrigger : MinigameComponent
{
    [Authored] private GameLife _currentLife = null!;

    protected override void OnStarted() => _currentLife.Property
        .Skip(1)
        .Where(lives => lives == 0 && _events.CurrentState is GameState.Started or GameState.Paused)
        .Subscribe(_ => _events.GameOver())
        .AddTo(this);
}

public sealed class ScoreReseter : MinigameComponent
{
    [Authored] private GameScoreVariable _score = null!;

    protected override void OnStateChanged(GameState state)
    {
        if (state is GameState.NotStarted or GameState.Init or GameState.Leaving)
            _score.Reset();
    }

    protected override void OnDestroyed() => _score.Reset();
}

/// <summary>Sets the step to 1 when a round begins. Before the scene's first round it is 0.</summary>
public sealed class MinigameStepInitializer : MinigameComponent
{
    [Authored] private IntReactiveVariable _step = null!;

    protected override void OnCreated() => _step.Reset();

    protected override void OnStateChanged(GameState state)
    {
        if (state == GameState.Init)
            _step.SetValue(1, forceNotify: true);
    }
}

/// <summary>Copies the zen option of one minigame into the shared flag.</summary>
public abstract class ZenModeSetter : Component
{
    [Authored] private ZenModeReactiveVariable _zenModeVariable = null!;

    protected abstract ReadOnlyReactiveValue<bool> IsEnabledProperty { get; }

    protected override void OnStarted() => IsEnabledProperty.Subscribe(isZen => _zenModeVariable.SetValue(isZen)).AddTo(this);
}

/// <summary>Saves the best score at game over. A round in zen mode only marks the game as played.</summary>
public sealed class ScoreSaver : MinigameComponent
{
    [Authored] private MinigameData _minigame = null!;
    [Authored] private GameScoreVariable _score = null!;
    [Authored] private MinigameSavedDataHolder _minigameSavedData = null!;
    [Authored] private ZenModeReactiveVariable? _zenMode;

    protected override void OnStarted() => _events.OnEntered(GameState.GameOver)
        .Subscribe(_ => _minigameSavedData.SaveScoreIfBest(_minigame.Key, _zenMode is { Value: true } ? 0 : _score.Value))
        .AddTo(this);
}

/// <summary>Raises the combo after every few successes, and resets it after a failure.</summary>
public abstract class ComboHandler : MinigameComponent
{
    [Authored] protected GameComboVariable _combo = null!;

    private int _currentComboCountBeforeIncrease;

    protected override void OnStateChanged(GameState state)
    {
        if (state != GameState.Init)
            return;

        _combo.Reset();
        _currentComboCountBeforeIncrease = 0;
    }

    protected void CountSuccess(int successesForIncrease)
    {
        if (++_currentComboCountBeforeIncrease < successesForIncrease)
            return;

        _currentComboCountBeforeIncrease = 0;
        _combo.Increment();
    }
}

/// <summary>Fires after each right answer, or after each wrong one.</summary>
public sealed class TriggerAfterMinigameAnswer : BaseTrigger
{
    [Authored] private MinigameEvents _events = null!;
    [Authored] private bool _isRight = true;

    protected override void OnEnabled() => (_isRight ? _events.OnSuccess : _events.OnFail).Subscribe(_ => Trigger()).AddToEnabled(this);
}
