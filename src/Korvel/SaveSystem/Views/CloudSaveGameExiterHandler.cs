using ErrorSystem;
using Popups;
using Tools;
using UIFlow;

namespace SaveSystem;

/// <summary>Ends the game on request, after saving and uploading the slot. The player is asked when a part of that fails.</summary>
public sealed class CloudSaveGameExiterHandler : Component
{
    /// <summary>How long an upload runs before the player is offered to leave without it.</summary>
    private const double PatienceSec = 2;

    /// <summary>How long it may run when the system ends the session.</summary>
    private const double SessionEndSec = 4;

    [Authored] private BaseCloudSaveData _cloudSavedData = null!;
    [Authored] private PopupBlueprint _popup = null!;
    /// <summary>Shown while the slot is uploaded.</summary>
    [Authored] private GameText _uploadStartedText = new();
    [Authored] private Sprite? _warning;
    /// <summary>Shown when only the upload has failed. "#ERROR" is replaced by what went wrong.</summary>
    [Authored] private GameText _errorText = new();
    /// <summary>Shown when the device is full and took not even the slot.</summary>
    [Authored] private GameText _diskFullText = new();
    /// <summary>Shown when it refuses to write the slot for another reason.</summary>
    [Authored] private GameText _cannotWriteText = new();
    [Authored] private GameText _exitGameText = new();
    [Authored] private GameText _returnToGameText = new();

    private readonly SerialDisposable _patience = new();
    private SceneObject? _shownPopup;
    private bool _isLeaving;

    protected override void OnCreated() => _patience.AddTo(this);

    protected override void OnStarted()
    {
        MainEvents.Instance.ExitGame.Subscribe(_ => Leave()).AddTo(this);
        _cloudSavedData.OnConflictSpotted.Where(_ => _isLeaving).Subscribe(_ => QuitAfterChoice()).AddTo(this);
        App.DelaysClosing = LeaveBeforeClosing;
    }

    private static void Quit() => Utils.ExitGame(onlyNotify: false);

    /// <summary>
    /// Closing the window also saves and uploads first. Closing it a second time ends the game at once, but the system may well ask more
    /// than once.
    /// </summary>
    private bool LeaveBeforeClosing()
    {
        if (App.IsSessionEnding)
            After.Seconds(SessionEndSec, Time.UnscaledClock).Subscribe(static _ => Quit()).AddTo(this);
        if (_isLeaving || _cloudSavedData.IsInConflict || SaveManager.Instance.IsWaitingForCloud)
            return App.IsSessionEnding && _isLeaving && _cloudSavedData.IsUploading.Value;

        Leave();
        return true;
    }

    /// <summary>What runs ends first, so that the upload holds all of it and nothing changes afterwards.</summary>
    private void Leave()
    {
        // The slot is just being replaced by its cloud copy.
        if (_cloudSavedData.IsDownloading.Value)
        {
            Quit();
            return;
        }

        _isLeaving = true;
        if (!SaveManager.Instance.LeaveSlot())
        {
            Ask(BasicSaveData.IsWaitingForSpace ? _diskFullText : _cannotWriteText);
            return;
        }

        _cloudSavedData.UploadNews(_cloudSavedData.GetCurrentSaveDirectory())
            .OnOutcome(static _ => Quit(), failure => Ask(_errorText.WithFailure(failure)))
            .AddTo(this);
        if (_cloudSavedData.IsTransferring.Value)
            ShowUpload();
    }

    private void ShowUpload()
    {
        Scenes.OpenEmpty();
        var popup = CreatePopup(_uploadStartedText).SetHasCancelButton(false);
        _shownPopup = popup.SetHasConfirmButton(false).Show();
        _patience.Disposable = After.Seconds(PatienceSec, Time.UnscaledClock).Subscribe(_ => popup.SetHasConfirmButton(true).Show());
    }

    private void StopShowingUpload()
    {
        _patience.Disposable = null;
        _shownPopup?.Get<UIScreenDisplayer>()!.Screen.CloseAlone();
    }

    private void Ask(string question)
    {
        StopShowingUpload();
        if (App.IsSessionEnding)
            Quit();
        else
            CreatePopup(question).SetImage(_warning).SetCancelButtonText(_returnToGameText).SetCancelAction(GoOnPlaying).SetIsRisky().Show();
    }

    private PopupBuilder CreatePopup(string description) => PopupManager.Instance.Create(_popup)
        .SetDescription(description)
        .SetConfirmationButtonText(_exitGameText)
        .SetConfirmAction(Quit)
        // Without a choice, the player would be left with neither a game nor a question.
        .SetClosePopupOnBackground(false);

    private void GoOnPlaying()
    {
        _isLeaving = false;
        SaveManager.Instance.ResumeSlot();
    }

    /// <summary>The conflict screen asks which side to keep. Whatever the player answers, they still want to leave.</summary>
    private void QuitAfterChoice()
    {
        StopShowingUpload();
        if (App.IsSessionEnding)
            Quit();
        else
            _cloudSavedData.OnConflictIgnored.Merge(_cloudSavedData.OnConflictResolved).Subscribe(static _ => Quit()).AddTo(this);
    }
}
