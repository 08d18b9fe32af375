/// <summary>Makes focus tests out of what the player knows.</summary>
public static class FocusTestGenerationUtils
{
    /// <summary>
    /// There is one question per word: 12 words give an NQuestions of 12, and an empty array gives
    /// 0. The known words, kanji, sentences, kana and forms are passed beside the configuration as
    /// what the player has unlocked.
    /// </summary>
    public static FocusVocabularyTest GenerateVocabularyTest(
        DictionaryEntry[] words, TestQuestionType[] allowedQuestions,
        WordsSavedDataHolder known, ExempleSentencesDictionary sentences, JapaneseWordsDictionaries dictionaries, ConjugationSaveDataHolder forms) =>
        new(new(allowedQuestions, words.Length, words), known.GetVocabularyWords(), known.GetUnlockedKanjisDictionary(),
            sentences.GetUnlockedExempleSentences(), known.GetCharKanaUnlocked(), dictionaries, forms.GetUnlockedFormsForTest());

    /// <summary>
    /// The tested word goes beside the configuration, which has no place for it, so the number of
    /// questions is the caller's choice. Bonus words are left out of the known words.
    /// </summary>
    public static FocusGrammarTest GenerateGrammarTest(
        DictionaryEntry word, TestQuestionType[] allowedQuestions, int nQuestions,
        WordsSavedDataHolder known, ExempleSentencesDictionary sentences, JapaneseWordsDictionaries dictionaries, ConjugationSaveDataHolder forms) =>
        new(new(allowedQuestions, nQuestions), word, known.GetWords(includeBonus: false), known.GetUnlockedKanjisDictionary(),
            sentences.GetUnlockedExempleSentences(), known.GetCharKanaUnlocked(), dictionaries, forms.GetUnlockedFormsForTest());

    /// <summary>
    /// Needs no sentences, kanji or dictionaries, only the known words and unlocked forms of one
    /// type. It also asks for forms that are not eligible for tests, unlike the other generators.
    /// Empty origins or destinations are passed on as they are and mean any form.
    /// </summary>
    public static FocusConjugationTest GenerateConjugationTest(
        int nQuestions, TestQuestionType[] allowedQuestions, ConjugableEntryType conjugableType,
        UnlockableConjugationForm[] originForms, UnlockableConjugationForm[] destinationForms, WordsSavedDataHolder known, ConjugationSaveDataHolder forms) =>
        new(new(allowedQuestions, nQuestions, conjugableType, originForms, destinationForms), known.GetConjugableWordsFromType(conjugableType),
            forms.GetUnlockedFormsForType(conjugableType, onlyElligibleForTest: false));

    /// <summary>
    /// The limit becomes NQuestions unchanged, whatever the number of kanji: 5 kanji with a limit
    /// of 20 still pass 20.
    /// </summary>
    public static FocusKanjiTest GenerateKanjiTest(
        char[] kanjiToTest, int maxQuestions, TestQuestionType[] allowedQuestions,
        WordsSavedDataHolder known, ExempleSentencesDictionary sentences, JapaneseWordsDictionaries dictionaries, ConjugationSaveDataHolder forms) =>
        new(new(allowedQuestions, maxQuestions, kanjiToTest), known.GetWords(includeBonus: false), known.GetUnlockedKanjisDictionary(),
            sentences.GetUnlockedExempleSentences(), known.GetCharKanaUnlocked(), dictionaries, forms.GetUnlockedFormsForTest());
}
