/*
 * Puts the game into the authored state once, when the component starts.
 */
namespace Minigames;

public sealed class GameStateAutoSetter : MinigameComponent
{
    [Authored] private GameState _state;

    protected override void OnStarted() => _events.SetState(_state);
}
