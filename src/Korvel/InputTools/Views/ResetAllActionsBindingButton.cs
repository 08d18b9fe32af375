/*
 * Asks for confirmation in a popup marked as risky, and passes it ResetAll as the confirm action,
 * so a click alone changes no binding.
 */
using Popups;
using Tools;
using UITools;

namespace InputTools;

/// <summary>Restores the default bindings of all actions, after confirmation.</summary>
public sealed class ResetAllActionsBindingButton : BasicButton
{
    [Authored] private ControlBindingSaveDataHolder _saveData = null!;
    [Authored] private PopupBlueprint _confirmationPopup = null!;
    [Authored] private GameText _confirmationText = null!;
    [Authored] private GameText _cancel = null!;
    [Authored] private GameText _yes = null!;
    [Authored] private Sprite? _warningImage;

    public override void ClickAction() => PopupManager.Instance.Create(_confirmationPopup)
        .SetDescription(_confirmationText)
        .SetImage(_warningImage)
        .SetConfirmationButtonText(_yes)
        .SetCancelButtonText(_cancel)
        .SetConfirmAction(ResetAll)
        .SetIsRisky()
        .Show();

    /// <summary>
    /// Resets at once without asking, so code that calls it directly bypasses the popup.
    /// </summary>
    public void ResetAll() => _saveData.ResetAllToDefault();
}
