/*
 * Whenever the step variable takes a value other than 0, the parameters for that step are turned
 * into a shuffled array of notes, which goes into the container on the same object. GenerateNotes
 * splits the cards into groups of two or three per word, leaves the rest to intruders, and then
 * selects the words for both. The first words get the groups, and each later one lends a single
 * note as an intruder. Some intruders may instead be invented readings that imitate a selected
 * word.
 */
using Japanese;
using Tools;

namespace VelmiraKanji;

/// <summary>Deals the notes of each step into the container of its object.</summary>
public sealed class KanjiNotesGenerator : Component
{
    private const float TwoNotesProba = 0.7f;
    private const int ReadingNoteIndex = 0, MeaningNoteIndex = 1, ImageKanjiNoteIndex = 2, WordNoteIndex = 3;

    [Authored] private GameConfig _config = null!;
    [Authored] private WordPool _wordPool = null!;
    [Authored] private IntReactiveVariable _currentStep = null!;
    [Authored] private WordsSavedDataHolder _saveWords = null!;
    [Authored] private JapaneseWordsDictionaries _dictionaries = null!;

    /// <summary>How many notes each word gets. A single note that is left over is not counted.</summary>
    public static List<int> GenerateNoteCounts(int nNotes, bool shouldBeRandom)
    {
        var counts = new List<int>();
        // Seven notes in pairs give 2, 2, 2, and the loop stops at the remaining 1. Math.Min cuts
        // a drawn 3 to 2 when only two notes are left, so no count is below 2.
        for (var left = nNotes; left > 1; left -= counts[^1])
            counts.Add(Math.Min(left, GenerateNoteCountForWord(shouldBeRandom)));
        return counts;
    }

    public static int GenerateNoteCountForWord(bool shouldBeRandom) => !shouldBeRandom || Chance.Happens(TwoNotesProba) ? 2 : 3;

    /// <summary>
    /// The written word is always one of the notes, and only the other count - 1 are drawn.
    /// </summary>
    public static List<IKanjiNote> GetWordRelatedNotes(DictionaryEntry entry, int count) =>
    [
        GenerateNoteFromIndex(entry, WordNoteIndex, isIntruder: false),
        .. GetPossibleNoteIndexes(entry, isIntruder: false, pickMoreThanTwo: count > 2)
            .PickNRandomElements(count - 1)
            .Select(index => GenerateNoteFromIndex(entry, index, isIntruder: false)),
    ];

    public static IKanjiNote GetRandomIntruderNote(DictionaryEntry entry) =>
        GenerateNoteFromIndex(entry, GetPossibleNoteIndexes(entry, isIntruder: true, pickMoreThanTwo: false).PickOneRandomElement(), isIntruder: true);

    public static List<int> GetPossibleNoteIndexes(DictionaryEntry entry, bool isIntruder, bool pickMoreThanTwo)
    {
        // For a group of three, picture and meaning exclude each other: chance picks one, or the
        // picture is taken if the meaning is the same as the word.
        List<int> indexes = !entry.IsImageElligibleForTest ? [ReadingNoteIndex, MeaningNoteIndex]
            : pickMoreThanTwo ? [ReadingNoteIndex, entry.IsMeaningSameAsWord || Chance.Happens(0.5) ? ImageKanjiNoteIndex : MeaningNoteIndex]
            : [ReadingNoteIndex, ImageKanjiNoteIndex, MeaningNoteIndex];
        // The written word is offered only to intruders, because GetWordRelatedNotes has already
        // added it to a word's own notes and it would be dealt twice. A meaning equal to the word
        // is left out there, as it would repeat that card.
        if (isIntruder)
            indexes.Add(WordNoteIndex);
        else if (entry.IsMeaningSameAsWord)
            indexes.Remove(MeaningNoteIndex);
        return indexes;
    }

    public static IKanjiNote GenerateNoteFromIndex(DictionaryEntry entry, int index, bool isIntruder)
    {
        // This key alone makes the note an intruder; its content is still that of a real entry.
        var key = isIntruder ? VelmiraKanjiConstants.GarbageKey : entry.Key;
        return index switch
        {
            ReadingNoteIndex => new ReadingKanjiNote(key, entry.Reading),
            MeaningNoteIndex => new MeaningKanjiNote(key, entry.Meaning, entry.Reading),
            ImageKanjiNoteIndex => new ImageKanjiNote(key, entry.Image, entry.Reading),
            _ => new WordKanjiNote(key, entry.Word.Word, entry.Reading),
        };
    }

    /// <summary>An empty pool deals no notes.</summary>
    public IKanjiNote[] GenerateNotes(NotesGenerationParameters parameters)
    {
        if (_wordPool.Value.IsNullOrEmpty())
            return [];

        // Next excludes its upper bound, hence the + 1: a maximum of 3 takes 0 to 3 cards away
        // from the words.
        var counts = GenerateNoteCounts(parameters.MaxElements - Chance.Source.Next(parameters.MaxIntruders + 1), parameters.AllowMoreThanTwoMatchesPerWord);
        // Includes the single note that the counts leave over: 12 cards less 3 leave 9, pairs use
        // 8 of them, and 4 become intruders.
        var intruders = parameters.MaxElements - counts.Sum();
        var fakes = parameters.IntrudersNotNecessaryWords ? Chance.Source.Next(intruders + 1) : 0;
        // Invented readings need no word of their own, so they are subtracted.
        var words = SelectWords(counts.Count + intruders - fakes, parameters.UseComplexAlgo);
        IKanjiNote[] notes =
        [
            .. GenerateIntruderNotRealWord(words, fakes),
            .. words.SelectMany((word, i) => i < counts.Count ? GetWordRelatedNotes(word, counts[i]) : [GetRandomIntruderNote(word)]),
        ];
        notes.Shuffle();
        return notes;
    }

    /// <summary>No two of the words can be confused, so each card has only one match.</summary>
    public List<DictionaryEntry> SelectWords(int totalWord, bool takeSimilarWords)
    {
        var pool = _wordPool.Value!;
        var shuffled = Utils.GenerateShuffledNumberList(pool.Length).Select(i => pool[i]);
        var words = new List<DictionaryEntry>();
        // Similar words come first, and the shuffled pool fills the places they leave open. The
        // result is shorter than asked for when too few words can be told apart.
        foreach (var word in takeSimilarWords ? FindSimilarWords(pool, totalWord).Concat(shuffled) : shuffled)
        {
            if (words.Count == totalWord)
                break;
            if (!words.Exists(other => _dictionaries.AlsoRight.CanBeConfused(word, other)))
                words.Add(word);
        }

        return words;
    }

    /// <summary>Made-up readings, which fit no writing on the table.</summary>
    public IEnumerable<IKanjiNote> GenerateIntruderNotRealWord(List<DictionaryEntry> words, int count)
    {
        if (count == 0 || words.PickOneRandomElement() is not { } imitated)
            return [];

        // A reading invented for one word may be right for another on the table, so the readings
        // of all selected words are excluded. As this happens after the generation, fewer than
        // count may remain.
        var real = words.SelectMany(_dictionaries.GetReadingsOf).ToHashSet();
        return FakeReadingGenerator.GetSimilarFakeReadings(imitated.Furigana, imitated.Reading, count, _saveWords.GetCharKanaUnlocked(), includeWordReadingInResult: false)
            .Where(reading => !real.Contains(reading))
            .Select(static reading => new ReadingKanjiNote(VelmiraKanjiConstants.GarbageKey, reading));
    }

    protected override void OnStarted()
    {
        var data = this.Get<KanjiNotesDataContainer>()!;
        // Step 0 deals nothing and leaves the last notes in the container.
        _currentStep.Property.Where(static step => step != 0).Subscribe(step => data.SetValue(GenerateNotes(_config.GetStepParameters(step)), forceNotify: true)).AddTo(this);
    }

    private List<DictionaryEntry> FindSimilarWords(DictionaryEntry[] pool, int count)
    {
        // Before the first kanji is unlocked there would be nothing to compare with, so all kanji
        // are used.
        var kanji = _saveWords.GetKanjiUnlockedNumber() > 0 ? _saveWords.GetUnlockedKanjisDictionary() : _saveWords.GetAllKanjisDictionary();
        return WordSimilarityFinderUtils.GetClosestRelatedWords(
            pool.PickOneRandomElement()!, pool, count, basedOnReading: true, basedOnMeaning: true, kanji, shuffle: false, autoAddEntry: true,
            keysToExclude: null, excludeReadingHomonyms: true, wordsToExclude: null);
    }
}
