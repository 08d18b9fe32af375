/*
 * Shows the state of a WordListDataContainer found above each view. WordListView feeds the
 * filtered words into a recycling list, whose rows each hold one entry that the row views listen
 * to. A click on a row's button changes the selected word in the container, and from there it
 * reaches the row markers and the detail container. The views keep no copy of the words or the
 * selection.
 */
using Tools;
using UITools;

// Views of a word list and of its rows.

/// <summary>Fills the rows of the recycling list among its children.</summary>
public sealed class WordListView : Component
{
    protected override void OnStarted()
    {
        var words = this.GetAbove<WordListDataContainer>()!;
        var list = this.GetBelow<RecyclingList>(includeInactive: true)!;
        // Set before the subscription below, so that it is in place when rows are first requested.
        // An index beyond the current list gives the row null, and the forced notification makes
        // row views read review data again even for an unchanged entry.
        list.FillRow = (row, index) =>
            row.Get<DictionaryEntryDataContainer>()!.SetValue(words.WordList.Value?.ElementAtOrDefault(index), forceNotify: true);
        words.WordList.Subscribe(entries =>
        {
            // Clearing first matters when a new list has as many words as the old one: 20 words in
            // another order would leave RowCount at 20.
            list.Clear();
            list.RowCount = entries?.Length ?? 0;
        }).AddTo(this);
    }
}

public sealed class WordListResultCountView : ResultCountView
{
    protected override Observable<int> Count => this.GetAbove<WordListDataContainer>()!.WordList.Select(static words => words?.Length ?? 0);
}

public sealed class WordListEmptyView : EmptyListView
{
    protected override Observable<int> Count => Data.WordList.Select(static words => words?.Length ?? 0);

    /// <summary>
    /// Looks at the unfiltered list, which tells "no words at all" from "none that match the
    /// filter".
    /// </summary>
    protected override bool IsAnyKnown => Data.FullWordList.Value is { Length: > 0 };

    private WordListDataContainer Data => this.GetAbove<WordListDataContainer>()!;
}

/// <summary>Puts the list's selected word into the container on its object.</summary>
public sealed class WordListEntryDataSetter : Component
{
    protected override void OnStarted()
    {
        var container = this.Get<DictionaryEntryDataContainer>()!;
        this.GetAbove<WordListDataContainer>()!.SelectedWord.Subscribe(word => container.SetValue(word, forceNotify: true)).AddTo(this);
    }
}

public sealed class WordSelectionButton : BasicButton
{
    [Authored] private bool _allowUnselect;

    public override void ClickAction()
    {
        var (list, entry) = (this.GetAbove<WordListDataContainer>()!, this.ListenAbove<DictionaryEntry>().Value);
        // The conditional applies to the whole AND: null is selected only if deselecting is
        // allowed and this word is already selected. Otherwise a second click selects the same
        // word again.
        list.SelectWord(_allowUnselect && list.SelectedWord.Value == entry ? null : entry);
        this.GetAbove<IActiveFilter>()?.CloseWidgets();
    }
}

/// <summary>Marks the row of the selected word.</summary>
public sealed class WordListElementSelectedView : Component
{
    [Authored] private SceneObject _selectedEffect = null!;
    [Authored] private Label _text = null!;

    /// <summary>
    /// Depends on both sides, because a recycled row can receive another word while the selection
    /// stays. The null check keeps empty rows unmarked when nothing is selected.
    /// </summary>
    protected override void OnStarted() => this.ListenAbove<DictionaryEntry>()
        .CombineLatest(this.GetAbove<WordListDataContainer>()!.SelectedWord, static (row, selected) => row != null && row == selected)
        .Subscribe(isSelected =>
        {
            _selectedEffect.SetActive(isSelected);
            _text.FontStyle = isSelected ? FontStyle.Bold : FontStyle.Normal;
        })
        .AddTo(this);
}

/// <summary>Shows its content in the rows of words with exactly this status, or in all other rows. Proper nouns have no status.</summary>
public sealed class WorldListElementLearnStatusRelatedDisplayer : WidgetWithContent
{
    [Authored] private LearningStatus _status;
    [Authored] private bool _show = true;
    [Authored] private LearningWordsSaveDataHolder _wordsDueDate = null!;

    /// <summary>
    /// Reads as: not a proper noun, and (status equals _status) equals _show. With _show off, a
    /// word of another status gives false == false and is shown; proper nouns are hidden either
    /// way. The comparison is exact, unlike the flag test of the filter.
    /// </summary>
    protected override void OnStarted() => this.ListenAbove<DictionaryEntry>()
        .WhereNotNull()
        .Subscribe(entry => Show(!entry.IsProperNoun() && _wordsDueDate.GetLearningStatus(entry.Key) == _status == _show))
        .AddTo(this);
}
