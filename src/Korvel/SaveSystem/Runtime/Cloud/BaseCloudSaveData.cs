using Tools;

namespace SaveSystem;

/// <summary>
/// Uploads and downloads the cloud copy of a slot, and detects conflicts where both sides have changed. As a save holder it
/// records in the slot which state of the copy it was last synced with. A subclass supplies the transport. Transfers are queued
/// and run one at a time.
/// </summary>
public abstract partial class BaseCloudSaveData : JsonBasedSaveData<CloudSaveDataSerializable>
{
    [Authored] private string _cloudFileName = "save";
    /// <summary>Downloads and unpacks the copy on a conflict, so that the player can preview it.</summary>
    [Authored] private bool _predownloadDataInCaseOfConflict = true;
    /// <summary>By how many version numbers a copy may be ahead of the running game.</summary>
    [Authored] private int _toleranceForVersionDelta;
    [Authored] private Lazy<BaseVersioning> _versioning = null!;

    private readonly ReactiveValue<bool> _isUploading = new(), _isDownloading = new();
    private readonly Subject<CloudConflictData> _onConflictSpotted = new();
    private readonly Subject<Unit> _onConflictResolved = new(), _onConflictIgnored = new(), _onSaveDataUploaded = new();
    private readonly Subject<(string, string)> _onVersionCompatibilityIssue = new();
    private readonly Subject<Exception> _onUploadError = new(), _onDownloadError = new();
    private CloudSaveTransfertInfo? _uploadInfo;

    /// <summary>The conflict found by the running transfer; published when that ends.</summary>
    private CloudConflictData? _spottedConflict;

    protected BaseCloudSaveData() => IsTransferring = _isUploading.Derive(_isDownloading, static (uploads, downloads) => uploads || downloads);

    public static bool IsCloudSavedImplemented => Utils.IsCloudSaveImplemented();

    public CloudConflictData? CurrentConflict { get; private set; }

    public bool IsInConflict => CurrentConflict != null;

    public ReadOnlyReactiveValue<bool> IsUploading => _isUploading;

    public ReadOnlyReactiveValue<bool> IsDownloading => _isDownloading;

    public ReadOnlyReactiveValue<bool> IsTransferring { get; }

    /// <summary>Emits when both the slot and its copy have changed since the last sync, so the player has to choose.</summary>
    public Observable<CloudConflictData> OnConflictSpotted => _onConflictSpotted;

    /// <summary>Emits after every transfer that leaves the slot and its copy in sync.</summary>
    public Observable<Unit> OnConflictResolved => _onConflictResolved;

    /// <summary>Emits when the player continues with the local slot despite a conflict.</summary>
    public Observable<Unit> OnConflictIgnored => _onConflictIgnored;

    public Observable<Unit> OnSaveDataUploaded => _onSaveDataUploaded;

    /// <summary>
    /// Emits once if the next conflict ends with the player keeping the local slot. Emits nothing if the cloud copy wins; the code that
    /// downloads it then loads it.
    /// </summary>
    public Observable<Unit> OnLocalSlotKept => _onConflictSpotted
        .Take(1)
        .SelectMany(_ => Observable.Merge(
                _onConflictIgnored.Select(static _ => true),
                _onSaveDataUploaded.Select(static _ => true),
                _onConflictResolved.Select(static _ => false))
            .Take(1))
        .Where(static isKept => isKept)
        .AsUnitObservable();

    /// <summary>Emits when the copy was written by a newer version of the game.</summary>
    public Observable<(string CloudVersion, string RunningVersion)> OnVersionCompatibilityIssue => _onVersionCompatibilityIssue;

    public Observable<Exception> OnUploadErrorObservable => _onUploadError;

    public Observable<Exception> OnDownloadErrorObservable => _onDownloadError;

    protected abstract bool AreOnlineFeatureAllowedByPlayer { get; }

    protected abstract bool IsCheckingCloudMetadataIncreaseProfileVersion { get; }

    private string CloudFile => $"{_cloudFileName}.gz";

    public static string GetDownloadedFileTemporaryFolder() => CloudDownloadArea.Folder;

    /// <summary>First restores any slot that is still in that folder as a backup.</summary>
    public static void DeleteDownloadFileTempFolder() => CloudDownloadArea.Delete();

    public void IgnoreConflict()
    {
        CurrentConflict = null;
        _onConflictIgnored.OnNext(default);
    }

    /// <summary>Emits the archive, or null if there is nothing to download.</summary>
    protected abstract Observable<byte[]?> DownloadFromCloudProcess(string saveDirectory, string url);

    /// <param name="profileVersion">The expected profile version of the account; 0 if it has no copy.</param>
    protected abstract Observable<CloudSaveUploadResult> UploadToTheCloudProcess(string filePath, int profileVersion);

    /// <summary>Emits null if the account has no such file.</summary>
    protected abstract Observable<CloudFileMetadata?> GetCloudFileMetadata(string cloudFileName, string saveDirectory);

    /// <summary>By how much one upload raises the profile version.</summary>
    protected abstract int GetProfileVersionIncrement();

    protected abstract bool IsAccountLinkedByPlayer(string saveDirectory);

    protected override void ClearContent() => (_uploadInfo, CurrentConflict) = (null, null);

    protected override void Load(CloudSaveDataSerializable data) => _uploadInfo = data.U;

    protected override CloudSaveDataSerializable ToSerializableData() => new() { U = _uploadInfo };

    private static CloudSaveTransfertInfo NewInfo(int profileVersion, string? checksum, DateTime time, (string? Progress, string? Others) slot) =>
        new() { D = Device.Id, V = App.Version, T = time.ToSeconds(), P = profileVersion, C = checksum, S = slot.Progress, O = slot.Others };

    private static bool HaveChecksums(CloudSaveTransfertInfo? info, CloudFileMetadata copy) => info?.C != null && copy.Checksum != null;

    private static bool IsInStep(CloudSaveTransfertInfo? info, CloudFileMetadata copy) =>
        HaveChecksums(info, copy) ? info?.C == copy.Checksum : info?.P == copy.ProfileVersion;

    private bool IsLinked(string slot) => slot.Length > 0 && IsAccountLinkedByPlayer(slot);

    private bool IsLoaded(string slot) => slot == GetCurrentSaveDirectory();

    private CloudSaveTransfertInfo? InfoOf(string slot) => IsLoaded(slot) ? _uploadInfo : FindData(slot)?.U;

    /// <summary>Writes the transfer record of a slot, which need not be the loaded one.</summary>
    private void SetInfo(string slot, CloudSaveTransfertInfo? info)
    {
        if (IsLoaded(slot))
        {
            _uploadInfo = info;
            Save();
        }
        else if (Directory.Exists(slot))
            WriteData(slot, new() { U = info });
    }

    private void Resolve()
    {
        CurrentConflict = null;
        _onConflictResolved.OnNext(default);
    }

    private Observable<Unit> WhenIdle() => Observable.Defer(() => IsTransferring.Value
        ? IsTransferring.Where(static isBusy => !isBusy).Take(1).DelayFrames(1).ContinueWith(_ => WhenIdle())
        : Observable.Return(Unit.Default));

    /// <summary>
    /// Runs the steps with <paramref name="isRunning"/> set. However they end, <paramref name="end"/> runs once, with their
    /// result or null.
    /// </summary>
    private Observable<T> Transfer<T>(ReactiveValue<bool> isRunning, Subject<Exception> failures, Func<Observable<T>> steps, Action<T?> end) where T : class =>
        Observable.Create<T>(observer =>
        {
            var hasEnded = false;
            _spottedConflict = null;
            isRunning.Value = true;
            var subscription = Observable.Defer(steps).OnErrorResumeAsFailure().Take(1).Subscribe(
                result =>
                {
                    End(result);
                    observer.OnNext(result);
                },
                outcome =>
                {
                    var conflict = _spottedConflict;
                    End(null);
                    if (outcome.Exception is { } failure)
                    {
                        CloudDownloadArea.Delete();
                        failures.OnNext(failure);
                    }
                    else if (conflict != null && IsLoaded(conflict.LocalFile.SaveFolder))
                        _onConflictSpotted.OnNext(CurrentConflict = conflict);
                    observer.OnCompleted(outcome);
                });
            return Disposable.Combine(subscription, Disposable.Create(() => End(null)));

            void End(T? result)
            {
                if (hasEnded)
                    return;

                hasEnded = true;
                isRunning.Value = false;
                end(result);
            }
        });

    /// <summary>
    /// Handles a copy that differs from the last confirmed transfer. Emits a value if the slot may replace it: it is the slot's own upload
    /// whose response was lost, or another device has made no progress in it. Otherwise records the conflict and completes without a value.
    /// </summary>
    private Observable<Unit> ConflictUnlessReplaceable(string slot, CloudFileMetadata copy)
    {
        var download = _predownloadDataInCaseOfConflict || UnconfirmedUploads.HaveBeenSent(slot)
            ? DownloadFromCloudProcess(slot, copy.Url)
            : Observable.Return<byte[]?>(null);
        return download
            .ContinueWith(archive =>
                archive == null ? Conflict(null)
                : UnconfirmedUploads.Contain(slot, archive) ? GoOn()
                : !_predownloadDataInCaseOfConflict ? Conflict(null)
                : CloudDownloadArea.Unpack(archive, CloudFile).ContinueWith(unpacked =>
                    unpacked != null && ChecksumsOf(unpacked).Progress == InfoOf(slot)?.S ? GoOn() : Conflict(unpacked)))
            // The player must still be able to replace a copy that is damaged.
            .Recover((Exception failure) => failure is InvalidDataException or WebFailure { Kind: WebFailureKind.TooLarge } ? Conflict(null) : Observable.Throw<Unit>(failure));

        Observable<Unit> GoOn()
        {
            var confirmed = InfoOf(slot);
            SetInfo(slot, NewInfo(copy.ProfileVersion, copy.Checksum, Time.UtcNow, (confirmed?.S, confirmed?.O)));
            return Observable.Return(Unit.Default);
        }

        Observable<Unit> Conflict(string? unpacked)
        {
            // The conflict must come up again until the player decides, even if the copy becomes newer than the slot.
            UnconfirmedUploads.Mark(slot);
            _spottedConflict = new(new(slot, LastEdited(slot)), copy, unpacked ?? "");
            return Observable.Empty<Unit>();
        }
    }
}
