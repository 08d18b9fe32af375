using ErrorSystem;
using ZipTools;

namespace SaveSystem;

public abstract partial class BaseCloudSaveData
{
    /// <summary>
    /// Replaces the cloud copy with the loaded slot. Emits one result or fails. It completes without a value on a conflict, unless
    /// <paramref name="force"/> makes the slot win, and if another slot loads before the archive is sent.
    /// </summary>
    public Observable<CloudSaveUploadResult> UploadToTheCloud(bool force)
    {
        var slot = GetCurrentSaveDirectory();
        return IfPossible(slot, () => Upload(slot, force));
    }

    /// <summary>
    /// Like <see cref="UploadToTheCloud"/>, for the loaded slot or, while none is loaded, the one that was left. A slot without news needs
    /// no upload and succeeds at once.
    /// </summary>
    public Observable<CloudSaveUploadResult> UploadNews(string slot) =>
        IfPossible(slot, () => HasNews(slot) ? Upload(slot, force: false) : NothingToSend());

    /// <summary>Uploads the news of a slot while the player does something else. Of all failures, only a deleted account is reported.</summary>
    public Observable<CloudSaveUploadResult> UploadNewsUnasked(string slot) => UploadNews(slot).Recover((Exception failure) =>
    {
        if (failure is AccountDeletedException)
            ErrorManager.Instance.NotifyError(failure, contactSupport: false);
        return Observable.Empty<CloudSaveUploadResult>();
    });

    private static Observable<CloudSaveUploadResult> NothingToSend() => Observable.Return(new CloudSaveUploadResult(CloudSaveUploadStatus.Ok));

    private Observable<CloudSaveUploadResult> IfPossible(string slot, Func<Observable<CloudSaveUploadResult>> upload)
    {
        var loaded = GetCurrentSaveDirectory();
        return !IsCloudSavedImplemented ? Refuse(CloudSaveUploadStatus.CloudSaveDisabled)
            : !AreOnlineFeatureAllowedByPlayer ? Refuse(CloudSaveUploadStatus.OnlineFeatureDisabled)
            : !IsLinked(slot) ? Refuse(CloudSaveUploadStatus.AccountNotLinked)
            : WhenIdle().Where(_ => IsLoaded(loaded)).ContinueWith(_ => upload());

        static Observable<CloudSaveUploadResult> Refuse(CloudSaveUploadStatus status) => Observable.Return(new CloudSaveUploadResult(status));
    }

    private Observable<CloudSaveUploadResult> Upload(string slot, bool force)
    {
        var archive = $"{FileUtils.GetParentDirectory(slot)}/{CloudFile}";
        var packed = (Progress: "", Others: "");
        CloudSaveTransfertInfo? confirmed = null;
        var isSent = false;
        return Transfer(_isUploading, _onUploadError, Steps, End);

        Observable<CloudSaveUploadResult> Steps()
        {
            packed = ChecksumsOf(slot);
            // Older versions of the game, to which the player may return, know only from this file that the slot has unsent progress.
            if (packed.Progress != InfoOf(slot)?.S)
                UnconfirmedUploads.Mark(slot);
            return FileCompressor.CompressFolderToGzip(slot, archive, leftOutFolder: SlotBackup.Folder)
                .ContinueWith(_ => GetCloudFileMetadata(CloudFile, slot))
                .ContinueWith(copy =>
                    copy == null || force || IsInStep(InfoOf(slot), copy) ? Observable.Return<int?>(copy?.ProfileVersion ?? 0)
                    // Another device went on alone, and its copy holds all progress of this one.
                    : !HasProgress(slot, copy) ? Observable.Return<int?>(null)
                    : ConflictUnlessReplaceable(slot, copy).Select(int? (_) => copy.ProfileVersion))
                .TakeUntil(OnDataUnload)
                .ContinueWith(version => version is { } expected ? Send(expected) : NothingToSend());
        }

        Observable<CloudSaveUploadResult> Send(int expectedVersion)
        {
            UnconfirmedUploads.Add(slot, File.ReadAllBytes(archive));
            (confirmed, isSent) = (InfoOf(slot), true);
            SetInfo(slot, NewInfo(expectedVersion + GetProfileVersionIncrement(), confirmed?.C, Time.UtcNow, (confirmed?.S, confirmed?.O)));
            return UploadToTheCloudProcess(archive, expectedVersion);
        }

        void End(CloudSaveUploadResult? result)
        {
            FileUtils.DeleteFileIfExisting(archive);
            if (!isSent)
                return;

            if (result is not { Success: true })
            {
                SetInfo(slot, confirmed);
                return;
            }

            SetInfo(slot, NewInfo(result.ProfileVersion, result.Checksum, Time.UtcNow, packed));
            UnconfirmedUploads.Clear(slot);
            CloudDownloadArea.Delete();
            if (!IsLoaded(slot))
                return;

            CurrentConflict = null;
            _onSaveDataUploaded.OnNext(default);
            Resolve();
        }
    }
}
