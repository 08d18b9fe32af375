/*
 * Freezes game time and audio together, and publishes the state both as a value and as events. A
 * Time.Scale set by other code during a pause is lost, because resuming restores the scale saved
 * beforehand.
 */
namespace Tools;

/// <summary>Stops and resumes the whole game. Pauses do not nest: one resume ends any number of them.</summary>
public sealed class GamePauseManager : LazySingleton<GamePauseManager>
{
    private readonly ReactiveValue<bool> _isPaused = new();
    private readonly Subject<Unit> _onGamePaused = new(), _onGameResumed = new();
    private float _lastTimeScale = 1;

    public ReadOnlyReactiveValue<bool> IsPaused => _isPaused;

    public Observable<Unit> OnGamePaused => _onGamePaused;

    public Observable<Unit> OnGameResumed => _onGameResumed;

    public void PauseGame()
    {
        // A second pause would save the scale 0, and resuming would then leave time stopped.
        if (_isPaused.Value)
            return;

        _lastTimeScale = Time.Scale;
        Time.Scale = 0;
        AudioMixer.IsPaused = true;
        _isPaused.Value = true;
        _onGamePaused.OnNext(default);
    }

    public void ResumeGame()
    {
        if (!_isPaused.Value)
            return;

        Time.Scale = _lastTimeScale;
        AudioMixer.IsPaused = false;
        _isPaused.Value = false;
        _onGameResumed.OnNext(default);
    }
}
