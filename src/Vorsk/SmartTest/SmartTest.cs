/// <summary>The review of the words that are due.</summary>
public sealed class SmartTest(
    IJapaneseTestConfig config, DictionaryEntry[] testedElements, DictionaryEntry[] unlockedWords, Dictionary<char, KanjiEntry> unlockedKanji,
    ExempleSentence[] exempleSentences, HashSet<char> unlockedKana, JapaneseWordsDictionaries dictionaries,
    HashSet<UnlockableConjugationForm> conjugationForms)
    : LanguageTest(GenerateQuestions(
        config, testedElements, unlockedWords, unlockedKanji, exempleSentences, unlockedKana, dictionaries, conjugationForms))
{
    /// <summary>
    /// Static because the constructor calls it to build the argument for its base class, when no
    /// instance members can be used yet. Questions are thus made at construction, so testedElements
    /// must already be the final choice of words; the method hands all its arguments on unchanged
    /// and selects nothing itself.
    /// </summary>
    public static TestQuestion[] GenerateQuestions(
        IJapaneseTestConfig config, DictionaryEntry[] testedElements, DictionaryEntry[] unlockedWords, Dictionary<char, KanjiEntry> unlockedKanji,
        ExempleSentence[] exempleSentences, HashSet<char> unlockedKana, JapaneseWordsDictionaries dictionaries,
        HashSet<UnlockableConjugationForm> conjugationForms) =>
        JapaneseTestGenerationUtils.GenerateOneQuestionPerEntries(
            config, testedElements, unlockedWords, unlockedKanji, exempleSentences, unlockedKana, dictionaries, conjugationForms);
}
