using ErrorSystem;
using Tools;
using UITools;

namespace SaveSystem;

/// <summary>
/// Manages the save slots, which are folders under one root, and loads one of them into all save holders: the most recently
/// played at startup, another or a new one on request.
/// </summary>
public sealed class SaveManager : Singleton<SaveManager>
{
    public const int ErrorDuringLoadingGenericCode = 10;

    /// <summary>Seconds between two attempts to repeat failed saves.</summary>
    private const double RepeatPause = 3;

    private static Subject<Unit> _onSlotLeft = new(), _onSlotClosing = new(), _onSlotResumed = new();
    private static Subject<Exception> _onSlotFailure = new();

    [Authored] private SaveDataList _saveList = null!;
    // These two refer to much of the story, which the title doesn't need.
    [Authored] private Lazy<BaseSaveIntegrityChecker> _integrityChecker = null!;
    [Authored] private Lazy<BaseVersioning> _versioning = null!;
    [Authored] private bool _withLoadingScreenStart;
    /// <summary>Null disables cloud saves.</summary>
    [Authored] private BaseCloudSaveData? _cloudSaveData;
    /// <summary>"#ERROR" in it is replaced by what went wrong.</summary>
    [Authored] private GameText? _cloudSaveDownloadErrorText;
    /// <summary>Shown when no slot can be created; "#ERROR" is replaced by what went wrong.</summary>
    [Authored] private GameText? _noSlotText;
    /// <summary>Shared variables that describe the loaded slot, and are reset when another one loads.</summary>
    [Authored] private IResettable[] _slotVariables = [];

    private readonly Subject<Unit> _onLoadStarted = new(), _onDataLoaded = new();
    private readonly Subject<string> _onSaveDeleted = new();
    private readonly SerialDisposable _cloudSaveDisposable = new(), _cloudSaveConflictDisposable = new();
    private string _saveDirectory = "";
    private string? _loadedSlot;
    private Routine? _loading;
    private double _nextRepeat;

    static SaveManager() => Engine.OnReset(() => (_onSlotLeft, _onSlotClosing, _onSlotResumed, _onSlotFailure) = (new(), new(), new(), new()));

    /// <summary>
    /// Emits when the player leaves the played slot, for another one or with the game. What runs must end now, so that it is saved in the
    /// slot where it began.
    /// </summary>
    public static Observable<Unit> OnSlotLeft => _onSlotLeft;

    /// <summary>Emits after <see cref="OnSlotLeft"/>: the last moment to save into the slot.</summary>
    public static Observable<Unit> OnSlotClosing => _onSlotClosing;

    /// <summary>Emits when the player goes on in the slot after all.</summary>
    public static Observable<Unit> OnSlotResumed => _onSlotResumed;

    /// <summary>Emits each failure to write a slot file that belongs to no holder: the version file or the backup.</summary>
    public static Observable<Exception> OnSlotFailure => _onSlotFailure;

    public static string DefaultSaveDirectory => SaveFolders.GetDefaultSaveFolder();

    /// <summary>The root folder of the slots in use, not the folder of one slot.</summary>
    public string CurrentSaveDirectory => _saveDirectory;

    public bool DataLoadedAtLeastOnce { get; private set; }

    /// <summary>True from when a slot has loaded until the player leaves it.</summary>
    public bool IsPlaying { get; private set; }

    /// <summary>
    /// True while a slot that is to be loaded waits for the upload of the one that was left, for its own cloud copy, or for the player's
    /// choice at a conflict.
    /// </summary>
    public bool IsWaitingForCloud { get; private set; }

    /// <summary>Emits when a slot begins to load.</summary>
    public Observable<Unit> OnLoadStarted => _onLoadStarted;

    /// <summary>Emits when all holders have loaded a slot.</summary>
    public Observable<Unit> OnDataLoaded => _onDataLoaded;

    public Observable<string> OnSaveDeleted => _onSaveDeleted;

    private string Root => _saveDirectory.Length > 0 ? _saveDirectory : DefaultSaveDirectory;

    /// <summary>Loads the most recently played slot, or creates the first one.</summary>
    public void Load() => LoadFromRoot(DefaultSaveDirectory);

    public void LoadForSpecificUser(string userId) => LoadFromRoot(SaveFolders.GetUserRelatedSaveFolder(userId));

    /// <summary>Loads the most recently written slot in the folder, without changing <see cref="CurrentSaveDirectory"/>.</summary>
    public void LoadMostRecentFileFromDirectory(string saveDirectory) => LoadFromFullDirectory(GetMostRelevantSubDirectory(saveDirectory));

    public void LoadFromFullDirectory(string fullDirectory) =>
        LoadFromFullDirectory(fullDirectory, createIfNotExisting: true, skipCloudSaveCheck: false);

    public void LoadFromFullDirectory(string fullDirectory, bool createIfNotExisting, bool skipCloudSaveCheck)
    {
        var left = IsPlaying ? _loadedSlot : null;
        CloseSlot();
        _onLoadStarted.OnNext(default);
        if (!Directory.Exists(fullDirectory))
        {
            if (createIfNotExisting)
                LoadNewSlot(fullDirectory);
        }
        else if (_withLoadingScreenStart)
            _loading = StartRoutine(LoadBehindLoadingScreen(fullDirectory, skipCloudSaveCheck, left));
        else
            LoadingProcess(fullDirectory, skipCloudSaveCheck);
    }

    /// <summary>
    /// Ends what runs in the played slot and saves it there. Returns false if the device didn't take all of it. The holders keep the slot
    /// loaded, so that it can be uploaded or resumed.
    /// </summary>
    public bool LeaveSlot()
    {
        if (IsPlaying)
        {
            IsPlaying = false;
            _onSlotLeft.OnNext(default);
            _onSlotClosing.OnNext(default);
        }

        FinishWriting();
        return !BasicSaveData.HasFailedSaves && SlotBackup.IsCommitted;
    }

    /// <summary>Goes on in the slot that was left. Nothing is read again, because the files may lack what could not be saved.</summary>
    public void ResumeSlot()
    {
        if (_loadedSlot == null)
            return;

        IsPlaying = true;
        _onSlotResumed.OnNext(default);
    }

    public void StartNewGame() =>
        LoadFromFullDirectory(GenerateNewSaveSlot(Root), createIfNotExisting: true, skipCloudSaveCheck: true);

    /// <summary>Creates an empty slot of the current version and returns its folder.</summary>
    public string GenerateNewSaveSlot(string saveFolder)
    {
        var slot = $"{saveFolder}/{Utils.GenerateUniqueId()}";
        CreateSlot(slot);
        return slot;
    }

    public string[] GetSaveFilesPaths() =>
        Directory.Exists(Root) ? [.. Directory.EnumerateDirectories(Root).Select(Files.Normalise)] : [];

    public int GetSaveSlotNumber() => GetSaveFilesPaths().Length;

    /// <summary>Deletes a slot permanently; a folder that is not a slot is ignored. The holders keep what they have loaded.</summary>
    public void DeleteSave(string directory)
    {
        if (!IsBelowRoot(directory) || !Directory.Exists(directory))
            return;

        // Move the folder away first, so that no partial slot remains if the game is stopped during deletion.
        var removed = $"{Files.DataFolder}/Deleted";
        FileUtils.DeleteFolderAndItsContentIfExisting(removed);
        Directory.Move(directory, removed);
        FileUtils.DeleteFolderAndItsContentIfExisting(removed);
        _onSaveDeleted.OnNext(directory);
    }

    protected override void OnRegistered()
    {
        App.Quitting.Subscribe(_ => LeaveSlot()).AddTo(this);
        Disposable.Create(static () =>
        {
            FinishWriting();
            SlotBackup.Close();
        }).AddTo(this);
        _cloudSaveDisposable.AddTo(this);
        _cloudSaveConflictDisposable.AddTo(this);
        // The game may have been killed while a cloud copy was replacing a slot.
        BaseCloudSaveData.DeleteDownloadFileTempFolder();
    }

    protected override void OnLateUpdate()
    {
        if (Time.Unscaled >= _nextRepeat)
        {
            _nextRepeat = Time.Unscaled + RepeatPause;
            BasicSaveData.RepeatFailedSaves();
        }

        // Don't commit while some files of an action are written and others are not.
        if (!BasicSaveData.IsWaitingForSpace)
            TryWrite(static () => SlotBackup.CommitWhenQuiet());
    }

    /// <summary>Retries failed saves and commits the backup.</summary>
    private static void FinishWriting()
    {
        BasicSaveData.RepeatFailedSaves();
        if (!BasicSaveData.IsWaitingForSpace)
            TryWrite(SlotBackup.Commit);
    }

    /// <summary>Reports a write failure instead of throwing, because a slot that can't be written can still be played.</summary>
    private static void TryWrite(Action write)
    {
        try
        {
            write();
        }
        catch (Exception failure) when (Files.IsDeviceFault(failure))
        {
            _onSlotFailure.OnNext(failure);
        }
    }

    private bool IsBelowRoot(string directory) =>
        directory.Length > 0 && Files.Normalise(directory).StartsWith($"{Files.Normalise(Root)}/", StringComparison.Ordinal);

    private void LoadFromRoot(string root)
    {
        _saveDirectory = root;
        LoadFromFullDirectory(GetMostRelevantSubDirectory(root));
    }

    private string GetMostRelevantSubDirectory(string root)
    {
        Directory.CreateDirectory(root);
        return FileUtils.GetMostRecentlyEditedSubdirectory(root, recursive: false) ?? GenerateNewSaveSlot(root);
    }

    private void CreateSlot(string slot)
    {
        try
        {
            Directory.CreateDirectory(slot);
            _versioning.Value.RefreshVersionFile(slot);
        }
        catch (Exception failure) when (Files.IsDeviceFault(failure))
        {
            FileUtils.DeleteFolderAndItsContentIfExisting(slot);
            Report(failure, _noSlotText, canContactSupport: false);
            throw;
        }
    }

    /// <summary>Cancels any running load, and leaves and unloads the slot.</summary>
    private void CloseSlot()
    {
        _loading?.Stop();
        _cloudSaveDisposable.Disposable = _cloudSaveConflictDisposable.Disposable = null;
        LeaveSlot();
        SlotBackup.Close();
        foreach (var holder in _saveList.Value)
            holder.Unload();
        foreach (var variable in _slotVariables)
            variable.Reset();
        _loadedSlot = null;
        EndCloudCheck();
    }

    private IEnumerator<Wait> LoadBehindLoadingScreen(string slot, bool skipCloudSaveCheck, string? left)
    {
        yield return StartRoutine(ScreenFader.Instance.FadeOutAndFadeIn());
        LoadingScreen.Instance.StartLoading();
        // Otherwise the old place would go on behind the loading screen, and change the slot that loads.
        if (left != null)
            Scenes.OpenEmpty();

        // A slot that loads again without the check has just been replaced by its cloud copy.
        if (left != null && _cloudSaveData != null && !(left == slot && skipCloudSaveCheck))
        {
            var isUploading = IsWaitingForCloud = true;
            _cloudSaveDisposable.Disposable = _cloudSaveData.UploadNewsUnasked(left).Subscribe(static _ => { }, _ => isUploading = false);
            yield return Wait.Until(() => !isUploading);
        }

        LoadingProcess(slot, skipCloudSaveCheck);
    }

    private void LoadingProcess(string slot, bool skipCloudSaveCheck)
    {
        if (skipCloudSaveCheck || _cloudSaveData == null)
        {
            LoadExistingFiles(slot);
            return;
        }

        // Before the files are compared with the cloud copy.
        TryWrite(() => SlotBackup.Restore(slot));
        IsWaitingForCloud = true;
        _cloudSaveData.Load(slot);
        _cloudSaveConflictDisposable.Disposable = _cloudSaveData.OnLocalSlotKept.Subscribe(_ => LoadExistingFiles(slot));
        _cloudSaveDisposable.Disposable = _cloudSaveData.DownloadFromTheCloud(slot, force: false).OnOutcome(
            result => LoadAfterCloudCheck(slot, result.Status == CloudSaveDownloadStatus.CloudDataMalformed ? new InvalidDataException() : null),
            failure => LoadAfterCloudCheck(slot, failure));
    }

    /// <summary>
    /// Allows saving again. A download that replaced the slot leaves it prevented, so that holders with the old state don't
    /// overwrite the new files.
    /// </summary>
    private void EndCloudCheck()
    {
        IsWaitingForCloud = false;
        BasicSaveData.PreventSaving(false);
    }

    private void LoadAfterCloudCheck(string slot, Exception? failure)
    {
        if (failure != null)
            Report(failure, _cloudSaveDownloadErrorText, canContactSupport: true);
        _cloudSaveConflictDisposable.Disposable = null;
        // There still are some if the cloud check couldn't reach the copy.
        TryWrite(() => _cloudSaveData?.ReplaceDamagedRecords(slot, copy: null));
        LoadExistingFiles(slot);
    }

    private static void Report(Exception failure, GameText? text, bool canContactSupport) => ErrorManager.Instance.NotifyError(new BasicError(
        ErrorDuringLoadingGenericCode, text?.WithFailure(failure) ?? failure.Message, canContactSupport));

    private void LoadNewSlot(string slot)
    {
        CreateSlot(slot);
        TryWrite(() => SlotBackup.Open(slot));
        LoadHolders(slot);
    }

    private void LoadExistingFiles(string slot)
    {
        EndCloudCheck();
        if (_cloudSaveData == null)
            RepairAndLoad(slot);
        else
            _cloudSaveData.KeepInStep(slot, () => RepairAndLoad(slot));
    }

    /// <summary>The version file is updated last, so that migration and repair still see the slot's old version.</summary>
    private void RepairAndLoad(string slot)
    {
        TryWrite(() => SlotBackup.Open(slot));
        _versioning.Value.VersioningCheck(slot);
        _integrityChecker.Value.CheckIntegrity(slot);
        TryWrite(SlotBackup.Commit);
        LoadHolders(slot);
        TryWrite(() => _versioning.Value.RefreshVersionFile(slot));
    }

    private void LoadHolders(string slot)
    {
        foreach (var holder in _saveList.Value.OrderByDescending(holder => holder.LoadPriority))
            holder.Load(slot);

        (_loadedSlot, IsPlaying, DataLoadedAtLeastOnce) = (slot, true, true);
        _onDataLoaded.OnNext(default);
    }
}
