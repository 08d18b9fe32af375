using Popups;
using TextTools;
using Tools;
using UIFlow;
using UITools;

namespace SaveSystem;

// Views for cloud copies that conflict with the slot or need a newer version.

/// <summary>Keeps the conflict screen open from a conflict until it is resolved.</summary>
public sealed class CloudSyncConflictPopupOpener : Component
{
    [Authored] private UIScreen _conflictScreen = null!;
    [Authored] private BaseCloudSaveData _cloudSavedData = null!;

    protected override void OnStarted()
    {
        _cloudSavedData.OnConflictSpotted.Subscribe(_ =>
        {
            // A slot that is loading waits for the choice behind the loading screen, which would cover it.
            if (SaveManager.Instance.IsWaitingForCloud)
                LoadingScreen.Instance.StopLoading();
            _conflictScreen.Open();
        }).AddTo(this);
        // Reopen the conflict screen if it was closed along with a screen under it in the stack.
        _conflictScreen.IsInStack
            .DelayFrames(1)
            .Where(_ => _cloudSavedData.IsInConflict && !_conflictScreen.IsInStack.Value)
            .Subscribe(_ => _conflictScreen.Open())
            .AddTo(this);
        _cloudSavedData.OnConflictResolved.Where(_ => _conflictScreen.IsInStack.Value).Subscribe(_ => _conflictScreen.Close()).AddTo(this);
    }
}

/// <summary>Shows when one side of the conflict was saved.</summary>
public sealed class CloudConflictLastModifiedDateText : BasicText
{
    [Authored] private bool _isLocalFiles;
    /// <summary>"#VALUE" is replaced by the date.</summary>
    [Authored] private GameText _lastModifiedText = new();
    [Authored] private BaseCloudSaveData _cloudSaveData = null!;

    protected override void OnEnabled()
    {
        if (_cloudSaveData.CurrentConflict is { } conflict)
            SetText(_lastModifiedText.Replace("#VALUE", (_isLocalFiles ? conflict.LocalFile.LastEdited : conflict.CloudFile.LastUploaded).ToString("G", Culture.Device).Bold()));
    }
}

/// <summary>Shows a popup saying that the cloud copy needs a newer version of the game, and offers to quit.</summary>
public sealed class CloudDownloadVersionConflictPopupOpener : Component
{
    [Authored] private BaseCloudSaveData _cloudSaveData = null!;
    [Authored] private PopupBlueprint _popup = null!;
    [Authored] private Sprite? _warningIcon;
    /// <summary>With "#TARGET_VERSION" and "#CURRENT_VERSION".</summary>
    [Authored] private GameText _popupText = new();
    [Authored] private GameText _quitGameText = new();
    [Authored] private GameText _continue = new();

    protected override void OnStarted() => _cloudSaveData.OnVersionCompatibilityIssue
        .Subscribe(versions => LoadingScreen.WhenHidden().Subscribe(_ => Show(versions.CloudVersion, versions.RunningVersion)).AddTo(this))
        .AddTo(this);

    private void Show(string cloudVersion, string runningVersion) => PopupManager.Instance.Create(_popup)
        .SetImage(_warningIcon)
        .SetDescription(_popupText.WithParameters(("#TARGET_VERSION", cloudVersion.Trim()), ("#CURRENT_VERSION", runningVersion)))
        .SetCancelButtonText(_continue)
        .SetConfirmationButtonText(_quitGameText)
        .SetConfirmAction(static () => Utils.ExitGame(onlyNotify: false))
        .Show();
}
