namespace SaveSystem;

public sealed class JsonStringDictionarySerializableData
{
    [Authored] public Dictionary<string, string>? D = [];
}

/// <summary>Saves arbitrary strings by key, for data that needs no holder of its own.</summary>
public sealed class JsonStringDictionarySavedData : JsonBasedSaveData<JsonStringDictionarySerializableData>
{
    private readonly Dictionary<string, string> _keyValues = [];
    private readonly Subject<string> _onSet = new();

    /// <summary>Emits the key of each value that is set.</summary>
    public Observable<string> OnSet => _onSet;

    public bool Contains(string key) => _keyValues.ContainsKey(key);

    public string? Get(string key) => _keyValues.GetValueOrDefault(key);

    public void Set(string key, string value, bool save)
    {
        _keyValues[key] = value;
        _onSet.OnNext(key);
        if (save)
            Save();
    }

    protected override void ClearContent() => _keyValues.Clear();

    protected override void Load(JsonStringDictionarySerializableData data)
    {
        foreach (var (key, value) in data.D ?? [])
            _keyValues[key] = value;
    }

    protected override JsonStringDictionarySerializableData ToSerializableData() => new() { D = _keyValues };
}
