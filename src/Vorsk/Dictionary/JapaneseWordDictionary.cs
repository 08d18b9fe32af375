using Tools;

/// <summary>The words of the game, by key, by lesson and by place.</summary>
public sealed class JapaneseWordDictionary : GameTextDictionaryVariable
{
    [Authored] private LessonDataList _gameLessons = null!;

    private readonly Dictionary<WordLessonData, DictionaryEntry[]> _wordsInLessons = [];

    /// <summary>
    /// The kanji must be reloaded first, so <see cref="WordsDataInitializer"/> marks this dictionary dirty when the language changes.
    /// </summary>
    public override bool FollowsLanguage => false;

    /// <summary>A copy that the caller may change.</summary>
    public Dictionary<string, DictionaryEntry> WordDictionary => Dictionary.ToDictionary(pair => pair.Key, pair => (DictionaryEntry)pair.Value);

    private IEnumerable<DictionaryEntry> Entries => GetValues<DictionaryEntry>();

    public DictionaryEntry? Get(string? key) => string.IsNullOrEmpty(key) ? null : Get<DictionaryEntry>(key);

    /// <summary>Every word, in the order of the table.</summary>
    public DictionaryEntry[] GetValues() => [.. Entries];

    /// <summary>The words that the lesson teaches; null for an unknown lesson.</summary>
    public DictionaryEntry[]? GetWordsFromLesson(WordLessonData lesson)
    {
        if (_wordsInLessons.Count == 0)
        {
            var groups = Entries.ToLookup(entry => (entry.Prefecture, entry.Group));
            foreach (var taught in _gameLessons.Value.OfType<WordLessonData>())
                _wordsInLessons[taught] = [.. groups[(taught.Prefecture, taught.Group)]];
        }

        return _wordsInLessons.GetValueOrDefault(lesson);
    }

    /// <summary>Null when the key is not that of a word lesson.</summary>
    public DictionaryEntry[]? GetWordsFromLesson(string lessonKey) =>
        _gameLessons.GetLesson(lessonKey) is WordLessonData lesson ? GetWordsFromLesson(lesson) : null;

    public HashSet<string> GetWordsKeysFromLessons(string[]? lessonsKeys)
    {
        var keys = new HashSet<string>();
        if (lessonsKeys.IsNullOrEmpty())
            return keys;

        foreach (var lesson in _gameLessons.Value)
            if (lessonsKeys.Contains(lesson.Key))
                foreach (var entry in GetWordsFromLesson(lesson.Key) ?? [])
                    keys.Add(entry.Key);
        return keys;
    }

    public DictionaryEntry[] GetAllWordsFromPrefecture(int prefecture, int group) => Entries.GetAllWordsFromPrefecture(prefecture, group);

    /// <summary>Without groups, returns the words of all groups.</summary>
    public DictionaryEntry[] GetAllWordsFromPrefecture(int prefecture, int[]? groups) => Entries.GetAllWordsFromPrefecture(prefecture, groups);

    public DictionaryEntry[] GetWordsUpToPrefecture(int maxPrefecture, int maxGroup, bool includeProperNoun) =>
        Entries.GetAllWordsUpToPrefectureAndGroup(maxPrefecture, maxGroup, includeProperNoun);

    /// <summary>How many of the words that lessons teach fit the condition. Names don't count.</summary>
    public int GetUnlockableWordCount(Predicate<DictionaryEntry> fits) =>
        Entries.Count(entry => !entry.IsProperNoun() && !entry.IsNotInLesson && fits(entry));

    protected override void OnMarkedAsDirty() => _wordsInLessons.Clear();
}
