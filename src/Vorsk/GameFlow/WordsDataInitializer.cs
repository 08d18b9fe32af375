/*
 * Prepares the kanji and word dictionaries on registration, and again after each language change.
 * Reading the sentences is put off until saved data has loaded, while the conjugated dictionaries
 * are only marked dirty when the language changes.
 */
using SaveSystem;
using Tools;

/// <summary>Initializes the dictionaries at start-up and reloads them when the language changes.</summary>
public sealed class WordsDataInitializer : Singleton<WordsDataInitializer>
{
    [Authored] private KanjidexData _kanjidexData = null!;
    [Authored] private KanjidexDictionary _kanjidexDictionary = null!;
    [Authored] private JapaneseWordDictionary _wordDictionary = null!;
    [Authored] private ExempleSentencesDictionary _sentencesDictionary = null!;
    [Authored] private ConjugatedEntriesDictionaryVariable _conjugatedVerbsDictionary = null!;
    [Authored] private ConjugatedEntriesDictionaryVariable _conjugatedAdjectivesDictionary = null!;

    protected override void OnRegistered()
    {
        RefreshKanjiAndWords();
        // The title needs no sentences, and behind the loading screen nobody notices them being read.
        _sentencesDictionary.InitWhenNeeded();
        // Completes the InitWhenNeeded call above. Without a SaveManager the whole chain is
        // skipped, so no subscription is made here.
        SaveManager.Instance?.OnDataLoaded.Subscribe(_ => _sentencesDictionary.InitIfDue()).AddTo(this);
        // The delay of one frame lets listeners that react at once to the new language finish
        // before the data is refreshed.
        LanguageOptions.Instance.OnLanguageChanged.DelayFrames(1).Subscribe(_ => FollowLanguage()).AddTo(this);
    }

    private void FollowLanguage()
    {
        RefreshKanjiAndWords();
        _sentencesDictionary.RefreshLocalization();
        _conjugatedVerbsDictionary.MarkAsDirty();
        _conjugatedAdjectivesDictionary.MarkAsDirty();
    }

    private void RefreshKanjiAndWords()
    {
        // The kanji dictionary is generated and replaced at once, whereas the word dictionary is
        // only marked as outdated.
        _kanjidexDictionary.SetValue(_kanjidexData.GenerateDictionary<KanjiEntry>());
        _wordDictionary.MarkAsDirty();
    }
}
