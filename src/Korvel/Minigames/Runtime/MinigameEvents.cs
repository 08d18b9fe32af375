namespace Minigames;

public enum GameState
{
    NotStarted,
    Paused,
    Started,
    GameOver,
    /// <summary>Entered just before <see cref="Started"/>, so that components can reset.</summary>
    Init,
    Leaving,
}

/// <summary>The state of the open minigame, and its right and wrong answers.</summary>
public sealed class MinigameEvents : DataAsset
{
    private readonly ReactiveValue<GameState> _gameStateProperty = new();
    private readonly Subject<Unit> _onSuccess = new();
    private readonly Subject<Unit> _onFail = new();
    private readonly Subject<float> _onPauseClock = new();
    private readonly Subject<Unit> _onRoundEnded = new();

    public ReadOnlyReactiveValue<GameState> GameStateProperty => _gameStateProperty;

    public GameState CurrentState => _gameStateProperty.Value;

    public Observable<Unit> OnSuccess => _onSuccess;

    public Observable<Unit> OnFail => _onFail;

    /// <summary>Emits the number of seconds for which the clock should pause.</summary>
    public Observable<float> OnPauseClock => _onPauseClock;

    /// <summary>Emits when a round ends: at game over, or because the player leaves it or starts another. The score is reset only afterwards.</summary>
    public Observable<Unit> OnRoundEnded => _onRoundEnded;

    /// <summary>Fires each time the state becomes this one; the current state doesn't count.</summary>
    public Observable<GameState> OnEntered(GameState state) => _gameStateProperty.Skip(1).Where(state, static (current, wanted) => current == wanted);

    public void NotifySuccess() => _onSuccess.OnNext(Unit.Default);

    public void NotifyFail() => _onFail.OnNext(Unit.Default);

    public void PauseClock(float duration) => _onPauseClock.OnNext(duration);

    public void ArriveOnGame() => SetState(GameState.NotStarted);

    /// <summary>Starts a new round from any state.</summary>
    public void StartGame()
    {
        SetState(GameState.Init);
        SetState(GameState.Started);
    }

    public void PauseGame()
    {
        if (CurrentState == GameState.Started)
            SetState(GameState.Paused);
    }

    public void ResumeGame()
    {
        if (CurrentState == GameState.Paused)
            SetState(GameState.Started);
    }

    public void GameOver() => SetState(GameState.GameOver);

    public void StopGame() => SetState(GameState.NotStarted);

    public void LeaveGame() => SetState(GameState.Leaving);

    public void SetState(GameState state)
    {
        if (IsInRound(CurrentState) && !IsInRound(state))
            _onRoundEnded.OnNext(Unit.Default);
        _gameStateProperty.Value = state;
    }

    private static bool IsInRound(GameState state) => state is GameState.Started or GameState.Paused;
}
