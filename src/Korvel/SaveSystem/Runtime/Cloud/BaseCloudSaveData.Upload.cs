using ZipTools;

namespace SaveSystem;

public abstract partial class BaseCloudSaveData
{
    /// <summary>True if the player has made progress since the last upload began.</summary>
    private bool _hasNewProgress;

    /// <summary>Notes that the loaded slot has progress that the cloud lacks, in case the game is killed before the upload.</summary>
    public void NoteProgress()
    {
        _hasNewProgress = true;
        if (IsLinked(GetCurrentSaveDirectory()))
            UnconfirmedUploads.Mark(GetCurrentSaveDirectory());
    }

    /// <summary>Replaces the cloud copy with the loaded slot.</summary>
    public Observable<CloudSaveUploadResult> UploadToTheCloud(bool force) => UploadToTheCloud(GetCurrentSaveDirectory(), force);

    /// <summary>
    /// Replaces the cloud copy of a slot: the loaded one or, while none is loaded, the one that was left. Emits one result or fails. It
    /// completes without a value on a conflict, unless <paramref name="force"/> makes the slot win, and if another slot loads before the
    /// archive is sent.
    /// </summary>
    public Observable<CloudSaveUploadResult> UploadToTheCloud(string slot, bool force)
    {
        var (loaded, isLinked) = (GetCurrentSaveDirectory(), IsLinked(slot));
        if (!IsCloudSavedImplemented)
            return Refuse(CloudSaveUploadStatus.CloudSaveDisabled);
        if (!AreOnlineFeatureAllowedByPlayer)
            return Observable.Defer(() =>
            {
                if (isLinked)
                    UnconfirmedUploads.Mark(slot);
                return Refuse(CloudSaveUploadStatus.OnlineFeatureDisabled);
            });

        return isLinked ? WhenIdle().Where(_ => IsLoaded(loaded)).ContinueWith(_ => Upload(slot, force)) : Refuse(CloudSaveUploadStatus.AccountNotLinked);

        static Observable<CloudSaveUploadResult> Refuse(CloudSaveUploadStatus status) => Observable.Return(new CloudSaveUploadResult(status));
    }

    private Observable<CloudSaveUploadResult> Upload(string slot, bool force)
    {
        var archive = $"{FileUtils.GetParentDirectory(slot)}/{CloudFile}";
        CloudSaveTransfertInfo? confirmed = null;
        var isPrepared = false;
        return Transfer(_isUploading, _onUploadError, Steps, End);

        Observable<CloudSaveUploadResult> Steps()
        {
            UnconfirmedUploads.Mark(slot);
            _hasNewProgress = false;
            return FileCompressor.CompressFolderToGzip(slot, archive, leftOutFolder: SlotBackup.Folder)
                .ContinueWith(_ => GetCloudFileMetadata(CloudFile, slot))
                .ContinueWith(copy => copy == null || force || IsInStep(InfoOf(slot), copy)
                    ? Observable.Return(copy?.ProfileVersion ?? 0)
                    : ConflictUnlessOwn(slot, copy).Select(_ => copy.ProfileVersion))
                .TakeUntil(OnDataUnload)
                .ContinueWith(Send);
        }

        Observable<CloudSaveUploadResult> Send(int expectedVersion)
        {
            UnconfirmedUploads.Add(slot, File.ReadAllBytes(archive));
            (confirmed, isPrepared) = (InfoOf(slot), true);
            SetInfo(slot, NewInfo(expectedVersion + GetProfileVersionIncrement(), confirmed?.C, Time.UtcNow));
            return UploadToTheCloudProcess(archive, expectedVersion);
        }

        void End(CloudSaveUploadResult? result)
        {
            FileUtils.DeleteFileIfExisting(archive);
            if (result is not { Success: true })
            {
                if (isPrepared)
                    SetInfo(slot, confirmed);
                return;
            }

            SetInfo(slot, NewInfo(result.ProfileVersion, result.Checksum, Time.UtcNow));
            if (!_hasNewProgress)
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
