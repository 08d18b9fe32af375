/// <summary>Holds a word list: all words, the filtered words, and the selected word.</summary>
public sealed class WordListDataContainer : Component
{
    /// <summary>Used to create a filter when its object has none. With neither, the words are not filtered or sorted.</summary>
    [Authored] private LearningWordsSaveDataHolder? _wordsDueDate;
    [Authored] private bool _selectFirstWord = true;

    private readonly ReactiveValue<DictionaryEntry[]?> _fullWordList = new();
    private readonly ReactiveValue<DictionaryEntry[]?> _wordList = new();
    private readonly ReactiveValue<DictionaryEntry?> _selectedWord = new();
    private DictionaryEntryFilter? _filter;
    /// <summary>
    /// Wiring happens once, from OnCreated or from an earlier SetWordList, whichever comes first; a
    /// second run would subscribe twice.
    /// </summary>
    private bool _isFilterWired;

    public ReadOnlyReactiveValue<DictionaryEntry[]?> FullWordList => _fullWordList;

    public ReadOnlyReactiveValue<DictionaryEntry[]?> WordList => _wordList;

    public ReadOnlyReactiveValue<DictionaryEntry?> SelectedWord => _selectedWord;

    public void SetWordList(DictionaryEntry[]? entries)
    {
        WireFilter();
        // The full list is published before the filtered one, so listeners to the occurring filter
        // values are served first.
        _fullWordList.Value = entries;
        Refresh();
    }

    public void SelectWord(DictionaryEntry? entry, bool forceNotify = false) => _selectedWord.SetValue(entry, forceNotify);

    public void SelectFirstWord()
    {
        var first = WordList.Value?.FirstOrDefault();
        // Forced so that listeners react even if the first word is still the same one. An empty or
        // missing list selects null, without forcing.
        SelectWord(first, forceNotify: first != null);
    }

    public void UnSelectWord() => SelectWord(null);

    protected override void OnCreated() => WireFilter();

    protected override void OnEnabled()
    {
        // Every new filtered list, including one from a changed filter, moves the selection back
        // to its first word.
        if (_selectFirstWord)
            WordList.Subscribe(_ => SelectFirstWord()).AddToEnabled(this);
        else
            UnSelectWord();
    }

    private void WireFilter()
    {
        if (_isFilterWired)
            return;

        _isFilterWired = true;
        // A filter container on the object takes precedence over the authored fallback, and each
        // filter it reports recomputes the list.
        if (this.Get<DictionaryEntryFilterDataContainer>() is { } container)
            container.Property.Subscribe(filter =>
            {
                _filter = filter;
                Refresh();
            }).AddTo(this);
        else if (_wordsDueDate != null)
            _filter = new DictionaryEntryFilter(_wordsDueDate);
    }

    /// <summary>
    /// A null list stays null, which keeps "not set yet" apart from "nothing found". Without a
    /// filter, the very same array is passed on.
    /// </summary>
    private void Refresh() => _wordList.Value = _fullWordList.Value is { } entries ? _filter?.Apply(entries) ?? entries : null;
}
