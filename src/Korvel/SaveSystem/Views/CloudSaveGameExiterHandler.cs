using ErrorSystem;
using MicroMessage;
using Popups;
using Tools;

namespace SaveSystem;

/// <summary>Quits on request, after a last upload if the slot has a cloud copy. The first conflict cancels the exit.</summary>
public sealed class CloudSaveGameExiterHandler : Component
{
    [Authored] private BaseCloudSaveData _cloudSavedData = null!;
    [Authored] private MicroMessageBlueprint _microMessage = null!;
    [Authored] private GameText _uploadStartedText = new();
    [Authored] private GameSound? _uploadStartedSound;
    [Authored] private GameColor _uploadStartedColor = null!;
    [Authored] private PopupBlueprint _errorPopup = null!;
    [Authored] private Sprite? _warning;
    /// <summary>"#ERROR" is replaced by what went wrong.</summary>
    [Authored] private GameText _errorText = new();
    [Authored] private GameText _exitGameText = new();
    [Authored] private GameText _returnToGameText = new();

    private bool _isLeaving;

    /// <summary>
    /// True once an exit was cancelled by a conflict that is still unresolved. The next exit goes ahead, or the player could
    /// never quit without resolving it.
    /// </summary>
    private bool _hasMetConflict;

    protected override void OnStarted()
    {
        MainEvents.Instance.ExitGame.Subscribe(_ => UploadAndQuit()).AddTo(this);
        _cloudSavedData.OnConflictSpotted.Subscribe(_ => (_hasMetConflict, _isLeaving) = (_hasMetConflict || _isLeaving, false)).AddTo(this);
        _cloudSavedData.OnConflictResolved.Merge(SaveManager.OnSlotClosing).Subscribe(_ => _hasMetConflict = false).AddTo(this);
        App.DelaysClosing = UploadBeforeClosing;
    }

    private static void Quit() => Utils.ExitGame(onlyNotify: false);

    /// <summary>Closing the window also uploads first. Closing it a second time ends the game at once.</summary>
    private bool UploadBeforeClosing()
    {
        if (_isLeaving || _cloudSavedData.IsInConflict || SaveManager.Instance.IsWaitingForCloud || !_cloudSavedData.IsCloudSaveEnabledAndSetupByPlayer)
            return false;

        UploadAndQuit();
        return true;
    }

    private void UploadAndQuit()
    {
        if (_hasMetConflict || !_cloudSavedData.IsCloudSaveEnabledAndSetupByPlayer)
        {
            Quit();
            return;
        }

        _isLeaving = true;
        _microMessage.Show(_uploadStartedText, _uploadStartedColor.Color, 2, _uploadStartedSound);
        _cloudSavedData.UploadToTheCloud(force: false).OnOutcome(static _ => Quit(), ShowFailure).AddTo(this);
    }

    private void ShowFailure(Exception failure) => PopupManager.Instance.Create(_errorPopup)
        .SetImage(_warning)
        .SetDescription(_errorText.WithFailure(failure))
        .SetCancelButtonText(_returnToGameText)
        .SetConfirmationButtonText(_exitGameText)
        .SetConfirmAction(Quit)
        .SetCancelAction(() => _isLeaving = false)
        .Show();
}
