/*
 * Replaces a slot on the device with its cloud copy if that is newer or forced. A request that
 * passes the first checks waits until no transfer runs; then Transfer runs Download and hands its
 * result, or null, to OnDownloadCompleted. Download compares the copy's metadata with the slot's
 * transfer record and fetches the archive only to repair damaged records, to examine a conflict or
 * to replace the slot. Saving is prevented from the first step, so the end handler must allow it
 * again unless the loaded slot was replaced.
 */
namespace SaveSystem;

public abstract partial class BaseCloudSaveData
{
    /// <summary>
    /// Replaces the files of a slot with its cloud copy if that is newer. Emits one result or fails; on a conflict it completes
    /// without a value, unless <paramref name="force"/> makes the copy win. No holder saves meanwhile. If the loaded slot was
    /// replaced, saving stays prevented until the caller has the <see cref="SaveManager"/> reload it.
    /// </summary>
    public Observable<CloudSaveDownloadResult> DownloadFromTheCloud(string saveDirectory, bool force) =>
        !IsCloudSavedImplemented ? Answer(CloudSaveDownloadStatus.CloudSaveDisabled)
        : !AreOnlineFeatureAllowedByPlayer ? Answer(CloudSaveDownloadStatus.OnlineFeatureDisabled)
        : !IsLinked(saveDirectory) ? Answer(CloudSaveDownloadStatus.AccountNotLinked)
        : WhenIdle()
            .ContinueWith(_ => Transfer(_isDownloading, _onDownloadError, () => Download(saveDirectory, force), result => OnDownloadCompleted(saveDirectory, result)))
            .TakeUntil(OnDataUnload);

    private static Observable<CloudSaveDownloadResult> Answer(CloudSaveDownloadStatus status) => Observable.Return(new CloudSaveDownloadResult(status));

    private Observable<CloudSaveDownloadResult> Download(string slot, bool force)
    {
        PreventSaving(true);
        return GetCloudFileMetadata(CloudFile, slot).ContinueWith(copy =>
        {
            if (copy == null)
                return Answer(CloudSaveDownloadStatus.NothingNewToImport);

            if (!force && SlotBackup.HasDamagedRecords(slot))
                return Fetch(copy, unpacked =>
                {
                    ReplaceDamagedRecords(slot, unpacked);
                    // Starts over because the repair may have reset the transfer record. Its S is
                    // then "", which differs from the slot's checksum, so the slot counts as
                    // having progress.
                    return Download(slot, force);
                });

            if (InfoOf(slot) is { } info && IsInStep(info, copy))
            {
                // Without checksums on both sides only the numbers are compared, so an increase
                // caused by the check itself is added: a copy at 7 is recorded as 8.
                var version = copy.ProfileVersion + (!HaveChecksums(info, copy) && IsCheckingCloudMetadataIncreaseProfileVersion ? 1 : 0);
                // For the loaded slot this changes only memory while saving is prevented;
                // RepeatFailedSaves writes it at the end.
                if (version != info.P || copy.Checksum != info.C)
                    SetInfo(slot, info with { P = version, C = copy.Checksum });
                return Answer(CloudSaveDownloadStatus.NothingNewToImport);
            }

            // A value means that the record now matches the copy and the local files stay. On a
            // conflict nothing is emitted, and the end handler gets null.
            if (!force && HasProgress(slot, copy))
                return ConflictUnlessReplaceable(slot, copy).ContinueWith(static _ => Answer(CloudSaveDownloadStatus.NothingNewToImport));

            return Fetch(copy, unpacked => Answer(ProcessCloudSaveFileContent(slot, unpacked, copy)));
        });

        Observable<CloudSaveDownloadResult> Fetch(CloudFileMetadata copy, Func<string?, Observable<CloudSaveDownloadResult>> use) =>
            DownloadFromCloudProcess(slot, copy.Url).ContinueWith(archive => archive == null
                ? Answer(CloudSaveDownloadStatus.NothingNewToImport)
                : CloudDownloadArea.Unpack(archive, CloudFile).ContinueWith(use));
    }

    private CloudSaveDownloadStatus ProcessCloudSaveFileContent(string slot, string? unpacked, CloudFileMetadata copy)
    {
        var hasVersion = false;
        var version = unpacked == null ? "" : _versioning.Value.GetSaveVersion(unpacked, ref hasVersion);
        if (unpacked == null || !hasVersion)
            return CloudSaveDownloadStatus.CloudDataMalformed;

        // With a tolerance of 5, a game numbered 120 accepts a copy up to 125 and refuses 126.
        if (BaseVersioning.GetApplicationVersionNumber() + _toleranceForVersionDelta < BaseVersioning.ConvertToVersionNumber(version))
        {
            _onVersionCompatibilityIssue.OnNext((version, BaseVersioning.GetApplicationVersion()));
            return CloudSaveDownloadStatus.CloudSaveVersionMoreRecentThatDeviceSystemVersion;
        }

        FileUtils.DeleteFolderAndItsContentIfExisting($"{unpacked}/{SlotBackup.Folder}");
        // Written before the swap, so that the slot never holds the new files with the old
        // transfer record.
        WriteData(unpacked, new() { U = NewInfo(copy.ProfileVersion, copy.Checksum, copy.LastUploaded, ChecksumsOf(unpacked)) });
        CloudDownloadArea.Replace(slot, unpacked);
        return CloudSaveDownloadStatus.Ok;
    }

    private void OnDownloadCompleted(string slot, CloudSaveDownloadResult? result)
    {
        // After a success the holders still have the old state in memory, and a save would
        // overwrite the new files with it.
        if (result is not { Success: true } || !IsLoaded(slot))
        {
            PreventSaving(false);
            // Has to follow the line above, as it does nothing while saving is prevented.
            RepeatFailedSaves();
        }

        // The unpacked copy is kept here, since a conflict may need it for the preview.
        if (result == null)
            return;

        CloudDownloadArea.Delete();
        if (result.Success)
            UnconfirmedUploads.Clear(slot);
        if (!IsLoaded(slot))
            return;

        // The player chose the cloud copy but it has nothing new, so a load waiting for the choice continues with the local
        // files.
        if (result.Status == CloudSaveDownloadStatus.NothingNewToImport && IsInConflict)
            IgnoreConflict();
        // Comes after IgnoreConflict because OnLocalSlotKept heeds only the first of the two
        // events.
        if (result.Status is CloudSaveDownloadStatus.Ok or CloudSaveDownloadStatus.NothingNewToImport)
            Resolve();
    }
}
