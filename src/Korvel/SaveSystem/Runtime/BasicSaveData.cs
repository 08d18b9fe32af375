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

    /// <summary>Every failed save of any holder.</summary>
    public static Observable<(BasicSaveData Holder, Exception Exception)> SaveExceptionObservable => _saveException;

    /// <summary>Every failed load of any holder, which goes on with its default.</summary>
    public static Observable<(BasicSaveData Holder, Exception Exception)> LoadExceptionObservable => _loadException;

    /// <summary>True while the files of the slot lack a change because the disk is full.</summary>
    internal static bool IsWaitingForSpace => Unsaved.ContainsValue(true);

    public ReadOnlyReactiveValue<bool> IsSaving => _isSaving;

    public ReadOnlyReactiveValue<bool> IsLoading => _isLoading;

    /// <summary>After every load, whether the file was read or the default took its place.</summary>
    public Observable<Unit> OnDataLoaded => _onDataLoaded;

    public Observable<Unit> OnDataUnload => _onDataUnload;

    /// <summary>Holders with a higher number load earlier.</summary>
    public abstract int LoadPriority { get; }

    /// <summary>While it is raised, no holder saves: somebody else is replacing the files of the slot.</summary>
    public static void PreventSaving(bool prevent) => _preventAnySave = prevent;

    /// <summary>Repeats the saves that wrote nothing. Their failures have been published, and are not published again.</summary>
    internal static void RepeatFailedSaves()
    {
        if (Unsaved.Count > 0 && !_preventAnySave)
            foreach (var holder in Unsaved.Keys.ToArray())
                holder.Write();
    }

    /// <summary>The text of the holder's file, for people to read.</summary>
    public abstract string ReadSaveFileContent(string saveFolder);

    public abstract bool SaveFileExists(string saveFolder);

    /// <summary>Whether the player is told of this holder's saves.</summary>
    public abstract bool CanDisplaySavefeedback();

    /// <summary>Takes the state with which a new slot begins.</summary>
    public abstract void LoadDefaultData();

    /// <summary>Loads the holder from a slot's folder; false when its file could not be read, so that it has its default now.</summary>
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

    /// <summary>Reports what was loaded as unusable, and goes on with the default as after any failed load.</summary>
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

    /// <summary>Reports a file that could not be read, for whoever can go on without it.</summary>
    public void PublishLoadFailure(Exception exception) => _loadException.OnNext((this, exception));

    /// <summary>Reports a file that could not be written outside <see cref="Save"/>.</summary>
    public void PublishSaveFailure(Exception exception) => _saveException.OnNext((this, exception));

    /// <summary>Forgets the slot and everything that belongs to it.</summary>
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

    /// <summary>Leaves the live state as it is before any slot is loaded.</summary>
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
