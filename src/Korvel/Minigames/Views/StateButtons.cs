/*
 * Buttons that drive a running minigame. Each state button passes its one action to the base
 * class, which runs it on the authored events object when clicked, unless the player is leaving.
 */
using UITools;

namespace Minigames;

/// <summary>A button that changes the state of the minigame. It does nothing once the player is leaving.</summary>
public abstract class GameStateButton(Action<MinigameEvents> change) : BasicButton
{
    [Authored] private MinigameEvents _events = null!;

    public override void ClickAction()
    {
        if (_events.CurrentState != GameState.Leaving)
            change(_events);
    }
}

/// <summary>
/// The action receives the events object at click time, since a constructor argument cannot read
/// the instance's authored field.
/// </summary>
public sealed class StartGameButton() : GameStateButton(static events => events.StartGame());

public sealed class PauseButton() : GameStateButton(static events => events.PauseGame());

public sealed class ResumeButton() : GameStateButton(static events => events.ResumeGame());

public sealed class StopGameButton() : GameStateButton(static events => events.StopGame());

public sealed class GameOverTriggerButton() : GameStateButton(static events => events.GameOver());

public sealed class ExitGameButton() : GameStateButton(static events => events.LeaveGame());

/// <summary>
/// Acts on the player's life rather than on the game state, so it derives from BasicButton
/// directly.
/// </summary>
public sealed class LooseLifeButton : BasicButton
{
    [Authored] private GameLife _life = null!;

    public override void ClickAction() => _life.LooseOne();
}
