/// <summary>A generator that makes focus tests from the words, sentences and forms that the player knows.</summary>
public abstract class KnowledgeBasedTestGenerator : Component, ILanguageTestGenerator
{
    /// <summary>
    /// These fields are protected because derived generators also read them to choose material, as
    /// FocusTestGenerator does for its random words and kanji.
    /// </summary>
    [Authored] protected WordsSavedDataHolder _wordSavedData = null!;
    [Authored] protected ExempleSentencesDictionary _exempleSentences = null!;
    [Authored] protected JapaneseWordsDictionaries _dictionaries = null!;
    [Authored] protected ConjugationSaveDataHolder _conjugationSavedData = null!;

    /// <summary>
    /// Null means that the current choice can't make a test, so callers must check the result
    /// before using it.
    /// </summary>
    public abstract LanguageTest? GenerateTest();

    /// <summary>
    /// Takes no question count, unlike the methods below, so a caller controls the size of the test
    /// through the words it passes.
    /// </summary>
    protected LanguageTest GenerateVocabularyTest(DictionaryEntry[] words, TestQuestionType[] allowed) =>
        FocusTestGenerationUtils.GenerateVocabularyTest(words, allowed, _wordSavedData, _exempleSentences, _dictionaries, _conjugationSavedData);

    protected LanguageTest GenerateGrammarTest(DictionaryEntry word, TestQuestionType[] allowed, int nQuestions) =>
        FocusTestGenerationUtils.GenerateGrammarTest(word, allowed, nQuestions, _wordSavedData, _exempleSentences, _dictionaries, _conjugationSavedData);

    /// <summary>
    /// The question count is no strict limit, since FocusKanjiTest raises its own to the number of
    /// kanji when that is larger.
    /// </summary>
    protected LanguageTest GenerateKanjiTest(char[] kanji, int nQuestions, TestQuestionType[] allowed) =>
        FocusTestGenerationUtils.GenerateKanjiTest(kanji, nQuestions, allowed, _wordSavedData, _exempleSentences, _dictionaries, _conjugationSavedData);

    /// <summary>
    /// Needs neither example sentences nor dictionaries: the word kind, the two sets of forms and
    /// the player's saved words and conjugations are enough.
    /// </summary>
    protected LanguageTest GenerateConjugationTest(
        int nQuestions, TestQuestionType[] allowed, ConjugableEntryType type, UnlockableConjugationForm[] origins, UnlockableConjugationForm[] destinations) =>
        FocusTestGenerationUtils.GenerateConjugationTest(nQuestions, allowed, type, origins, destinations, _wordSavedData, _conjugationSavedData);
}
