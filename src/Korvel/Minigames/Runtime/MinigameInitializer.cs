using SaveSystem;

namespace Minigames;

/// <summary>Shows the start menu when the minigame opens, and again when a round ends because the player leaves the slot.</summary>
public sealed class MinigameInitializer : MinigameComponent, IActivity
{
    void IActivity.End()
    {
        if (_events.CurrentState != GameState.Leaving)
            _events.StopGame();
    }

    protected override void OnCreated() => _events.ArriveOnGame();
}
