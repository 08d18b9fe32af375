/*
 * Defines tests that build their questions while the base constructor is called, from the config
 * and the player's knowledge passed in. Vocabulary and kanji tests make one question per entry,
 * the grammar test makes several about a single entry, and the conjugation test turns a null
 * result into an empty question list. The kanji test first chooses its words with
 * GetWordsForKanjiTest. FocusTestExtensions then tells the kinds apart by their runtime type,
 * which is what the counting of finished tests relies on.
 */
using Tools;

// Tests in which the player drills one thing.

/// <summary>Asks each chosen word once.</summary>
public sealed class FocusVocabularyTest(
    FocusVocabularyTestConfig config, DictionaryEntry[] unlockedWords, Dictionary<char, KanjiEntry> unlockedKanji,
    ExempleSentence[] exempleSentences, HashSet<char> unlockedKana, JapaneseWordsDictionaries dictionaries,
    HashSet<UnlockableConjugationForm> conjugationForms)
    : LanguageTest(JapaneseTestGenerationUtils.GenerateOneQuestionPerEntries(
        config, config.WordsToTest, unlockedWords, unlockedKanji, exempleSentences, unlockedKana, dictionaries, conjugationForms))
{
    public FocusVocabularyTestConfig Config { get; } = config;
}

/// <summary>Asks one point of grammar in several sentences.</summary>
public sealed class FocusGrammarTest(
    FocusGrammarTestConfig config, DictionaryEntry testedElement, DictionaryEntry[] unlockedWords, Dictionary<char, KanjiEntry> unlockedKanji,
    ExempleSentence[] exempleSentences, HashSet<char> unlockedKana, JapaneseWordsDictionaries dictionaries,
    HashSet<UnlockableConjugationForm> conjugationForms)
    : LanguageTest(JapaneseTestGenerationUtils.GenerateUniqueEntryQuestions(
        config, testedElement, config.NQuestions, allowExempleSentencesDupplicates: false, unlockedWords, unlockedKanji, exempleSentences,
        unlockedKana, dictionaries, conjugationForms))
{
    public FocusGrammarTestConfig Config { get; } = config;

    public DictionaryEntry TestedElement { get; } = testedElement;
}

/// <summary>Asks for forms of words of one kind.</summary>
public sealed class FocusConjugationTest(
    FocusConjugationTestConfig config, DictionaryEntry[] unlockedWords, HashSet<UnlockableConjugationForm> conjugationForms)
    : LanguageTest(JapaneseTestGenerationUtils.GenerateConjugationOnlyTest(
        unlockedWords, config.NQuestions, config.OriginForms, config.DestinationForms, conjugationForms) ?? [])
{
    public FocusConjugationTestConfig Config { get; } = config;
}

/// <summary>Asks words that are written with the chosen kanji.</summary>
public sealed class FocusKanjiTest(
    FocusKanjiTestConfig config, DictionaryEntry[] unlockedWords, Dictionary<char, KanjiEntry> unlockedKanji,
    ExempleSentence[] exempleSentences, HashSet<char> unlockedKana, JapaneseWordsDictionaries dictionaries,
    HashSet<UnlockableConjugationForm> conjugationForms)
    : LanguageTest(JapaneseTestGenerationUtils.GenerateOneQuestionPerEntries(
        config, GetWordsForKanjiTest(config.KanjiToTest, unlockedWords, config.NQuestions), unlockedWords, unlockedKanji, exempleSentences,
        unlockedKana, dictionaries, conjugationForms))
{
    public FocusKanjiTestConfig Config { get; } = config;

    /// <summary>A word for each kanji that has one, and then others until there are enough.</summary>
    public static DictionaryEntry[] GetWordsForKanjiTest(char[] kanjiToTest, DictionaryEntry[] unlockedWords, int maxQuestions)
    {
        // Keeps words that contain at least one of the tested kanji and aren't flagged
        // IsNotInLesson. ToList makes a separate list, so the removals and the shuffle below leave
        // unlockedWords untouched.
        var candidates = unlockedWords.Where(word => !word.IsNotInLesson && word.Word.HasKanji && word.Word.Word.Any(kanjiToTest.Contains)).ToList();
        // The number of kanji can raise the limit above maxQuestions, so that there is room for a
        // word for each, and the candidates cap it. With maxQuestions 10 and 12 kanji, 30
        // candidates give 12 and 5 candidates give 5.
        var count = Math.Min(Math.Max(maxQuestions, kanjiToTest.Length), candidates.Count);
        var words = new List<DictionaryEntry>();
        // Goes through the kanji in the order given, picking among the words still left. A word
        // with two tested kanji may be used up by the first, which can leave the second without a
        // pick; that kanji is then skipped.
        foreach (var kanji in kanjiToTest)
            if (candidates.FindAll(word => word.Word.Word.Contains(kanji)).PickOneRandomElement() is { } word)
            {
                words.Add(word);
                // Keeps the same word from being picked again for another kanji or added once more
                // by the final Take.
                candidates.Remove(word);
            }

        // Without the shuffle, the extra words would follow the order of unlockedWords and favour
        // its beginning.
        candidates.Shuffle();
        // Never takes a negative number: words holds at most one entry per kanji, all drawn from
        // the candidates that were counted before the removals. A count of 10 with 4 words adds 6
        // more.
        return [.. words, .. candidates.Take(count - words.Count)];
    }
}

/// <summary>Checks the kind of a test. A <see cref="FocusVocabularyTest"/> does not count as a focus test.</summary>
public static class FocusTestExtensions
{
    /// <summary>
    /// A type pattern doesn't match null, so this check and the ones below return false for a
    /// missing test.
    /// </summary>
    public static bool IsConjugationFocusTest(this LanguageTest? test) => test is FocusConjugationTest;

    public static bool IsGrammarFocusTest(this LanguageTest? test) => test is FocusGrammarTest;

    public static bool IsKanjiFocusTest(this LanguageTest? test) => test is FocusKanjiTest;

    public static bool IsFocusTest(this LanguageTest? test) =>
        test.IsConjugationFocusTest() || test.IsGrammarFocusTest() || test.IsKanjiFocusTest();
}
