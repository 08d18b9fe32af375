/*
 * Keeps which words the player has discovered, with the kana, kanji and readings that follow from
 * them. New keys go through Add, which records the key and passes the word to AddKana and
 * AddKanji. LoadProcess calls it for the words of the completed lessons, and UnlockWord calls it
 * during play and then notifies listeners. The marked kana come from
 * RefreshDakutenInKanaListIfNeeded, which works on the kana gathered so far and so has to run
 * after words are added. The queries look the keys up in the word table again, or read the kana
 * and kanji collections.
 */
using Japanese;
using SaveSystem;

/// <summary>The discovered words and their kana and kanji. They are derived from the completed lessons, so this holder has no file.</summary>
public sealed class WordsSavedDataHolder : BasicSaveData
{
    private const int MaxHiraganaCount = 116;

    [Authored] private JapaneseWordDictionary _wordDictionary = null!;
    [Authored] private KanjidexDictionary _kanjidex = null!;
    [Authored] private KanjiReadingDictionary _kanjiReadingData = null!;
    [Authored] private Lazy<LessonDataList> _lessonsList = null!;
    [Authored] private LessonsSavedDataHolder _lessonSavedData = null!;

    /// <summary>Completing this lesson also unlocks the ゛ and ゜ forms of known kana.</summary>
    [Authored] private Lazy<LessonData>? _dakutenLesson;

    /// <summary>
    /// Keys missing from the word table are kept here too, so WordCount can exceed the number of
    /// words that the queries return.
    /// </summary>
    private readonly HashSet<string> _wordKeys = [];
    private readonly HashSet<string> _kanaUnlocked = [];
    private readonly ReactiveList<char> _kanjiUnlocked = new();
    private readonly List<string> _kanjiReadingsUnlocked = [];
    private readonly Subject<string> _onWordUnlocked = new();
    private readonly ReactiveValue<bool> _areAllHiraganaUnlocked = new();

    /// <summary>Emits the key of each word discovered during play.</summary>
    public Observable<string> OnWordUnlocked => _onWordUnlocked;

    public ReadOnlyReactiveValue<bool> AreAllHiraganaUnlocked => _areAllHiraganaUnlocked;

    public ReadOnlyReactiveList<char> KanjiUnlockedReactiveCollection => _kanjiUnlocked;

    public int WordCount => _wordKeys.Count;

    public override int LoadPriority => 0;

    /// <summary>
    /// Looked up anew on each enumeration; keys that the word table doesn't know are dropped.
    /// </summary>
    private IEnumerable<DictionaryEntry> Words => _wordKeys.Select(_wordDictionary.Get).OfType<DictionaryEntry>();

    public void UnlockWord(string key, bool save)
    {
        // A word already known ends here, so listeners aren't told twice and nothing is saved
        // again.
        if (!Add(key))
            return;

        _onWordUnlocked.OnNext(key);
        if (save)
            Save();
    }

    public bool IsDiscovered(string key) => _wordKeys.Contains(key);

    /// <summary>In the order in which they were discovered.</summary>
    public DictionaryEntry[] GetWords(bool includeBonus) => [.. Words.Where(word => includeBonus || !DictionaryEntry.IsBonus(word.Key))];

    public DictionaryEntry[] GetVocabularyWords() => [.. Words.Where(static word => !word.IsGrammar && !DictionaryEntry.IsBonus(word.Key))];

    public DictionaryEntry[] GetGrammarWords() => [.. Words.Where(static word => word.IsGrammar)];

    public DictionaryEntry[] GetConjugableWordsFromType(ConjugableEntryType type) =>
        [.. Words.Where(word => word.ConjugableEntry != null && word.ConjugableEntry.Type == type)];

    public IEnumerable<DictionaryEntry> GetWordsUsingKanji(char kanji) => Words.Where(word => word.Word.Word.Contains(kanji));

    public (int Discovered, int Total) GetWordDiscoveringProgress(int prefecture, int[] groups)
    {
        var words = _wordDictionary.GetAllWordsFromPrefecture(prefecture, groups);
        // Both numbers are 0 when no word matches, so a caller that divides them has to check the
        // total.
        return (words.Count(word => IsDiscovered(word.Key)), words.Length);
    }

    /// <summary>-1 before the first word.</summary>
    public int GetMaxPrefecture() => Words.Select(static word => word.Prefecture).DefaultIfEmpty(-1).Max();

    /// <summary>
    /// Gives 0 when no word of that prefecture is discovered, as DefaultIfEmpty then supplies a 0.
    /// </summary>
    public int GetMaxGroupOfWordUnlockedFromPrefecture(int prefecture) =>
        Words.Where(word => word.Prefecture == prefecture).Select(static word => word.Group).DefaultIfEmpty().Max();

    /// <summary>Single kana and digraphs such as きゃ.</summary>
    public string[] GetKanaUnlocked() => [.. _kanaUnlocked];

    /// <summary>
    /// Takes the first character of each entry, so きゃ counts as き and the set has it once.
    /// </summary>
    public HashSet<char> GetCharKanaUnlocked() => [.. _kanaUnlocked.Select(static kana => kana[0])];

    public bool IsKanaUnlocked(string kana) => _kanaUnlocked.Contains(kana);

    /// <summary>
    /// Digraphs count separately from their first kana: き, きゃ and カ give 2.
    /// </summary>
    public int GetHiraganaUnlockedCount() => _kanaUnlocked.Count(static kana => kana[0].IsHiragana());

    public bool AreDakutenUnlocked() => _dakutenLesson?.Value is { } lesson && _lessonSavedData.IsLessonFinished(lesson);

    /// <summary>The kana of all words up to that prefecture and group, discovered or not.</summary>
    public HashSet<char> GetCharKanaUpToPrefectureAndGroup(int maxPrefecture, int maxGroup) =>
        [.. GetWordsUpTo(maxPrefecture, maxGroup).SelectMany(static word => word.GetUniqueKanaList()).Select(static kana => kana[0])];

    /// <summary>After the lesson about ゛ and ゜, adds the marked forms of known kana: が for か.</summary>
    public void RefreshDakutenInKanaListIfNeeded()
    {
        if (!AreDakutenUnlocked())
            return;

        // Built apart, since _kanaUnlocked can't be added to while the loop reads it.
        var known = new HashSet<string>();
        foreach (var kana in _kanaUnlocked)
        {
            known.Add(kana);
            // Looks up the first character alone: きゃ brings in ぎ, and the loop below can then make
            // ぎゃ.
            known.UnionWith((JapaneseConstants.GetRelatedDakuten(kana[0]) ?? []).Select(static related => related.ToString()));
        }

        // Completes the digraphs: ぎゃ is added when ぎ and ゃ are both known as single kana. A single
        // kana passes only if it is already there, so this step adds no new ones.
        foreach (var kana in JapaneseConstants.GetAllKana())
            if (kana.All(character => known.Contains(character.ToString())))
                known.Add(kana);
        // The flag is recomputed only once the set is full again, so its listeners don't see it
        // drop in between.
        _kanaUnlocked.Clear();
        _kanaUnlocked.UnionWith(known);
        RefreshAllHiragana();
    }

    public bool IsKanjiUnlocked(char kanji) => _kanjiUnlocked.Contains(kanji);

    public int GetKanjiUnlockedNumber() => _kanjiUnlocked.Count;

    public KanjiReadingEntry[] GetUnlockedReadingsFromKanji(char kanji) =>
        [.. _kanjiReadingsUnlocked.Select(_kanjiReadingData.Get).OfType<KanjiReadingEntry>().Where(reading => reading.Kanji == kanji)];

    /// <summary>Undiscovered kanji are returned without readings.</summary>
    public KanjiModel[] GetAllKanjis(bool onlyIncludeUnlockedKanji)
    {
        // Grouped once, as a lookup that gives an empty sequence for a missing kanji. A discovered
        // kanji without readings thus gets an empty array, an undiscovered one null.
        var readings = _kanjiReadingsUnlocked.Select(_kanjiReadingData.Get).OfType<KanjiReadingEntry>().ToLookup(static reading => reading.Kanji);
        var unlocked = _kanjiUnlocked.ToHashSet();
        return
        [
            .. _kanjidex.Values
                .Where(entry => !onlyIncludeUnlockedKanji || unlocked.Contains(entry.Kanji))
                .Select(entry => unlocked.Contains(entry.Kanji)
                    ? new KanjiModel(entry, [.. readings[entry.Kanji]], isUnlocked: true)
                    : new KanjiModel(entry, readings: null, isUnlocked: false)),
        ];
    }

    public Dictionary<char, KanjiEntry> GetUnlockedKanjisDictionary()
    {
        var unlocked = _kanjiUnlocked.ToHashSet();
        return _kanjidex.Values.Where(entry => unlocked.Contains(entry.Kanji)).ToDictionary(static entry => entry.Kanji);
    }

    public Dictionary<char, KanjiEntry> GetAllKanjisDictionary() => _kanjidex.Values.ToDictionary(static entry => entry.Kanji);

    /// <summary>The kanji of all words up to that prefecture and group, discovered or not.</summary>
    public Dictionary<char, KanjiEntry> GetKanjiDictionaryUpToPrefectureAndGroup(int maxPrefecture, int maxGroup) =>
        GetWordsUpTo(maxPrefecture, maxGroup)
            .SelectMany(static word => word.KanjiReadings)
            .Where(static key => key != KanjiReadingData.NoReadingKey)
            .Select(_kanjiReadingData.Get)
            .OfType<KanjiReadingEntry>()
            .Select(static reading => reading.Kanji)
            .Distinct()
            .Select(_kanjidex.Get)
            .OfType<KanjiEntry>()
            .ToDictionary(static entry => entry.Kanji);

    public override void LoadDefaultData() => ClearContent();

    /// <summary>
    /// True, with empty content below, since there is no file to find: LoadProcess rebuilds
    /// everything from the lessons.
    /// </summary>
    public override bool SaveFileExists(string saveFolder) => true;

    public override string ReadSaveFileContent(string saveFolder) => "";

    public override bool CanDisplaySavefeedback() => false;

    protected override void ClearContent()
    {
        _wordKeys.Clear();
        _kanaUnlocked.Clear();
        _kanjiUnlocked.Clear();
        _kanjiReadingsUnlocked.Clear();
        _areAllHiraganaUnlocked.Value = false;
    }

    protected override void SaveProcess(string saveFolder) { }

    protected override void LoadProcess(string saveFolder)
    {
        // Reads the lesson keys of the given folder. Missing lesson data, keys that aren't word
        // lessons and lessons without words are skipped. Add is used rather than UnlockWord, so
        // loading emits nothing on OnWordUnlocked.
        foreach (var key in _lessonSavedData.ReadData(saveFolder)?.C ?? [])
            if (_lessonsList.Value.GetLesson(key) is WordLessonData lesson)
                foreach (var word in _wordDictionary.GetWordsFromLesson(lesson) ?? [])
                    Add(word.Key);
        RefreshDakutenInKanaListIfNeeded();
    }

    /// <summary>
    /// Leaves out proper nouns, so kana and kanji found only in names don't count in the queries up
    /// to a prefecture and group.
    /// </summary>
    private DictionaryEntry[] GetWordsUpTo(int maxPrefecture, int maxGroup) =>
        _wordDictionary.GetWordsUpToPrefecture(maxPrefecture, maxGroup, includeProperNoun: false);

    private bool Add(string key)
    {
        if (!_wordKeys.Add(key))
            return false;

        if (_wordDictionary.Get(key) is { } word)
        {
            AddKana(word);
            AddKanji(word);
        }

        return true;
    }

    private void AddKana(DictionaryEntry word)
    {
        // Recounts only when a new entry starts with a hiragana, as other entries don't change the
        // count.
        foreach (var kana in word.GetUniqueKanaList())
            if (_kanaUnlocked.Add(kana) && kana[0].IsHiragana())
                RefreshAllHiragana();
    }

    private void AddKanji(DictionaryEntry word)
    {
        // With NoReadingKey there is no reading to look up, so the kanji are taken from the word's
        // spelling. Another key leads to its reading entry and that entry's kanji; a key that the
        // reading table doesn't know is skipped and not recorded.
        foreach (var key in word.KanjiReadings)
            if (key == KanjiReadingData.NoReadingKey)
                foreach (var kanji in word.Word.Word.GetUniqueKanjiInsideString())
                    AddKanji(kanji);
            else if (!_kanjiReadingsUnlocked.Contains(key) && _kanjiReadingData.Get(key) is { } reading)
            {
                _kanjiReadingsUnlocked.Add(key);
                AddKanji(reading.Kanji);
            }
    }

    private void AddKanji(char kanji)
    {
        if (!_kanjiUnlocked.Contains(kanji))
            _kanjiUnlocked.Add(kanji);
    }

    /// <summary>
    /// Tests for equality, with digraphs included in the count, so the constant has to change
    /// whenever the set of hiragana that can be unlocked does.
    /// </summary>
    private void RefreshAllHiragana() => _areAllHiraganaUnlocked.Value = GetHiraganaUnlockedCount() == MaxHiraganaCount;
}
