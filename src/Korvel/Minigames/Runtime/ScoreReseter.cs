/*
 * Resets the score on NotStarted, Init and Leaving and on destruction, but not on GameOver, where
 * the final score is still read.
 */
namespace Minigames;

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
