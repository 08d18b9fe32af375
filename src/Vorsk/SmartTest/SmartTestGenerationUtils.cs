/*
 * Chooses the words to review and builds a SmartTest from them and the player's knowledge.
 * SmartTestGenerator hands its holders to GenerateTest, which calls GetWordsForSmartTest and
 * collects the unlocked words, kanji, kana, sentences and forms. CurrentTestReplayGenerator uses
 * the same path, so a replay chooses its words anew.
 */
using Tools;

/// <summary>Makes the review test out of what the player knows.</summary>
public static class SmartTestGenerationUtils
{
    /// <summary>
    /// Today's words; if there are none, all due words; if there are none either, any words, so that there is always something to review.
    /// </summary>
    public static DictionaryEntry[] GetWordsForSmartTest(LearningWordsSaveDataHolder wordsDueDate, JapaneseWordDictionary wordDictionary)
    {
        var limit = GameOptions.Instance.TestQuestionNumber.Value;
        var words = wordsDueDate.GetWordsByReviewDeadline();
        // The first pool with any words wins and pools are not mixed: with a limit of 10, 3 words
        // for today and 20 due, the test gets 3. FindAll keeps the order of
        // GetWordsByReviewDeadline, so Take picks from its front.
        IEnumerable<WordToLearn> pool =
            Array.FindAll(words, static word => word.IsElligibleToReviewToday) is { Length: > 0 } today ? today
            : Array.FindAll(words, static word => word.IsElligibleToReview) is { Length: > 0 } due ? due
            : words.AsEnumerable().PickNRandomElements(limit);
        // A limit below 1 takes the whole pool. The cut comes before the lookup, so a word that
        // the dictionary lacks is dropped and not replaced: 10 taken with 1 unknown leaves 9.
        return [.. pool.Take(limit < 1 ? int.MaxValue : limit).Select(word => wordDictionary.Get(word.Key)).OfType<DictionaryEntry>()];
    }

    /// <summary>
    /// Bonus words are left out of the known words handed to the test.
    /// </summary>
    public static SmartTest GenerateTest(
        WordsSavedDataHolder wordSavedData, JapaneseWordsDictionaries dictionaries, ConjugationSaveDataHolder conjugationSavedData,
        ExempleSentencesDictionary exempleSentences, LearningWordsSaveDataHolder wordsDueDate, JapaneseWordDictionary wordDictionary) =>
        new(
            new SmartTestConfig(),
            GetWordsForSmartTest(wordsDueDate, wordDictionary),
            wordSavedData.GetWords(includeBonus: false),
            wordSavedData.GetUnlockedKanjisDictionary(),
            exempleSentences.GetUnlockedExempleSentences(),
            wordSavedData.GetCharKanaUnlocked(),
            dictionaries,
            conjugationSavedData.GetUnlockedFormsForTest());
}

/// <summary>Makes a review test for the button on its object.</summary>
public sealed class SmartTestGenerator : Component, ILanguageTestGenerator
{
    [Authored] private LearningWordsSaveDataHolder _wordsDueDate = null!;
    [Authored] private JapaneseWordDictionary _wordDictionary = null!;
    [Authored] private WordsSavedDataHolder _wordSavedData = null!;
    [Authored] private ExempleSentencesDictionary _exempleSentences = null!;
    [Authored] private JapaneseWordsDictionaries _dictionaries = null!;
    [Authored] private ConjugationSaveDataHolder _conjugationSavedData = null!;

    public LanguageTest GenerateTest() => SmartTestGenerationUtils.GenerateTest(
        _wordSavedData, _dictionaries, _conjugationSavedData, _exempleSentences, _wordsDueDate, _wordDictionary);
}
