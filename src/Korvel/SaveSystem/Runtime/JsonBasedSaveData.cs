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
    /// <summary>What the holder takes when its slot has no file.</summary>
    [Authored] private T _defaultValue = new();

    public override int LoadPriority => _loadPriority;

    public virtual string SaveFileName => _saveFileName;

    /// <summary>For records that hold colours.</summary>
    protected virtual bool UseEngineJsonSerialization => false;

    /// <summary>A copy of the authored default, which nobody can change by changing the record.</summary>
    public T GetDefaultValue() =>
        JsonFileHelper.Deserialize<T>(JsonFileHelper.Serialize(_defaultValue, UseEngineJsonSerialization), UseEngineJsonSerialization)!;

    public string GetFullPath(string saveFolder) => $"{saveFolder}/{SaveFileName}{Extension}";

    /// <summary>
    /// The record of this kind in any slot, or null when it has none. Touches nothing of the loaded slot.
    /// A file that is there but holds no such record is an exception.
    /// </summary>
    public T? ReadData(string saveDirectory) =>
        JsonFileHelper.Load<T>(GetFullPath(saveDirectory), _isCrypted, UseEngineJsonSerialization);

    /// <summary>The record of this kind in any slot, or null when it has none that can be read: for lists of slots.</summary>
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

    /// <summary>Writes a record of this kind into any slot, which is created when it is missing.</summary>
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

    /// <summary>Takes the record into the live state, which may keep parts of it.</summary>
    protected abstract void Load(T data);

    /// <summary>The record of the live state. It is written at once, so it may share collections with it.</summary>
    protected abstract T ToSerializableData();

    protected virtual void JustAfterLoadProcess(bool hadNoData) { }
}
