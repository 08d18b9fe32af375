namespace Tools;

/// <summary>The entries of one table by key. When marked dirty, for example by a language change, it is rebuilt on the next access.</summary>
public class DictionaryDataVariable : DataAsset
{
    [Authored] private CSVDictionaryData? _source;

    private readonly ReactiveValue<bool> _isDirty = new();
    private IReadOnlyDictionary<string, object>? _dictionary;
    private IDisposable? _sourceChanges;
    private bool _isOutdated;
    private bool _isMarking;

    public IReadOnlyDictionary<string, object> Dictionary
    {
        get
        {
            if (_dictionary == null || _isOutdated)
            {
                Refresh();
                _isOutdated = false;
                ShowClean();
            }

            return _dictionary!;
        }
    }

    /// <summary>True from being marked dirty until the next access.</summary>
    public bool IsDirty => _isDirty.Value;

    public ReadOnlyReactiveValue<bool> IsDirtyProperty => _isDirty;

    /// <summary>True when a change of the language marks it as dirty: its table has a column for each language.</summary>
    public virtual bool FollowsLanguage => _source is CSVLocalizedDictionaryData;

    public IEnumerable<string> Keys => Dictionary.Keys;

    public IEnumerable<object> Values => Dictionary.Values;

    public void MarkAsDirty()
    {
        _isOutdated = true;
        _isMarking = true;
        _isDirty.Value = true;
        _isMarking = false;
        OnMarkedAsDirty();
        ShowClean();
    }

    /// <summary>Rebuilds the dictionary now, whether or not it is dirty.</summary>
    public void Refresh() => _dictionary = _source?.GenerateEntries() ?? new Dictionary<string, object>();

    public bool Contains(string key) => Dictionary.ContainsKey(key);

    public IEnumerable<T> GetValues<T>() => Values.Cast<T>();

    /// <summary>The entry, or the default of its type.</summary>
    public T? Get<T>(string key) => Dictionary.TryGetValue(key, out var entry) ? (T)entry : default;

    /// <summary>Override to clear anything derived from the entries.</summary>
    protected virtual void OnMarkedAsDirty() { }

    protected override void OnLoaded()
    {
        _sourceChanges = _source?.Changed.Subscribe(_ => MarkAsDirty());
        if (_dictionary != null)
            MarkAsDirty();
    }

    protected override void OnUnloaded() => _sourceChanges?.Dispose();

    /// <summary>Clears the dirty flag, but not while it is still being announced, because some subscribers read the dictionary immediately.</summary>
    private void ShowClean()
    {
        if (!_isOutdated && !_isMarking)
            _isDirty.Value = false;
    }
}
