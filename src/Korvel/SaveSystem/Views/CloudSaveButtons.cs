/*
 * Lets the player settle the cloud copy by hand. Uploading and downloading pass their stream to
 * Run of CloudTransferButton, which calls OnResult with the outcome; a status that means failure
 * is mapped to an authored error and reported. Ignoring a conflict starts no transfer and
 * therefore derives from CloudSaveButton directly.
 */
using ErrorSystem;
using Popups;
using Tools;

namespace SaveSystem;

// Buttons that upload the slot, download the cloud copy, or ignore a conflict.

public sealed class UploadSaveFileToCloudButton : CloudTransferButton
{
    public const int ErrorCode = 30;

    [Authored] private bool _forceUpload;

    /// <summary>
    /// Statuses without a case of their own, including ones added later, end up as the unknown
    /// error.
    /// </summary>
    public ErrorData GetErrorInfoFromStatus(CloudSaveUploadStatus status) => status switch
    {
        CloudSaveUploadStatus.CloudSaveDisabled => _cloudSaveDisabledError,
        CloudSaveUploadStatus.AccountNotLinked => _accountNotLinkedError,
        CloudSaveUploadStatus.OnlineFeatureDisabled => _onlineFeatureDisabledError,
        _ => _unknownError,
    };

    protected override void Start() => Run(_cloudSaveData.UploadToTheCloud(_forceUpload), OnResult, ErrorCode);

    private void OnResult(CloudSaveUploadResult result)
    {
        if (result.Success)
            ShowSuccess();
        else
            Report(GetErrorInfoFromStatus(result.Status));
    }
}

public sealed class DownloadSaveFileFromCloudButton : CloudTransferButton
{
    public const int ErrorCode = 40;

    [Authored] private bool _forceDownload;
    [Authored] private ErrorData _dataMalformedError = null!;
    [Authored] private GameText _nothingToDownloadText = new();
    [Authored] private GameText _ok = new();

    public ErrorData GetErrorInfoFromStatus(CloudSaveDownloadStatus status) => status switch
    {
        CloudSaveDownloadStatus.CloudSaveDisabled => _cloudSaveDisabledError,
        CloudSaveDownloadStatus.AccountNotLinked => _accountNotLinkedError,
        CloudSaveDownloadStatus.OnlineFeatureDisabled => _onlineFeatureDisabledError,
        CloudSaveDownloadStatus.CloudDataMalformed => _dataMalformedError,
        _ => _unknownError,
    };

    protected override void Start()
    {
        // The directory is taken once, before the transfer, so that the slot loaded afterwards is
        // the one that was downloaded into, even if the current slot changes meanwhile.
        var slot = _cloudSaveData.GetCurrentSaveDirectory();
        Run(_cloudSaveData.DownloadFromTheCloud(slot, _forceDownload), result => OnResult(slot, result.Status), ErrorCode);
    }

    private void OnResult(string slot, CloudSaveDownloadStatus status)
    {
        switch (status)
        {
            case CloudSaveDownloadStatus.Ok:
                ShowSuccess();
                // The slot is loaded again because its files now come from the cloud; the cloud
                // check is skipped as the download has just been made.
                SaveManager.Instance.LoadFromFullDirectory(slot, createIfNotExisting: true, skipCloudSaveCheck: true);
                break;
            case CloudSaveDownloadStatus.NothingNewToImport:
                PopupManager.Instance.Create(_popupBlueprint).SetDescription(_nothingToDownloadText).SetCancelButtonText(_ok).SetHasConfirmButton(false).Show();
                break;
            // A cloud copy from a newer version is left out of the error reports;
            // CloudDownloadVersionConflictPopupOpener has a popup for version mismatches.
            case not CloudSaveDownloadStatus.CloudSaveVersionMoreRecentThatDeviceSystemVersion:
                Report(GetErrorInfoFromStatus(status));
                break;
        }
    }
}

public sealed class IgnoreCloudConflictWarningButton : CloudSaveButton
{
    public override void ClickAction() => _cloudSaveData.IgnoreConflict();
}
