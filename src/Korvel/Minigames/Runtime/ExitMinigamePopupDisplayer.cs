using Popups;
using Tools;

namespace Minigames;

/// <summary>Asks whether to leave the minigame, and pauses it meanwhile.</summary>
public sealed class ExitMinigamePopupDisplayer : MinigameComponent
{
    [Authored] private PopupBlueprint _exitGamePopup = null!;
    [Authored] private GameText _description = new();
    [Authored] private GameText _yes = new();
    [Authored] private GameText _no = new();

    public void Show()
    {
        if (_events.CurrentState == GameState.Leaving)
            return;

        _events.PauseGame();
        PopupManager.Instance.Create(_exitGamePopup)
            .SetDescription(_description)
            .SetConfirmationButtonText(_yes)
            .SetCancelButtonText(_no)
            .SetConfirmAction(_events.LeaveGame)
            .Show();
    }
}
