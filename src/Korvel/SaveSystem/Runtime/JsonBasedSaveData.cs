namespace SaveSystem;

/// <summary>A holder whose state is one record in one file of the slot. The record's public fields are the file format.</summary>
public abstract class JsonBasedSaveData<T> : BasicSaveData where T : class, new()
{
    public const string Extension = ".data";

    [Authored] private string _saveFileName = null!;
    /// <summary>The file holds the Base64 text of the JSON, not the JSON itself.</summary>
    [Authored] private bool _isCrypted = true;
    [Authored] private int _loadPriority;
    [Authored] private bool _displaySaveFeedback = true;
    [Authored] private bool _enableLog = true;
    /// <summary>The data used when the slot has no file.</summary>
    [Authored] private T _defaultValue = new();

    public override int LoadPriority => _loadPriority;

    public virtual string SaveFileName => _saveFileName;

    /// <summary>For records that hold colours.</summary>
    protected virtual bool UseEngineJsonSerialization => false;

    /// <summary>A deep copy of the authored default, so that changing it doesn't affect the original.</summary>
    public T GetDefaultValue() =>
        JsonFileHelper.Deserialize<T>(JsonFileHelper.Serialize(_defaultValue, UseEngineJsonSerialization), UseEngineJsonSerialization)!;

    public string GetFullPath(string saveFolder) => $"{saveFolder}/{SaveFileName}{Extension}";

    /// <summary>
    /// Reads this holder's record from any slot, without changing the loaded state. Null if there is no file; throws if the file
    /// is invalid.
    /// </summary>
    public T? ReadData(string saveDirectory) =>
        JsonFileHelper.Load<T>(GetFullPath(saveDirectory), _isCrypted, UseEngineJsonSerialization);

    /// <summary>Like <see cref="ReadData"/>, but returns null for an unreadable file. For lists of slots.</summary>
    public T? FindData(string saveDirectory)
    {
        try
        {
            return ReadData(saveDirectory);
        }
        catch (Exception exception)
        {
            Log.Warning($"{GetFullPath(saveDirectory)} can't be read: {exception.Message}");
            return null;
        }
    }

    /// <summary>Writes this holder's record into any slot, creating the folder if necessary.</summary>
    public void WriteData(string saveDirectory, T? data)
    {
        Directory.CreateDirectory(saveDirectory);
        JsonFileHelper.WriteJson(data, GetFullPath(saveDirectory), _isCrypted, UseEngineJsonSerialization, _enableLog);
    }

    public void WriteWithDefaultValue(string saveDirectory) => WriteData(saveDirectory, _defaultValue);

    public override string ReadSaveFileContent(string saveFolder) =>
        JsonFileHelper.ReadJson(GetFullPath(saveFolder), _isCrypted) ?? "";

    public override bool SaveFileExists(string saveFolder) => File.Exists(GetFullPath(saveFolder));

    public override bool CanDisplaySavefeedback() => _displaySaveFeedback;

    public override void LoadDefaultData() => Load(GetDefaultValue());

    protected sealed override void SaveProcess(string saveFolder) => WriteData(saveFolder, ToSerializableData());

    protected sealed override void LoadProcess(string saveFolder)
    {
        ClearContent();
        try
        {
            var record = ReadData(saveFolder);
            if (record == null)
                LoadDefaultData();
            else
                Load(record);
            JustAfterLoadProcess(hadNoData: record == null);
        }
        catch
        {
            UnreadableFiles.Add(GetFullPath(saveFolder));
            throw;
        }
    }

    /// <summary>Loads the record into the live state, which may keep references to its parts.</summary>
    protected abstract void Load(T data);

    /// <summary>Creates a record of the live state. It is written immediately, so it may share collections with that state.</summary>
    protected abstract T ToSerializableData();

    protected virtual void JustAfterLoadProcess(bool hadNoData) { }
}
