/// <summary>The words that a list shows, and the selected one among them.</summary>
public sealed class WordListDataContainer : Component
{
    private readonly ReactiveValue<DictionaryEntry[]?> _fullWordList = new();
    private readonly ReactiveValue<DictionaryEntry?> _selectedWord = new();

    [Authored] private bool _selectFirstWord = true;

    public ReadOnlyReactiveValue<DictionaryEntry[]?> FullWordList => _fullWordList;

    public ReadOnlyReactiveValue<DictionaryEntry[]?> WordList => _fullWordList;

    public ReadOnlyReactiveValue<DictionaryEntry?> SelectedWord => _selectedWord;

    public void SetWordList(DictionaryEntry[]? entries) => _fullWordList.Value = entries;

    public void SelectWord(DictionaryEntry? entry, bool forceNotify = false) => _selectedWord.SetValue(entry, forceNotify);

    public void SelectFirstWord()
    {
        var first = WordList.Value?.FirstOrDefault();
        // Forced, so that a new list with the same first word still notifies listeners; a null or
        // empty list selects null without forcing.
        SelectWord(first, forceNotify: first != null);
    }

    public void UnSelectWord() => SelectWord(null);

    protected override void OnEnabled()
    {
        // With the flag, each list change while enabled moves the selection to the first word;
        // without it, enabling clears the selection and list changes leave it alone.
        if (_selectFirstWord)
            WordList.Subscribe(_ => SelectFirstWord()).AddToEnabled(this);
        else
            UnSelectWord();
    }
}

/// <summary>Fills the rows of a list with the words of the nearest container.</summary>
public sealed class WordListView : Component
{
    protected override void OnStarted()
    {
        var words = this.GetAbove<WordListDataContainer>()!;
        var list = this.GetBelow<RecyclingList>(includeInactive: true)!;
        // Set before the subscription below, which makes the list need its rows. The word list
        // isn't null when a row is filled, as a null list gives a row count of 0.
        list.FillRow = (row, index) => row.Get<DictionaryEntryDataContainer>()!.SetValue(words.WordList.Value![index], forceNotify: true);
        words.WordList.Subscribe(entries =>
        {
            // Drops the old rows first, as a new list may have the same length as the last.
            list.Clear();
            list.RowCount = entries?.Length ?? 0;
        }).AddTo(this);
    }
}
