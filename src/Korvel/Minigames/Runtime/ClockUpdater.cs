namespace Minigames;

/// <summary>Runs the clock while the game is being played, except in zen mode.</summary>
public sealed class ClockUpdater : MinigameComponent
{
    [Authored] private GameClock _clock = null!;
    [Authored] private ZenModeReactiveVariable? _zenMode;

    private readonly SerialDisposable _pauseDisposable = new();
    private bool _running;

    protected override void OnCreated()
    {
        // Reset now, before any trigger starts and reads the time left from the previous round.
        _clock.Reset();
        _pauseDisposable.AddTo(this);
        _events.OnPauseClock.Subscribe(Pause).AddTo(this);
    }

    protected override void OnStateChanged(GameState state)
    {
        _pauseDisposable.Disposable = null;
        if (state == GameState.Init)
            _clock.Reset();
        _running = state == GameState.Started;
    }

    protected override void OnUpdate()
    {
        if (_running && _zenMode is not { Value: true })
            _clock.IncrementInSeconds(Time.Delta);
    }

    private void Pause(float seconds)
    {
        _running = false;
        _pauseDisposable.Disposable = After.Seconds(seconds).Subscribe(_ => _running = IsPlaying);
    }
}
