/*
 * Waits for the state to enter GameOver, then sends the clock's elapsed seconds with an event
 * named "game_" plus the minigame's key.
 */
using Analytics;

namespace Minigames;

/// <summary>Reports the duration of each round to analytics.</summary>
public sealed class MinigameDurationLogger : MinigameComponent
{
    [Authored] private MinigameData _minigame = null!;
    [Authored] private GameClock _clock = null!;

    protected override void OnStarted() => _events.OnEntered(GameState.GameOver)
        .Subscribe(_ => AnalyticsManager.CurrentPlatform.LogEvent("game_" + _minigame.Key, _clock.ElapsedTimeSeconds))
        .AddTo(this);
}
