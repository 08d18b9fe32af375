using Tools;

namespace SaveSystem;

public sealed class OptionDictionarySerializableData
{
    [Authored] public Dictionary<string, OptionDictionarySerializable>? D = [];
}

public sealed class OptionDictionarySerializable
{
    [Authored] public string V = "";
    [Authored] public OptionType T;
}

/// <summary>
/// Saves the player's options in the slot. Loading applies the saved values to the options; after that, option changes are
/// recorded here.
/// </summary>
public sealed class OptionsSavedData : JsonBasedSaveData<OptionDictionarySerializableData>
{
    private readonly Dictionary<string, OptionDictionarySerializable> _keyValues = [];
    private readonly SerialDisposable _changes = new(), _registrations = new();

    /// <summary>Stores the value of an option; an existing entry keeps its type.</summary>
    public void Set(string key, string value, OptionType type)
    {
        if (!_keyValues.TryGetValue(key, out var option))
            _keyValues.Add(key, new OptionDictionarySerializable { V = value, T = type });
        else if (option.V == value)
            return;
        else
            option.V = value;
        Save();
    }

    public override void LoadDefaultData()
    {
        base.LoadDefaultData();
        Follow();
    }

    protected override void OnUnloaded() => StopFollowing();

    protected override void ClearContent()
    {
        StopFollowing();
        _keyValues.Clear();
    }

    protected override void Load(OptionDictionarySerializableData data)
    {
        foreach (var (key, option) in data.D ?? [])
            _keyValues[key] = option;
    }

    protected override OptionDictionarySerializableData ToSerializableData() => new() { D = _keyValues };

    protected override void JustAfterLoadProcess(bool hadNoData) => Follow();

    /// <summary>Applies the saved values before subscribing, so that they are not recorded as changes.</summary>
    private void Follow()
    {
        StopFollowing();
        var options = OptionsManager.Instance;
        foreach (var (key, option) in _keyValues)
            options.SetOptionValue(key, option.V, option.T);

        _changes.Disposable = options.OnOptionChanged.Subscribe(OnOptionChanged);
        _registrations.Disposable = options.OnOptionRegistered.Subscribe(OnOptionChanged);
    }

    private void StopFollowing() => _changes.Disposable = _registrations.Disposable = null;

    private void OnOptionChanged(BaseOption option)
    {
        if (!option.OnlyForThisDevice)
            Set(option.Key, option.GetOptionValue(), option.Type);
        else if (_keyValues.Remove(option.Key))
            Save();
    }
}
