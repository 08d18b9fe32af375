using Tools;
using UITools;

namespace Popups.Views;

/// <summary>Leaves the game once the player has confirmed it.</summary>
public sealed class ExitGameWithConfirmationButton : BasicButton
{
    /// <summary>True to only announce the exit request, so that subscribers can save before quitting.</summary>
    [Authored] private bool _onlyNotify;

    [Authored] private PopupBlueprint _exitGamePopup = null!;
    [Authored] private GameText _description = new();
    [Authored] private GameText _yes = new();
    [Authored] private GameText _no = new();

    public override void ClickAction() => PopupManager.Instance.Create(_exitGamePopup)
        .SetDescription(_description)
        .SetCancelButtonText(_no)
        .SetConfirmationButtonText(_yes)
        .SetConfirmAction(() => Utils.ExitGame(_onlyNotify))
        .SetIsRisky()
        .Show();
}
