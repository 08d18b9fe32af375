namespace SaveSystem;

/// <summary>
/// A holder of one kind of state that belongs to the current save slot. The save manager loads it from the slot's folder;
/// from then on it writes its whole file whenever its owner saves.
/// </summary>
public abstract class BasicSaveData : DataAsset
{
    /// <summary>The holders whose last save wrote nothing, and whether that was for lack of space.</summary>
    private static readonly Dictionary<BasicSaveData, bool> Unsaved = [];

    private static bool _preventAnySave;
    private static Subject<(BasicSaveData Holder, Exception Exception)> _saveException = new(), _loadException = new();

    private readonly ReactiveValue<bool> _isSaving = new(), _isLoading = new();
    private readonly Subject<Unit> _onDataLoaded = new(), _onDataUnload = new();
    private string _saveDirectory = "";

    static BasicSaveData() => Engine.OnReset(() =>
    {
        (_preventAnySave, _saveException, _loadException) = (false, new(), new());
        Unsaved.Clear();
    });

    /// <summary>Emits every failed save of any holder.</summary>
    public static Observable<(BasicSaveData Holder, Exception Exception)> SaveExceptionObservable => _saveException;

    /// <summary>Emits every failed load of any holder; that holder continues with its default data.</summary>
    public static Observable<(BasicSaveData Holder, Exception Exception)> LoadExceptionObservable => _loadException;

    /// <summary>True while a change is unsaved because the disk is full.</summary>
    internal static bool IsWaitingForSpace => Unsaved.ContainsValue(true);

    /// <summary>True while a change is unsaved because the device refuses it, not because the slot's files are being replaced.</summary>
    internal static bool HasFailedSaves => Unsaved.Count > 0 && !_preventAnySave;

    public ReadOnlyReactiveValue<bool> IsSaving => _isSaving;

    public ReadOnlyReactiveValue<bool> IsLoading => _isLoading;

    /// <summary>Emits after every load, whether from the file or from the default data.</summary>
    public Observable<Unit> OnDataLoaded => _onDataLoaded;

    public Observable<Unit> OnDataUnload => _onDataUnload;

    /// <summary>Holders with a higher number load earlier.</summary>
    public abstract int LoadPriority { get; }

    /// <summary>While set, no holder saves. Used while the slot's files are being replaced.</summary>
    public static void PreventSaving(bool prevent) => _preventAnySave = prevent;

    /// <summary>Retries the failed saves, without publishing their failures again.</summary>
    internal static void RepeatFailedSaves()
    {
        if (Unsaved.Count > 0 && !_preventAnySave)
            foreach (var holder in Unsaved.Keys.ToArray())
                holder.Write();
    }

    /// <summary>The text of the holder's file, for display.</summary>
    public abstract string ReadSaveFileContent(string saveFolder);

    public abstract bool SaveFileExists(string saveFolder);

    /// <summary>Whether the save indicator is shown for this holder's saves.</summary>
    public abstract bool CanDisplaySavefeedback();

    /// <summary>Loads the initial state of a new slot.</summary>
    public abstract void LoadDefaultData();

    /// <summary>Loads the holder from a slot's folder. Returns false if its file could not be read and the default data was loaded instead.</summary>
    public bool Load(string directory)
    {
        _isLoading.Value = true;
        ClearContent();
        SetSaveFolder(directory);
        try
        {
            LoadProcess(directory);
        }
        catch (Exception exception)
        {
            FallBackToDefault(exception);
            return false;
        }

        FinishLoading();
        return true;
    }

    /// <summary>Reports the loaded data as unusable and loads the default data, as after any failed load.</summary>
    public void FallBackToDefault(Exception exception)
    {
        PublishLoadFailure(exception);
        ClearContent();
        LoadDefaultData();
        FinishLoading();
    }

    /// <summary>Writes the holder's file now; false when nothing was written. The state stays in memory, and the save is repeated later.</summary>
    public bool Save()
    {
        if (!IsInitialized())
        {
            _isSaving.Value = false;
            return false;
        }

        if (_preventAnySave)
        {
            Unsaved.TryAdd(this, false);
            return false;
        }

        _isSaving.Value = true;
        var failure = Write();
        _isSaving.Value = false;
        if (failure != null)
            PublishSaveFailure(failure);
        return failure == null;
    }

    /// <summary>Reports a file that could not be read, without interrupting the caller.</summary>
    public void PublishLoadFailure(Exception exception) => _loadException.OnNext((this, exception));

    /// <summary>Reports a file that could not be written outside <see cref="Save"/>.</summary>
    public void PublishSaveFailure(Exception exception) => _saveException.OnNext((this, exception));

    /// <summary>Clears the slot's folder and the loaded state.</summary>
    public void Unload()
    {
        SetSaveFolder("");
        ClearContent();
        _onDataUnload.OnNext(default);
    }

    /// <summary>Points the holder at a slot without loading it.</summary>
    public void SetSaveFolder(string directory)
    {
        _saveDirectory = directory;
        Unsaved.Remove(this);
    }

    public string GetCurrentSaveDirectory() => _saveDirectory;

    public bool IsInitialized() => _saveDirectory.Length > 0;

    /// <summary>Resets the live state to what it is before any slot is loaded.</summary>
    protected abstract void ClearContent();

    protected abstract void SaveProcess(string saveFolder);

    protected abstract void LoadProcess(string saveFolder);

    private Exception? Write()
    {
        try
        {
            SaveProcess(_saveDirectory);
            Unsaved.Remove(this);
            return null;
        }
        catch (Exception exception)
        {
            Unsaved[this] = Files.IsDiskFull(exception);
            return exception;
        }
    }

    private void FinishLoading()
    {
        _isLoading.Value = false;
        _onDataLoaded.OnNext(default);
    }
}
