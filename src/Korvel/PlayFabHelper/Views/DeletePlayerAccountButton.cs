/*
 * A click only opens a risky-styled confirmation popup, and Delete runs as its confirm action.
 * Delete asks PlayFabManager to remove the master account. Success resets the slot's e-mail and
 * password and shows a message, while failure shows the error and leaves both as they are.
 */
using Analytics;
using MicroMessage;
using Popups;
using Tools;
using UITools;

namespace PlayFabHelper;

/// <summary>Deletes the slot's backend account with its cloud copy and scores, once the player has confirmed it. The slot stays.</summary>
public sealed class DeletePlayerAccountButton : BasicButton
{
    private const float ToastSec = 1.5f;

    [Authored] private GameText _confirmationText = new();
    [Authored] private PopupBlueprint _confirmationPopup = null!;
    [Authored] private Sprite? _warningImage;
    [Authored] private GameSound? _deleteSound;
    [Authored] private PlayFabCredentialSaveDataHolder _playerCredentialData = null!;
    [Authored] private MicroMessageBlueprint _microMessage = null!;
    [Authored] private GameText _successText = new();
    [Authored] private GameText _errorText = new();
    [Authored] private Color _successColor = Color.Lime;
    [Authored] private Color _errorColor = Color.Red;

    public override void ClickAction() => PopupManager.Instance.Create(_confirmationPopup)
        .SetImage(_warningImage)
        .SetDescription(_confirmationText)
        .SetConfirmationButtonText(GameText.Parse("Basic/Yes"))
        .SetCancelButtonText(GameText.Parse("Basic/Cancel"))
        .SetConfirmAction(Delete)
        .SetIsRisky()
        .Show();

    private void Delete()
    {
        // Logged before the request, because a successful deletion logs out and PlayerId is then
        // empty.
        AnalyticsManager.CurrentPlatform.LogEvent("AskAccountDeletion", PlayFabManager.Instance.PlayerId);
        // While online features are off the manager emits null. WhereNotNull drops it, so the
        // success branch does not reset credentials for a deletion that was not sent.
        PlayFabManager.Instance.DeleteMasterPlayerObservable().WhereNotNull().OnOutcome(
            _ =>
            {
                _playerCredentialData.ResetEmailAndPassword();
                _microMessage.Show(_successText, _successColor, ToastSec, _deleteSound);
            },
            _ => _microMessage.Show(_errorText, _errorColor, ToastSec)).AddTo(this);
    }
}
