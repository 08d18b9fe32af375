/*
 * Shows example sentences of a dictionary entry and plays their audio. When the entry changes,
 * ExempleSentencesFromEntryDataSetter fetches its unlocked sentences and Fill puts one into each
 * ExempleSentenceDataContainer, or null where none is left. The text, meaning and displayer views
 * listen to the nearest sentence above them and redraw by themselves, so the setter never calls
 * them. The reroll button only reshuffles the list already fetched and runs Fill again.
 */
using TextTools;
using Tools;
using UITools;

// Views of an example sentence.

/// <summary>Holds the sentence for the views on its object and its children.</summary>
public sealed class ExempleSentenceDataContainer : ReactivePropertyDataContainer<ExempleSentence?>;

public sealed class ExempleSentenceTextView : BasicText
{
    /// <summary>Highlights the parent container's word in the sentence.</summary>
    [Authored] private bool _isRelatedToWord;
    [Authored] private JapaneseWordsDictionaries _dictionaries = null!;

    protected override void OnEnabled()
    {
        var sentence = this.ListenAbove<ExempleSentence>();
        // When tied to a word, the text is drawn once both values have arrived and again whenever
        // either changes. Otherwise the word is passed as null and only the sentence triggers a
        // redraw.
        if (_isRelatedToWord)
            sentence.CombineLatest(this.ListenAbove<DictionaryEntry>(), GetText).Subscribe(SetText).AddToEnabled(this);
        else
            sentence.Subscribe(shown => SetText(GetText(shown, word: null))).AddToEnabled(this);
    }

    private string GetText(ExempleSentence? sentence, DictionaryEntry? word) => sentence?.Sentence
        .ToDisplayString(_dictionaries, GameOptions.Instance.Furigana.Value, word, withLinks: true, withColor: true) ?? "";
}

public sealed class ExempleSentenceMeaningTextView : BasicText
{
    protected override void OnStarted() =>
        this.ListenAbove<ExempleSentence>().Subscribe(sentence => SetText(sentence?.Meaning ?? "")).AddTo(this);
}

public sealed class ExempleSentenceRelatedDisplayer : WidgetWithContent
{
    protected override void OnStarted() =>
        this.ListenAbove<ExempleSentence>().Subscribe(sentence => Show(sentence != null)).AddTo(this);
}

public sealed class ExempleSentenceAudioButton : BasicButton
{
    private ExempleSentenceDataContainer _data = null!;
    private AudioSource _source = null!;

    public override void ClickAction()
    {
        // A container emptied by Fill holds null, and a click then does nothing.
        if (_data.Value is { } sentence)
            _source.PlayIfPossible(sentence.Audio, 1, stopCurrent: true);
    }

    protected override void OnCreated()
    {
        _data = this.GetAbove<ExempleSentenceDataContainer>()!;
        _source = this.GetAbove<AudioSource>()!;
    }
}

/// <summary>Fills its sentence containers with sentences that use the current word, and picks others on a reroll.</summary>
public sealed class ExempleSentencesFromEntryDataSetter : Component
{
    [Authored] private ExempleSentenceDataContainer[] _dataList = [];
    [Authored] private SceneObject? _rerollContent;
    [Authored] private ExempleSentencesDictionary _exempleSentences = null!;

    private DictionaryEntryDataContainer _entryData = null!;
    private ExempleSentence[] _currentSentences = [];

    public void Randomize()
    {
        _currentSentences.Shuffle();
        Fill();
    }

    protected override void OnCreated() => _entryData = this.GetAbove<DictionaryEntryDataContainer>()!;

    /// <summary>
    /// Tied to the component and not to its enabled time, because ShowSentencesOf can deactivate
    /// this object and must still receive the next entry to show it again.
    /// </summary>
    protected override void OnStarted() => _entryData.Property.Subscribe(ShowSentencesOf).AddTo(this);

    private void ShowSentencesOf(DictionaryEntry? entry)
    {
        if (entry != null)
        {
            _currentSentences = _exempleSentences.GetExempleSentences(entry.Key, onlyUnlocked: true) ?? [];
            // A reroll is offered only if it can change the selection: 5 sentences for 3
            // containers show it, while 3 for 3 hide it, as a shuffle would pick the same ones.
            _rerollContent?.SetActive(_currentSentences.Length > _dataList.Length);
            Fill();
        }

        Object.SetActive(entry != null && _currentSentences.Length > 0);
    }

    /// <summary>
    /// Shows the first sentences of the list, and ends the voice that speaks a previous one. Among those shown, the word's main sentences
    /// come first.
    /// </summary>
    private void Fill()
    {
        this.GetAbove<AudioSource>()?.Stop();
        // Take comes before the sort, so the list order decides which sentences appear and the
        // sort only arranges those. With 2 containers and a list C, A, B, the sentences C and A
        // are shown, even if B is a main one.
        ExempleSentence[] shown =
        [
            .. _currentSentences.Take(_dataList.Length)
                .OrderByDescending(sentence => sentence.IsMain(_entryData.Value!.Key))
                .ThenBy(static sentence => sentence.DisplayOrder),
        ];
        // Runs over the containers and not over the sentences: with 3 containers and 1 sentence,
        // the last two receive null and drop what they showed for the previous entry.
        for (var i = 0; i < _dataList.Length; i++)
            _dataList[i].SetValue(shown.ElementAtOrDefault(i));
    }
}

public sealed class RerollExempleSentencesButton : BasicButton
{
    public override void ClickAction() => this.GetAbove<ExempleSentencesFromEntryDataSetter>()!.Randomize();
}
