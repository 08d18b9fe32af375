/// <summary>The conjugated forms of all words of one conjugation table, by their own keys.</summary>
public sealed class ConjugatedEntriesDictionaryVariable : DataAsset
{
    [Authored] private Lazy<ConjugableDictionaryVariable> _conjugableDictionaryVariable = null!;
    [Authored] private JapaneseWordDictionary _japaneseWordDictionary = null!;

    private Dictionary<string, ConjugatedEntry>? _dictionary;
    private bool _isDirty;

    /// <summary>
    /// Built on the first read, and again on the first read after MarkAsDirty. A rebuild creates a
    /// new Dictionary, so a reference kept from before goes on showing the old forms.
    /// </summary>
    public IReadOnlyDictionary<string, ConjugatedEntry> Dictionary
    {
        get
        {
            if (_dictionary == null || _isDirty)
                Build();
            return _dictionary!;
        }
    }

    public IEnumerable<ConjugatedEntry> Values => Dictionary.Values;

    public char DictionaryTag => _conjugableDictionaryVariable.Value.DictionaryTag;

    /// <summary>Makes the next lookup rebuild the dictionary.</summary>
    public void MarkAsDirty() => _isDirty = true;

    public ConjugatedEntry? Get(string key) => Dictionary.GetValueOrDefault(key);

    private void Build()
    {
        _dictionary = [];
        _isDirty = false;
        // Keeps only words whose conjugation carries this asset's DictionaryTag, and skips those
        // that the word table already lists conjugated. If two forms share a key, the one visited
        // later replaces the earlier.
        foreach (var entry in _japaneseWordDictionary.GetValues<DictionaryEntry>())
            if (entry.ConjugableEntry is { } conjugable && !entry.IsAlreadyConjugated && conjugable.DictionaryTag == DictionaryTag)
                foreach (var form in conjugable.ConjugatedFormsDict.Values)
                    _dictionary[form.Key] = form;
    }
}
