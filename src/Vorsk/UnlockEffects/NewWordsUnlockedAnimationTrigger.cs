using FeatureUnlock;
using UIFlow;

/// <summary>An effect played for newly unlocked words and kanji.</summary>
public interface IWordUnlockFeedback
{
    void StartFeedback(List<DictionaryEntry> wordList, List<char> kanjiList);
}

/// <summary>Collects the words and kanji that are discovered together, and starts the feedback on its object once no screen is open.</summary>
public sealed class NewWordsUnlockedAnimationTrigger : Component
{
    public const float AnimationStartDelaySeconds = 1;

    [Authored] private UIScreenStack _stack = null!;
    [Authored] private WordsSavedDataHolder _savedWord = null!;
    [Authored] private FeaturesSavedDataHolder _featureSavedData = null!;

    /// <summary>Kanji get no effect until this feature is unlocked; then all known kanji are shown at once.</summary>
    [Authored] private FeatureData _kanjidex = null!;
    [Authored] private JapaneseWordDictionary _dictionary = null!;

    private readonly List<DictionaryEntry> _newWordsBuffer = [];
    private readonly List<char> _newKanjiBuffer = [];

    protected override void OnCreated()
    {
        var words = _savedWord.OnWordUnlocked.Select(_dictionary.Get).WhereNotNull().Do(_newWordsBuffer.Add).AsUnitObservable();
        var kanji = _savedWord.KanjiUnlockedReactiveCollection.Added.Do(added => _newKanjiBuffer.Add(added.Value)).AsUnitObservable();
        words.Merge(kanji).QuietFrames(1).Subscribe(_ => TakeBatch()).AddTo(this);
        _featureSavedData.OnFeatureUnlocked
            .Where(feature => feature == _kanjidex)
            .Subscribe(_ => CelebrateKnownKanji())
            .AddTo(this);
    }

    private void TakeBatch()
    {
        Celebrate([.. _newWordsBuffer], _featureSavedData.IsFeatureUnlocked(_kanjidex) ? [.. _newKanjiBuffer] : []);
        _newWordsBuffer.Clear();
        _newKanjiBuffer.Clear();
    }

    private void CelebrateKnownKanji()
    {
        _newKanjiBuffer.Clear();
        Celebrate([], [.. _savedWord.KanjiUnlockedReactiveCollection]);
    }

    private void Celebrate(List<DictionaryEntry> words, List<char> kanji) => After.Seconds(AnimationStartDelaySeconds)
        .SelectMany(static _ => Observable.EveryUpdate())
        .Where(_ => _stack.IsEmpty())
        .Take(1)
        .Subscribe(_ => this.Get<IWordUnlockFeedback>()!.StartFeedback(words, kanji))
        .AddTo(this);
}
