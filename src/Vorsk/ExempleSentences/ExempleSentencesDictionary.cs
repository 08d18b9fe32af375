using Japanese;
using Tools;

/// <summary>The example sentences, by key and by word, and which of them are unlocked.</summary>
public sealed class ExempleSentencesDictionary : DataAsset
{
    [Authored] private ExempleSentencesData _source = null!;
    [Authored] private WordsSavedDataHolder _wordSavedData = null!;
    [Authored] private JapaneseWordDictionary _wordDictionary = null!;
    [Authored] private LessonsSavedDataHolder _lessonSavedData = null!;
    [Authored] private JapaneseWordsDictionaries _wordDictionaries = null!;
    [Authored] private LessonDataList _gameLessons = null!;

    private readonly Dictionary<string, List<string>> _mappingWordSentenceKeys = [];
    private Dictionary<string, ExempleSentence> _dictionary = [];
    private IDisposable? _sourceChanges;
    private bool _isInitDue;

    private Dictionary<string, ExempleSentence> Sentences
    {
        get
        {
            InitIfDue();
            return _dictionary;
        }
    }

    private Dictionary<string, List<string>> SentenceKeysByWord
    {
        get
        {
            InitIfDue();
            return _mappingWordSentenceKeys;
        }
    }

    /// <summary>Defers <see cref="Init"/> until the first sentence is asked for.</summary>
    public void InitWhenNeeded() => _isInitDue = true;

    public void InitIfDue()
    {
        if (_isInitDue)
            Init();
    }

    /// <summary>Loads the sentences; the dictionary is empty until then.</summary>
    public void Init()
    {
        _isInitDue = false;
        RefreshLocalization();
        InitMappingDictionary();
        _sourceChanges ??= _source.Changed.Subscribe(_ => Init());
    }

    /// <summary>Reloads the sentences with their translations in the current language.</summary>
    public void RefreshLocalization() => _dictionary = _source.GenerateDictionary<ExempleSentence>();

    /// <summary>Lists the sentences of each word, its main ones first.</summary>
    public void InitMappingDictionary()
    {
        _mappingWordSentenceKeys.Clear();
        _mappingWordSentenceKeys.EnsureCapacity(_dictionary.Count);
        foreach (var sentence in _dictionary.Values)
            foreach (var word in sentence.AllDictionaryEntryKeys)
            {
                if (!_mappingWordSentenceKeys.TryGetValue(word, out var sentences))
                    _mappingWordSentenceKeys.Add(word, sentences = []);
                sentences.Insert(sentence.IsMain(word) ? 0 : sentences.Count, sentence.Key);
            }
    }

    public ExempleSentence? Get(string sentenceKey) => Sentences.GetValueOrDefault(sentenceKey);

    /// <summary>The sentences of a word, limited to the given form if any. Null when no sentence has the word.</summary>
    public ExempleSentence[]? GetExempleSentences(string wordKey, bool onlyUnlocked, IJapaneseWordWithMeaning? japaneseWordWithMeaning = null) =>
        SentenceKeysByWord.TryGetValue(wordKey, out var keys)
            ?
            [
                .. keys.Select(Get).OfType<ExempleSentence>()
                    .Where(sentence => !onlyUnlocked || sentence.IsMain(wordKey) || IsSentenceUnlocked(sentence))
                    .Where(sentence => IsSentenceRelatedToJapaneseWordWithMeaning(sentence, japaneseWordWithMeaning, wordKey)),
            ]
            : null;

    public ExempleSentence? GetRandomExempleSentence(string wordKey, bool onlyUnlocked, IJapaneseWordWithMeaning? japaneseWordWithMeaning = null) =>
        GetExempleSentences(wordKey, onlyUnlocked, japaneseWordWithMeaning).PickOneRandomElement();

    /// <summary>The word's main example sentence.</summary>
    public ExempleSentence? GetMainExempleSentence(string wordKey) =>
        SentenceKeysByWord.TryGetValue(wordKey, out var keys)
            ? keys.Select(Get).FirstOrDefault(sentence => sentence?.IsMain(wordKey) ?? false)
            : null;

    public ExempleSentence[] GetUnlockedExempleSentences() => [.. Sentences.Values.Where(IsSentenceUnlocked)];

    /// <summary>The sentences available at that prefecture and group, whatever the slot's own progress.</summary>
    public ExempleSentence[] GetUnlockedExempleSentences(int maxPrefecture, int maxGroup) =>
        [.. Sentences.Values.Where(sentence => IsSentenceUnlocked(sentence, maxPrefecture, maxGroup))];

    public bool IsSentenceUnlocked(ExempleSentence exempleSentence) => exempleSentence.IsUnlockedByDefault
        ? _wordSavedData.IsDiscovered(exempleSentence.MainWordKey)
        : _lessonSavedData.IsLessonFinished(exempleSentence.Unlock);

    public bool IsSentenceUnlocked(ExempleSentence exempleSentence, int maxPrefecture, int maxGroup)
    {
        if (exempleSentence.IsUnlockedByDefault)
            return _wordDictionary.Get(exempleSentence.MainWordKey)?.IsElligibleForTest(maxPrefecture, maxGroup) ?? false;

        return _gameLessons.GetLesson(exempleSentence.Unlock) is IPrefectureAndGroup lesson
            && (lesson.Prefecture < maxPrefecture || lesson.Prefecture == maxPrefecture && lesson.Group <= maxGroup);
    }

    /// <summary>Whether the sentence uses the word in exactly this form; true without a form.</summary>
    public bool IsSentenceRelatedToJapaneseWordWithMeaning(ExempleSentence sentence, IJapaneseWordWithMeaning? japaneseWordWithMeaning, string wordKey) =>
        japaneseWordWithMeaning == null || ReferenceEquals(sentence.ExtractWordFromSentenceFromKey(wordKey, _wordDictionaries), japaneseWordWithMeaning);

    protected override void OnUnloaded() => _sourceChanges?.Dispose();
}
