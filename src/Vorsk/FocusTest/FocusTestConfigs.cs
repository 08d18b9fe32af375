// What the player chose for a focus test.

public sealed record FocusVocabularyTestConfig(TestQuestionType[] AllowedQuestions, int NQuestions, DictionaryEntry[] WordsToTest) : IJapaneseTestConfig
{
    public int MaxParasiteBlockInSentence => 2;
}

public sealed record FocusGrammarTestConfig(TestQuestionType[] AllowedQuestions, int NQuestions) : IJapaneseTestConfig
{
    public int MaxParasiteBlockInSentence => 2;
}

/// <param name="OriginForms">Any form when there is none; the same goes for the destinations.</param>
public sealed record FocusConjugationTestConfig(
    TestQuestionType[] AllowedQuestions, int NQuestions, ConjugableEntryType ConjugableEntryType,
    UnlockableConjugationForm[] OriginForms, UnlockableConjugationForm[] DestinationForms) : IJapaneseTestConfig
{
    public int MaxParasiteBlockInSentence => 2;
}

public sealed record FocusKanjiTestConfig(TestQuestionType[] AllowedQuestions, int NQuestions, char[] KanjiToTest) : IJapaneseTestConfig
{
    public int MaxParasiteBlockInSentence => 2;
}
