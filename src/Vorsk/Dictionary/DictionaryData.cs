/*
 * Turns rows of the tab-separated word table into DictionaryEntry objects. GenerateDictionaryEntry
 * hands a row to GenerateEntry, which reads the EquivalentWord cell: if it is empty, the entry is
 * built from the row's own cells, otherwise the row of the named word is built first and copied
 * with a few values replaced. The helpers below parse single cells. RefreshIndexesStep has to run
 * before entries are built, because it sets the last lesson against which each word's position is
 * compared.
 */
using System.Collections.Frozen;
using Japanese;
using Localization;
using Tools;

/// <summary>The table of all words.</summary>
public sealed class DictionaryData : CSVLocalizedDictionaryData
{
    public const string WordHeaderKey = "Word";
    public const string FuriganaHeaderKey = "Furigana";
    public const string MeaningHeaderKey = "Meaning";
    public const string PrefectureHeaderKey = "Prefecture";
    public const string GroupHeaderKey = "Group";
    public const string GroupIndexHeaderKey = "GroupIndex";
    public const string CategoryHeaderKey = "Category";
    public const string ConjugationHeaderKey = "Conjugation";
    public const string TagHeaderKey = "Tag";
    public const string JLPTHeaderKey = "JLPT";
    public const string IsGrammarHeaderKey = "IsGrammar";
    public const string KanjiHeaderKey = "Kanji";
    public const string SynonymHeaderKey = "Synonym";
    public const string EquivalentWordHeaderKey = "EquivalentWord";
    public const string ShortDefinitionHeaderKey = "ShortDefinition";
    public const string OtherReadingsHeaderKey = "OtherReadings";

    /// <summary>
    /// Splits both the word and its reading in GetRelatedWords, so the two cells must list their
    /// parts in the same order.
    /// </summary>
    public const char MultipleElementSeparator = '/';
    public const char TagSeparator = ',';
    public const char KanjiSeparator = ',';
    public const char SynonymSeparator = ',';
    public const char ReadingSeparator = ',';

    [Authored] private WordTagData _informalTag = null!;
    [Authored] private Lazy<DictionaryEntryImagesData> _images = null!;
    [Authored] private WordTagDataList _tags = null!;
    [Authored] private LessonDataList _gameLessons = null!;
    [Authored] private Lazy<ConjugableDictionaryVariable>? _verbs;
    [Authored] private Lazy<ConjugableDictionaryVariable>? _adjectives;
    /// <summary>Words that no lesson teaches.</summary>
    [Authored] private string[] _otherWordKeysToInclude = [];
    [Authored] private TextFormatter? _meaningFormatter;

    /// <summary>
    /// Set by RefreshIndexesStep and read by IsNotInLesson for each entry that is not in
    /// _otherWordKeysToInclude.
    /// </summary>
    private WordLessonData _lastLesson = null!;

    protected override char Separator => '\t';

    /// <summary>The words in the order of the table, with or without those that no lesson teaches.</summary>
    public Dictionary<string, DictionaryEntry> GenerateDictionary(bool includeNotLessonsWord)
    {
        // The extra words are built and then removed. One of them can still serve as the source of
        // an alternative spelling, because that lookup goes to the table's rows and not to this
        // dictionary.
        var dictionary = GenerateDictionary<DictionaryEntry>();
        if (!includeNotLessonsWord)
            foreach (var key in _otherWordKeysToInclude)
                dictionary.Remove(key);
        return dictionary;
    }

    /// <summary>
    /// Null for a word that is neither verb nor adjective, and also when the matching table is not
    /// assigned. Callers then treat the word as one without conjugation.
    /// </summary>
    public ConjugableDictionaryVariable? GetConjugableDictionary(bool isVerb, bool isAdjective) =>
        (isVerb ? _verbs : isAdjective ? _adjectives : null)?.Value;

    protected override void RefreshIndexesStep()
    {
        base.RefreshIndexesStep();
        _lastLesson = _gameLessons.GetLastWordLesson();
    }

    protected override object GenerateDictionaryEntry(string key, string content) => GenerateEntry(key, content, passed: []);

    /// <summary>
    /// The passed array holds the keys already followed on the way to this row. It grows by one key
    /// with each equivalent, which lets GenerateEquivalentEntry detect a loop.
    /// </summary>
    private DictionaryEntry GenerateEntry(string key, string content, string[] passed)
    {
        var cells = content.Split(Separator);
        var equivalentKey = GetStringContent(EquivalentWordHeaderKey, cells);
        return equivalentKey.Length > 0
            ? GenerateEquivalentEntry(key, equivalentKey, cells, [.. passed, key])
            : GenerateEntry(key, cells);
    }

    /// <summary>Builds an alternative spelling: everything except the spelling, prefecture and group is copied from the equivalent word.</summary>
    private DictionaryEntry GenerateEquivalentEntry(string key, string equivalentKey, string[] cells, string[] passed)
    {
        // Without this check a loop would recurse until the stack overflows. If A names B and B
        // names A, building A passes [A], then B passes [A, B] and finds A in it. A word that
        // names itself is caught at the first step.
        if (passed.Contains(equivalentKey))
            throw new FormatException($"The equivalent words {string.Join(", ", passed)} go round in a circle.");
        if (GetIndex(equivalentKey) is not (>= 0 and var index))
            throw new FormatException($"There is no word \"{equivalentKey}\" that it could be equivalent to.");

        // Built afresh from its row, so the equivalent word may stand before or after this one in
        // the table, and may itself be an alternative spelling.
        var original = GenerateEntry(equivalentKey, GetContent(index), passed);
        var (word, prefecture, group) = (GetWord(cells, original.DictionaryFormWord.OtherReadings), GetPrefecture(cells), GetIntContent(GroupHeaderKey, cells));
        // Values not listed here, such as tags, image, synonyms and conjugation, come from the
        // equivalent word. Definition takes its plain Meaning, so keyword markers and notes are
        // not carried over. Kanji readings come from this row.
        return original with
        {
            Key = key,
            AudioKey = equivalentKey,
            EquivalentWordKey = equivalentKey,
            DictionaryFormWord = word,
            RelatedWords = GetRelatedWords(word),
            Definition = original.Meaning,
            Prefecture = prefecture,
            Group = group,
            IndexInGroup = GetIntContent(GroupIndexHeaderKey, cells),
            KanjiReadings = GetKanjiReadings(cells),
            IsNotInLesson = IsNotInLesson(key, prefecture, group),
        };
    }

    private DictionaryEntry GenerateEntry(string key, string[] cells)
    {
        var otherReadings = SplitKeys(GetStringContent(OtherReadingsHeaderKey, cells), ReadingSeparator);
        var (word, prefecture, group) = (GetWord(cells, otherReadings), GetPrefecture(cells), GetIntContent(GroupHeaderKey, cells));
        var meaning = GetLocalizedContent(MeaningHeaderKey, cells);
        var category = GetStringContent(CategoryHeaderKey, cells);
        var conjugationKey = GetStringContent(ConjugationHeaderKey, cells);
        var shortDefinition = GetStringContent(ShortDefinitionHeaderKey, cells);
        var image = _images.Value.GetImageElement(key);
        var conjugation = GetConjugableDictionary(category == DictionaryEntryCategory.Verb, category == DictionaryEntryCategory.Adjective)?.Get(conjugationKey);
        // Needs the word and the plain meaning, so both are read earlier. It stays null when the
        // category has no conjugation table or the table gives nothing for the key.
        var conjugable = conjugation == null ? null
            : ConjugableEntry.From(conjugation, word, key, DictionaryEntry.GetPlainMeaning(meaning, _meaningFormatter), image?.Image);
        // Comes after the conjugation, since its type and category contribute tags too.
        var tags = GetTags(GetStringContent(TagHeaderKey, cells), conjugable);
        return new DictionaryEntry
        {
            Key = key,
            AudioKey = key,
            DictionaryFormWord = word,
            RelatedWords = GetRelatedWords(word),
            Prefecture = prefecture,
            Group = group,
            IndexInGroup = GetIntContent(GroupIndexHeaderKey, cells),
            Definition = meaning,
            Category = category,
            Tags = tags,
            JLPT = GetStringContent(JLPTHeaderKey, cells),
            IsGrammar = GetStringContent(IsGrammarHeaderKey, cells) == "TRUE",
            Image = image?.Image,
            IsImageAmbiguous = image?.IsAmbiguous ?? false,
            KanjiReadings = GetKanjiReadings(cells),
            IsNotInLesson = IsNotInLesson(key, prefecture, group),
            ConjugationKey = conjugationKey,
            SynonymKeys = SplitKeys(GetStringContent(SynonymHeaderKey, cells), SynonymSeparator).ToFrozenSet(),
            MeaningFormatter = _meaningFormatter,
            IsInformal = HasInformalTag(tags),
            ConjugableEntry = conjugable,
            ShortDefinition = shortDefinition.Length > 0 ? new LocalizedString(shortDefinition) : null,
        };
    }

    private JapaneseWord GetWord(string[] cells, string[] otherReadings) =>
        new(GetStringContent(WordHeaderKey, cells), GetStringContent(FuriganaHeaderKey, cells)) { OtherReadings = otherReadings };

    /// <summary>
    /// Null marks an entry with a single word, which DictionaryEntry.IsMultiElement relies on.
    /// Otherwise parts pair up by position: word "a/b" with reading "x/y" gives (a, x) and (b, y).
    /// A reading with fewer parts than the word throws an IndexOutOfRangeException.
    /// </summary>
    private static JapaneseWord[]? GetRelatedWords(JapaneseWord word)
    {
        if (!word.Word.Contains(MultipleElementSeparator))
            return null;

        var readings = word.Reading.Split(MultipleElementSeparator);
        return [.. word.Word.Split(MultipleElementSeparator).Select((part, i) => new JapaneseWord(part, readings[i]))];
    }

    /// <summary>
    /// "P12" gives 12. An empty or unreadable cell gives int.MaxValue, which sorts the word after
    /// the numbered prefectures, so that IsNotInLesson counts it as untaught.
    /// </summary>
    private int GetPrefecture(string[] cells) =>
        int.TryParse(GetStringContent(PrefectureHeaderKey, cells).Replace("P", ""), out var prefecture) ? prefecture : int.MaxValue;

    /// <summary>
    /// An empty cell splits into one empty string, which the filter drops along with "0", leaving
    /// an empty array. "-1" is kept, as it has a meaning of its own in KanjiReadings.
    /// </summary>
    private string[] GetKanjiReadings(string[] cells) =>
        Array.FindAll(GetStringContent(KanjiHeaderKey, cells).Split(KanjiSeparator), reading => reading is not ("" or "0"));

    /// <summary>
    /// Compares prefecture first and group only on a tie. With a last lesson at prefecture 5, group
    /// 3, a word at 5/3 or 4/9 is in a lesson, while one at 5/4 or 6/1 is not.
    /// </summary>
    private bool IsNotInLesson(string key, int prefecture, int group) =>
        _otherWordKeysToInclude.Contains(key) || prefecture > _lastLesson.Prefecture
        || prefecture == _lastLesson.Prefecture && group > _lastLesson.Group;

    /// <summary>The tags of the row, followed by those of the word's conjugation type and category.</summary>
    private WordTagData[] GetTags(string cell, ConjugableEntry? conjugable)
    {
        var tags = new List<WordTagData>();
        foreach (var key in SplitKeys(cell, TagSeparator))
            Add(_tags.Get(key));
        foreach (var tag in conjugable?.Type.WordTags ?? [])
            Add(tag);
        foreach (var tag in conjugable?.Category?.WordTags ?? [])
            Add(tag);
        return [.. tags];

        // Skips keys for which no tag was found and tags already in the list, so a tag given by
        // both the row and the conjugation keeps its first place.
        void Add(WordTagData? tag)
        {
            if (tag != null && !tags.Contains(tag))
                tags.Add(tag);
        }
    }

    /// <summary>
    /// Matches by key, so it also finds the tag when it came from the conjugation and not from the
    /// row.
    /// </summary>
    private bool HasInformalTag(WordTagData[] tags)
    {
        foreach (var tag in tags)
            if (tag.Key == _informalTag.Key)
                return true;

        return false;
    }

    /// <summary>
    /// "a, ,b" gives "a" and "b", and an empty cell gives an empty array, so callers need no check
    /// for blanks.
    /// </summary>
    private static string[] SplitKeys(string cell, char separator) =>
        cell.Split(separator, StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);
}
