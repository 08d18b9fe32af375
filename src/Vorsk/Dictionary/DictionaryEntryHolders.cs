using Tools;

/// <summary>Holds the word for the views on its object and its children.</summary>
public sealed class DictionaryEntryDataContainer : ReactivePropertyDataContainer<DictionaryEntry?>;

/// <summary>A word shared between scenes.</summary>
public sealed class DictionaryEntryVariable : ReactiveVariable<DictionaryEntry?>;

/// <summary>A word shared between scenes; notifies on every assignment, even of the same word.</summary>
public sealed class ReactiveDictionayEntryDataHolder : DataAsset
{
    private readonly ReactiveValue<DictionaryEntry?> _dictionaryEntry = new();

    public ReadOnlyReactiveValue<DictionaryEntry?> DictionaryEntry => _dictionaryEntry;

    public void SetValue(DictionaryEntry? entry) => _dictionaryEntry.SetValue(entry, forceNotify: true);
}

/// <summary>The words that the player has picked.</summary>
public sealed class DictionaryEntryListDataContainer : PickedListDataContainer<DictionaryEntry>
{
    protected override bool AreSame(DictionaryEntry first, DictionaryEntry second) => first.Key == second.Key;
}

/// <summary>Puts the authored word into the container on its object.</summary>
public sealed class DictionaryEntryInitializer : Component
{
    [Authored] private string _key = "";
    [Authored] private JapaneseWordDictionary _dictionary = null!;

    private bool _init;

    protected override void OnCreated()
    {
        if (_key.Length > 0)
            Init();
    }

    protected override void OnStarted()
    {
        if (!_init)
            Init();
    }

    private void Init()
    {
        this.Get<DictionaryEntryDataContainer>()!.SetValue(_dictionary.Get(_key));
        _init = true;
    }
}
