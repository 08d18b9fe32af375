namespace Minigames;

/// <summary>Base of minigame components that observe the game state, starting with the current one.</summary>
public abstract class MinigameComponent : Component
{
    [Authored] protected MinigameEvents _events = null!;

    protected bool IsPlaying => _events.CurrentState == GameState.Started;

    protected override void OnStarted() => _events.GameStateProperty.Subscribe(OnStateChanged).AddTo(this);

    protected virtual void OnStateChanged(GameState state) { }
}
