using SaveSystem;
using Tools;

namespace PlayFabHelper;

/// <summary>Keeps the cloud copy of a slot as a file of the slot's backend account.</summary>
public sealed class PlayFabCloudSaveDataHolder : BaseCloudSaveData
{
    [Authored] private float _timeoutSec = 20;
    [Authored] private float _checkFileTimeoutSec = 5;
    [Authored] private PlayFabCredentialSaveDataHolder _credentialSaveData = null!;

    protected override bool AreOnlineFeatureAllowedByPlayer => PlayFabManager.Instance.IsEnabled;

    protected override bool IsCheckingCloudMetadataIncreaseProfileVersion => true;

    protected override Observable<byte[]?> DownloadFromCloudProcess(string saveDirectory, string url)
    {
        _credentialSaveData.Load(saveDirectory);
        return IsAccountLinkedByPlayer(saveDirectory)
            ? PlayFabManager.Instance.DownloadFile(url).Within(_timeoutSec, Time.UnscaledClock)
            : Observable.Return<byte[]?>(null);
    }

    protected override Observable<CloudSaveUploadResult> UploadToTheCloudProcess(string filePath, int profileVersion) =>
        PlayFabManager.Instance.UploadFile(filePath, profileVersion)
            .Select(files => files == null
                ? new CloudSaveUploadResult(CloudSaveUploadStatus.UnknownError)
                : new(CloudSaveUploadStatus.Ok, files.ProfileVersion, files.Metadata?.GetValueOrDefault(Path.GetFileName(filePath))?.Checksum))
            .Within(_timeoutSec, Time.UnscaledClock);

    /// <summary>Loading the folder's credentials makes this and the following requests log in as that folder's account.</summary>
    protected override Observable<CloudFileMetadata?> GetCloudFileMetadata(string cloudFileName, string saveDirectory)
    {
        _credentialSaveData.Load(saveDirectory);
        return PlayFabManager.Instance.GetCloudFilesMetadata()
            .Select(files => files?.Metadata?.GetValueOrDefault(cloudFileName) is { } file
                ? new CloudFileMetadata(file.FileName, files.ProfileVersion, file.LastModified.UtcDateTime.ToLocalTimeZone(), file.Size, file.DownloadUrl ?? "", file.Checksum)
                : null)
            .Within(_checkFileTimeoutSec, Time.UnscaledClock)
            .ContinueWith(file => file == null ? UnlinkIfDeleted().Within(_checkFileTimeoutSec, Time.UnscaledClock) : Observable.Return<CloudFileMetadata?>(file));
    }

    protected override int GetProfileVersionIncrement() => 2;

    protected override bool IsAccountLinkedByPlayer(string saveDirectory) => _credentialSaveData.ReadIsAccountLinked(saveDirectory);

    /// <summary>
    /// Called when the account has no cloud copy. If it was deleted on another device, logging in has created a new one without an e-mail
    /// address. A copy in it could never be restored, so the slot is unlinked, and the failure tells the player. Otherwise emits null.
    /// </summary>
    private Observable<CloudFileMetadata?> UnlinkIfDeleted() => PlayFabManager.Instance.GetAccountInfo().Select(CloudFileMetadata? (result) =>
    {
        if (result?.AccountInfo is not { } account || !string.IsNullOrEmpty(account.PrivateInfo?.Email))
            return null;

        _credentialSaveData.ResetEmailAndPassword();
        throw new AccountDeletedException();
    });
}
