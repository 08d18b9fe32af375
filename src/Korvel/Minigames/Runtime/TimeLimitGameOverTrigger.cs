/*
 * Ends the game when the clock's elapsed milliseconds exceed the limit; a time exactly equal to it
 * doesn't count.
 */
namespace Minigames;

public sealed class TimeLimitGameOverTrigger : MinigameComponent
{
    [Authored] private GameTimeLimitData _timeLimit = null!;
    [Authored] private GameClock _clock = null!;

    protected override void OnStarted() =>
        _clock.ElapsedTimeMsProperty.Where(ms => ms > _timeLimit.TimeLimitMiliSeconds).Subscribe(_ => _events.GameOver()).AddTo(this);
}
