/*
 * Builds questions that offer written words, which WordSimilarityFinderUtils picks for a meaning
 * close to the entry's. The sentence question accepts the form that the word has in the sentence,
 * the other two accept the dictionary word. Those two share one GetChoices, which receives the
 * readings of words that fit the question as well and passes them through FindUnfit to keep such
 * words out. The meaning question looks these readings up itself, while the picture question gets
 * them from its caller.
 */
using TextTools;

// The player chooses the word among others that are like it.

/// <summary>Which word of this meaning is missing in the sentence?</summary>
public sealed class WordFromMeaningMultipleChoiceQuestion(
    int nAnswers, DictionaryEntry entry, ExempleSentence exempleSentence, DictionaryEntry[] all, Dictionary<char, KanjiEntry> unlockedKanji,
    JapaneseWordsDictionaries dictionaries)
    : WordInSentenceQuestion(
        new TextQuestionWithHintStatement(
            exempleSentence.Sentence.GetSentenceWord(entry, dictionaries).Meaning,
            WordQuestionUtils.ReplaceWordWithPlaceholderInSentence(entry, exempleSentence.Sentence, dictionaries)),
        new MultipleChoiceAnswer(
            GetChoices(nAnswers, entry, exempleSentence, all, unlockedKanji, dictionaries),
            exempleSentence.Sentence.GetSentenceWord(entry, dictionaries).Word),
        entry, exempleSentence.Sentence.GetSentenceWord(entry, dictionaries), exempleSentence)
{
    public override string DescriptionKey => TestDescriptions.SelectWord;

    /// <summary>
    /// Homonyms may stay, because the choices show the written words: 橋 and 箸 differ there, though
    /// both are read はし. The finder has to return the word in its sentence form too, spelled
    /// exactly like the accepted text.
    /// </summary>
    public static string[] GetChoices(
        int nAnswers, DictionaryEntry entry, ExempleSentence exempleSentence, DictionaryEntry[] all, Dictionary<char, KanjiEntry> unlockedKanji,
        JapaneseWordsDictionaries dictionaries) =>
    [
        .. WordSimilarityFinderUtils
            .GetClosestRelatedJapaneseWordsFromContext(
                entry, exempleSentence, all, nAnswers, basedOnReading: false, basedOnMeaning: true, unlockedKanji, dictionaries, excludeReadingHomonyms: false)
            .Select(static word => word.Word),
    ];
}

/// <summary>Which word means this?</summary>
public sealed class WordFromMeaningWithoutExempleMultipleChoiceQuestion : WordQuestion
{
    /// <summary>
    /// Without a sentence, the meaning alone has to single out one word. GetOtherWords therefore
    /// gathers the rivals, with a null sentence, and GetChoices withholds them; otherwise a second
    /// choice could fit the shown meaning and still be judged wrong, as only entry.Word is
    /// accepted.
    /// </summary>
    public WordFromMeaningWithoutExempleMultipleChoiceQuestion(
        int nAnswers, DictionaryEntry entry, DictionaryEntry[] all, Dictionary<char, KanjiEntry> unlockedKanji, JapaneseWordsDictionaries dictionaries)
        : base(
            new TextQuestionStatement(entry.Meaning.WithStyle(TextStyle.TestElementHighlight)),
            new MultipleChoiceAnswer(
                GetChoices(nAnswers, entry, all, unlockedKanji, WordQuestionUtils.GetOtherWords(entry, sentence: null, dictionaries)), entry.Word),
            entry, entry)
    { }

    public override string DescriptionKey => TestDescriptions.SelectWord;

    /// <param name="alsoRight">The readings of words that fit the question as well.</param>
    public static string[] GetChoices(
        int nAnswers, DictionaryEntry entry, DictionaryEntry[] all, Dictionary<char, KanjiEntry> unlockedKanji, string[] alsoRight) =>
    [
        .. WordSimilarityFinderUtils
            .GetClosestRelatedWords(
                entry, all, nAnswers, basedOnReading: false, basedOnMeaning: true, unlockedKanji, shuffle: true, autoAddEntry: true,
                WordSimilarityFinderUtils.FindUnfit(alsoRight, entry, all), excludeReadingHomonyms: true, wordsToExclude: null)
            .Select(static word => word.Word.Word),
    ];
}

/// <summary>What is in the picture? Words that name it as well are no choices.</summary>
public sealed class WordFromImageMultipleChoiceQuestion(
    int nAnswers, DictionaryEntry entry, DictionaryEntry[] all, Dictionary<char, KanjiEntry> unlockedKanji, params string[] alsoRight)
    : WordQuestion(
        new ImageQuestionStatement(entry.Image),
        new MultipleChoiceAnswer(
            WordFromMeaningWithoutExempleMultipleChoiceQuestion.GetChoices(nAnswers, entry, all, unlockedKanji, alsoRight), entry.Word),
        entry, entry)
{
    /// <summary>
    /// When the caller passes no alsoRight, as in WordImageKanjiPuzzleTest, the array is empty and
    /// names no word to withhold.
    /// </summary>
    public override string DescriptionKey => TestDescriptions.WordFromImage;
}
