/*
 * Ends a started or paused game when its lives reach 0.
 */
namespace Minigames;

public sealed class LifeRelatedGameOverTrigger : MinigameComponent
{
    [Authored] private GameLife _currentLife = null!;

    /// <summary>
    /// The first value is skipped because it is the one present at subscription, which may be left
    /// from an earlier round.
    /// </summary>
    protected override void OnStarted() => _currentLife.Property
        .Skip(1)
        .Where(lives => lives == 0 && _events.CurrentState is GameState.Started or GameState.Paused)
        .Subscribe(_ => _events.GameOver())
        .AddTo(this);
}
