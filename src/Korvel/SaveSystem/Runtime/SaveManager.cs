using ErrorSystem;
using Tools;
using UITools;

namespace SaveSystem;

/// <summary>
/// Knows the save slots, which are folders below one root, and brings one of them into all save holders:
/// the one played last when the game starts, another one or a new one when the player wants that.
/// </summary>
public sealed class SaveManager : Singleton<SaveManager>
{
    public const int ErrorDuringLoadingGenericCode = 10;

    /// <summary>Seconds between two attempts to repeat failed saves.</summary>
    private const double RepeatPause = 3;

    private static Subject<Unit> _onSlotClosing = new();
    private static Subject<Exception> _onSlotFailure = new();

    [Authored] private SaveDataList _saveList = null!;
    [Authored] private BaseSaveIntegrityChecker _integrityChecker = null!;
    [Authored] private BaseVersioning _versioning = null!;
    [Authored] private bool _withLoadingScreenStart;
    /// <summary>Without it no slot has a copy elsewhere.</summary>
    [Authored] private BaseCloudSaveData? _cloudSaveData;
    /// <summary>"#ERROR" in it is replaced by what went wrong.</summary>
    [Authored] private GameText? _cloudSaveDownloadErrorText;
    /// <summary>Told when no slot can be made; "#ERROR" as above.</summary>
    [Authored] private GameText? _noSlotText;
    /// <summary>Shared values that describe the loaded slot, so they begin afresh with the next one.</summary>
    [Authored] private IResettable[] _slotVariables = [];

    private readonly Subject<Unit> _onDataLoaded = new();
    private readonly Subject<string> _onSaveDeleted = new();
    private readonly SerialDisposable _cloudSaveDisposable = new(), _cloudSaveConflictDisposable = new();
    private string _saveDirectory = "";
    private Routine? _loading;
    private double _nextRepeat;

    static SaveManager() => Engine.OnReset(() => (_onSlotClosing, _onSlotFailure) = (new(), new()));

    /// <summary>Before the holders of a slot forget it: the last moment to save into it.</summary>
    public static Observable<Unit> OnSlotClosing => _onSlotClosing;

    /// <summary>Each failure to write a file of the slot that belongs to no holder: its version, or the backup.</summary>
    public static Observable<Exception> OnSlotFailure => _onSlotFailure;

    public static string DefaultSaveDirectory => SaveFolders.GetDefaultSaveFolder();

    /// <summary>The folder that holds the slots in use, not a slot.</summary>
    public string CurrentSaveDirectory => _saveDirectory;

    public bool DataLoadedAtLeastOnce { get; private set; }

    /// <summary>True while a slot that is to be loaded waits for its cloud copy, or for the player's choice at a conflict.</summary>
    public bool IsWaitingForCloud { get; private set; }

    /// <summary>A slot is in all holders.</summary>
    public Observable<Unit> OnDataLoaded => _onDataLoaded;

    public Observable<string> OnSaveDeleted => _onSaveDeleted;

    private string Root => _saveDirectory.Length > 0 ? _saveDirectory : DefaultSaveDirectory;

    /// <summary>Goes on with the slot that was played last, or begins the first one.</summary>
    public void Load() => LoadFromRoot(DefaultSaveDirectory);

    public void LoadForSpecificUser(string userId) => LoadFromRoot(SaveFolders.GetUserRelatedSaveFolder(userId));

    /// <summary>Loads the slot below the folder that was written last; the slots in use stay those of the current root.</summary>
    public void LoadMostRecentFileFromDirectory(string saveDirectory) => LoadFromFullDirectory(GetMostRelevantSubDirectory(saveDirectory));

    public void LoadFromFullDirectory(string fullDirectory) =>
        LoadFromFullDirectory(fullDirectory, createIfNotExisting: true, skipCloudSaveCheck: false);

    public void LoadFromFullDirectory(string fullDirectory, bool createIfNotExisting, bool skipCloudSaveCheck)
    {
        CloseSlot();
        if (!Directory.Exists(fullDirectory))
        {
            if (createIfNotExisting)
                LoadNewSlot(fullDirectory);
        }
        else if (_withLoadingScreenStart)
            _loading = StartRoutine(LoadBehindLoadingScreen(fullDirectory, skipCloudSaveCheck));
        else
            LoadingProcess(fullDirectory, skipCloudSaveCheck);
    }

    public void StartNewGame() =>
        LoadFromFullDirectory(GenerateNewSaveSlot(Root), createIfNotExisting: true, skipCloudSaveCheck: true);

    /// <summary>Makes an empty slot of the current version and gives its folder.</summary>
    public string GenerateNewSaveSlot(string saveFolder)
    {
        var slot = $"{saveFolder}/{Utils.GenerateUniqueId()}";
        CreateSlot(slot);
        return slot;
    }

    public string[] GetSaveFilesPaths() =>
        Directory.Exists(Root) ? [.. Directory.EnumerateDirectories(Root).Select(Files.Normalise)] : [];

    public int GetSaveSlotNumber() => GetSaveFilesPaths().Length;

    /// <summary>Removes a slot for good; any folder that is none is left alone. The holders keep what they have loaded.</summary>
    public void DeleteSave(string directory)
    {
        if (!IsBelowRoot(directory) || !Directory.Exists(directory))
            return;

        // It leaves the slots as a whole: half a slot must not remain when the game is stopped meanwhile.
        var removed = $"{Files.DataFolder}/Deleted";
        FileUtils.DeleteFolderAndItsContentIfExisting(removed);
        Directory.Move(directory, removed);
        FileUtils.DeleteFolderAndItsContentIfExisting(removed);
        _onSaveDeleted.OnNext(directory);
    }

    protected override void OnRegistered()
    {
        Disposable.Create(FinishWriting).AddTo(this);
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

        // With some files of an action written and others not, the slot is not in a state worth keeping.
        if (!BasicSaveData.IsWaitingForSpace)
            TryWrite(static () => SlotBackup.CommitWhenQuiet());
    }

    /// <summary>The last chance for the slot's files, before another slot loads or the game ends.</summary>
    private static void FinishWriting()
    {
        BasicSaveData.RepeatFailedSaves();
        if (!BasicSaveData.IsWaitingForSpace)
            TryWrite(SlotBackup.Commit);
        SlotBackup.Close();
    }

    /// <summary>A slot that can't be written can still be played.</summary>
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
            _versioning.RefreshVersionFile(slot);
        }
        catch (Exception failure) when (Files.IsDeviceFault(failure))
        {
            FileUtils.DeleteFolderAndItsContentIfExisting(slot);
            Report(failure, _noSlotText, canContactSupport: false);
            throw;
        }
    }

    /// <summary>Ends whatever was loading or loaded.</summary>
    private void CloseSlot()
    {
        _loading?.Stop();
        _cloudSaveDisposable.Disposable = _cloudSaveConflictDisposable.Disposable = null;
        _onSlotClosing.OnNext(default);
        FinishWriting();
        foreach (var holder in _saveList.Value)
            holder.Unload();
        foreach (var variable in _slotVariables)
            variable.Reset();
        EndCloudCheck();
    }

    private IEnumerator<Wait> LoadBehindLoadingScreen(string slot, bool skipCloudSaveCheck)
    {
        yield return StartRoutine(ScreenFader.Instance.FadeOutAndFadeIn());
        LoadingScreen.Instance.StartLoading();
        LoadingProcess(slot, skipCloudSaveCheck);
    }

    private void LoadingProcess(string slot, bool skipCloudSaveCheck)
    {
        TryWrite(() => SlotBackup.Restore(slot));
        if (skipCloudSaveCheck || _cloudSaveData == null)
        {
            LoadExistingFiles(slot);
            return;
        }

        IsWaitingForCloud = true;
        _cloudSaveData.Load(slot);
        _cloudSaveConflictDisposable.Disposable = LocalSlotChosen(_cloudSaveData).Subscribe(_ => LoadExistingFiles(slot));
        _cloudSaveDisposable.Disposable = _cloudSaveData.DownloadFromTheCloud(slot, force: false).OnOutcome(
            result => LoadAfterCloudCheck(slot, result.Status == CloudSaveDownloadStatus.CloudDataMalformed ? new InvalidDataException() : null),
            failure => LoadAfterCloudCheck(slot, failure));
    }

    /// <summary>A download that has replaced the slot leaves saving prevented, so that no holder of the old state writes into it.</summary>
    private void EndCloudCheck()
    {
        IsWaitingForCloud = false;
        BasicSaveData.PreventSaving(false);
    }

    /// <summary>Once, when there is a conflict and the player keeps the local slot; nothing when the copy wins, which is loaded by who downloads it.</summary>
    private static Observable<Unit> LocalSlotChosen(BaseCloudSaveData cloud) =>
        cloud.OnConflictSpotted
            .Take(1)
            .SelectMany(_ => Observable.Merge(
                    cloud.OnConflictIgnored.Select(static _ => true),
                    cloud.OnSaveDataUploaded.Select(static _ => true),
                    cloud.OnConflictResolved.Select(static _ => false))
                .Take(1))
            .Where(static isLocal => isLocal)
            .AsUnitObservable();

    private void LoadAfterCloudCheck(string slot, Exception? failure)
    {
        if (failure != null)
            Report(failure, _cloudSaveDownloadErrorText, canContactSupport: true);
        _cloudSaveConflictDisposable.Disposable = null;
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

    /// <summary>Migration and repair find the slot as its last version left it, so the version file changes at the very end.</summary>
    private void LoadExistingFiles(string slot)
    {
        EndCloudCheck();
        TryWrite(() => SlotBackup.Open(slot));
        _versioning.VersioningCheck(slot);
        _integrityChecker.CheckIntegrity(slot);
        TryWrite(SlotBackup.Commit);
        LoadHolders(slot);
        TryWrite(() => _versioning.RefreshVersionFile(slot));
    }

    private void LoadHolders(string slot)
    {
        foreach (var holder in _saveList.Value.OrderByDescending(holder => holder.LoadPriority))
            holder.Load(slot);

        DataLoadedAtLeastOnce = true;
        _onDataLoaded.OnNext(default);
    }
}
