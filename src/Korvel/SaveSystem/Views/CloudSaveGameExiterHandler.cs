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

    private readonly SerialDisposable _localSlotKept = new();
    private bool _isLeaving;

    /// <summary>
    /// The slot whose last upload met a conflict that is still unresolved. The next exit goes ahead, or the player could never quit
    /// without resolving it.
    /// </summary>
    private string? _undecidedSlot;

    protected override void OnCreated() => _localSlotKept.AddTo(this);

    protected override void OnStarted()
    {
        MainEvents.Instance.ExitGame.Subscribe(_ => UploadAndQuit()).AddTo(this);
        _cloudSavedData.OnConflictSpotted
            .Where(_ => _isLeaving)
            .Subscribe(conflict => (_undecidedSlot, _isLeaving) = (conflict.LocalFile.SaveFolder, false))
            .AddTo(this);
        _cloudSavedData.OnConflictResolved.Subscribe(_ => _undecidedSlot = null).AddTo(this);
        App.DelaysClosing = UploadBeforeClosing;
    }

    private static void Quit() => Utils.ExitGame(onlyNotify: false);

    /// <summary>Closing the window also uploads first. Closing it a second time ends the game at once.</summary>
    private bool UploadBeforeClosing()
    {
        if (_isLeaving || _cloudSavedData.IsInConflict || SaveManager.Instance.IsWaitingForCloud)
            return false;

        UploadAndQuit();
        return true;
    }

    /// <summary>The game ends first, so that the upload holds all of it and nothing changes afterwards.</summary>
    private void UploadAndQuit()
    {
        var slot = _cloudSavedData.GetCurrentSaveDirectory();
        if (_undecidedSlot != null && _undecidedSlot == slot)
        {
            Quit();
            return;
        }

        _isLeaving = true;
        SaveManager.Instance.LeaveSlot();
        if (_cloudSavedData.IsCloudSaveEnabledAndSetupByPlayer)
        {
            Scenes.OpenEmpty();
            _microMessage.Show(_uploadStartedText, _uploadStartedColor.Color, 2, _uploadStartedSound);
        }

        _localSlotKept.Disposable = _cloudSavedData.OnLocalSlotKept.DelayFrames(1).Subscribe(_ => GoOnPlaying());
        _cloudSavedData.UploadToTheCloud(force: false).OnOutcome(static _ => Quit(), ShowFailure).AddTo(this);
    }

    /// <summary>What ran has ended, so the slot is loaded again.</summary>
    private void GoOnPlaying()
    {
        _isLeaving = false;
        _localSlotKept.Disposable = null;
        SaveManager.Instance.LoadFromFullDirectory(_cloudSavedData.GetCurrentSaveDirectory(), createIfNotExisting: false, skipCloudSaveCheck: true);
    }

    private void ShowFailure(Exception failure) => PopupManager.Instance.Create(_errorPopup)
        .SetImage(_warning)
        .SetDescription(_errorText.WithFailure(failure))
        .SetCancelButtonText(_returnToGameText)
        .SetConfirmationButtonText(_exitGameText)
        .SetConfirmAction(Quit)
        .SetIsRisky()
        .SetCancelAction(GoOnPlaying)
        // Without a choice, the player would be left with neither a game nor a question.
        .SetClosePopupOnBackground(false)
        .Show();
}
