/*
 * Builds multiple-choice questions whose choices are readings of words. The wrong ones come from
 * two sources: the first two classes share WordReadingMultipleChoiceQuestion.GetChoices, which
 * takes invented readings, while the other two take readings of real words from
 * WordSimilarityFinderUtils, by sound or by meaning. Choices and answer are computed in the
 * arguments to the base constructor, which is why the GetChoices methods are static. In the
 * sentence questions the accepted reading is that of the word's form in the sentence, not of the
 * dictionary entry.
 */
using Japanese;
using Tools;

// The player chooses how the word is read.

/// <summary>How is the word in the sentence read?</summary>
public sealed class WordReadingMultipleChoiceQuestion(
    int nAnswers, DictionaryEntry entry, ExempleSentence exempleSentence, HashSet<char> unlockedKana, JapaneseWordsDictionaries dictionaries)
    : WordInSentenceQuestion(
        new TextQuestionStatement(WordQuestionUtils.PutWordInEvidenceInSentence(entry, exempleSentence.Sentence, dictionaries)),
        new MultipleChoiceAnswer(
            GetChoices(nAnswers, exempleSentence.Sentence.GetSentenceWord(entry, dictionaries), unlockedKana, dictionaries),
            exempleSentence.Sentence.GetSentenceWord(entry, dictionaries).Reading),
        entry, exempleSentence.Sentence.GetSentenceWord(entry, dictionaries), exempleSentence)
{
    public override string DescriptionKey => TestDescriptions.ChooseMissingWordReadingKey(IsHiragana);

    /// <summary>The correct reading and plausible wrong ones, none of which another word of that writing has.</summary>
    public static string[] GetChoices(int nAnswers, IJapaneseWordWithMeaning word, HashSet<char> unlockedKana, JapaneseWordsDictionaries dictionaries)
    {
        // Only word.Reading is accepted, so another real reading of the same writing would be a
        // right choice that is judged wrong.
        var real = dictionaries.GetReadingsOf(word);
        // Requests three times the needed number, because the next steps drop and rank readings.
        // With nAnswers 4, 12 are requested, real readings are removed, and at most 3 are kept
        // beside the correct one. True sorts first in descending order, so implausible readings
        // only fill places that plausible ones leave. With too few candidates the result is
        // shorter than nAnswers.
        var choices = FakeReadingGenerator
            .GetSimilarFakeReadings(word.Furigana, word.Reading, 3 * nAnswers, unlockedKana, includeWordReadingInResult: false)
            .Where(reading => !real.Contains(reading))
            .OrderByDescending(reading => SpellingChoices.IsPronounceable(reading, word.Reading))
            .Take(nAnswers - 1)
            .Append(word.Reading)
            .ToList();
        // The correct reading was appended last, so without the shuffle its place would give it
        // away.
        choices.Shuffle();
        return [.. choices];
    }
}

/// <summary>How is the word read?</summary>
public sealed class WordReadingWithoutExempleMultipleChoiceQuestion(
    int nAnswers, DictionaryEntry entry, HashSet<char> unlockedKana, JapaneseWordsDictionaries dictionaries, bool isAmbiguous = false)
    : WordQuestion(
        WordQuestionUtils.StateWord(entry, isAmbiguous),
        new MultipleChoiceAnswer(WordReadingMultipleChoiceQuestion.GetChoices(nAnswers, entry, unlockedKana, dictionaries), entry.Reading),
        entry, entry)
{
    public override string DescriptionKey => TestDescriptions.ChooseMissingWordReadingKey(IsHiragana);
}

/// <summary>How is the word in the sentence read? The wrong choices are readings of similar-sounding words.</summary>
public sealed class WordReadingAmongOtherWordsMultipleChoiceQuestion(
    int nAnswers, DictionaryEntry entry, ExempleSentence exempleSentence, DictionaryEntry[] candidates, Dictionary<char, KanjiEntry> unlockedKanji,
    JapaneseWordsDictionaries dictionaries)
    : WordInSentenceQuestion(
        new TextQuestionStatement(WordQuestionUtils.PutWordInEvidenceInSentence(entry, exempleSentence.Sentence, dictionaries)),
        new MultipleChoiceAnswer(
            GetChoices(nAnswers, entry, exempleSentence, candidates, unlockedKanji, dictionaries),
            exempleSentence.Sentence.GetSentenceWord(entry, dictionaries).Reading),
        entry, exempleSentence.Sentence.GetSentenceWord(entry, dictionaries), exempleSentence)
{
    public override string DescriptionKey => TestDescriptions.ChooseMissingWordReadingKey(IsHiragana);

    /// <summary>
    /// Only the reading of each word is kept, so homonyms are excluded: one would show the same
    /// text as another choice. Nothing is added here, so the finder has to return the word in its
    /// sentence form too; IsCorrect compares exact texts, and without that reading no choice would
    /// be right.
    /// </summary>
    public static string[] GetChoices(
        int nAnswers, DictionaryEntry entry, ExempleSentence exempleSentence, DictionaryEntry[] candidates, Dictionary<char, KanjiEntry> unlockedKanji,
        JapaneseWordsDictionaries dictionaries) =>
    [
        .. WordSimilarityFinderUtils
            .GetClosestRelatedJapaneseWordsFromContext(
                entry, exempleSentence, candidates, nAnswers, basedOnReading: true, basedOnMeaning: false, unlockedKanji, dictionaries,
                excludeReadingHomonyms: true)
            .Select(static word => word.Reading),
    ];
}

/// <summary>Which word is missing in the sentence? The choices are the readings of words with similar meanings.</summary>
public sealed class MissingWordReadingFromContextMultipleChoiceQuestion(
    int nAnswers, DictionaryEntry entry, ExempleSentence exempleSentence, DictionaryEntry[] candidates, Dictionary<char, KanjiEntry> unlockedKanji,
    JapaneseWordsDictionaries dictionaries)
    : WordInSentenceQuestion(
        new TextQuestionWithHintStatement(
            WordQuestionUtils.ReplaceWordWithPlaceholderInSentence(entry, exempleSentence.Sentence, dictionaries), exempleSentence.Meaning),
        new MultipleChoiceAnswer(
            GetChoices(nAnswers, entry, exempleSentence, candidates, unlockedKanji, dictionaries),
            exempleSentence.Sentence.GetSentenceWord(entry, dictionaries).Reading),
        entry, exempleSentence.Sentence.GetSentenceWord(entry, dictionaries), exempleSentence)
{
    public override string DescriptionKey => TestDescriptions.MissingWord;

    /// <summary>
    /// Sets 8 seconds, above the 5 of MultipleChoiceAnswer. LanguageTest.GetDurationSeconds sums
    /// this value, so in a BattleTest each such question adds 8 times DurationMultiplier.
    /// </summary>
    public override float GetDurationSec() => 8;

    /// <summary>
    /// Compares by meaning instead of sound, because the player has to find the word from the
    /// sentence and its meaning. Homonyms stay out here too, as the choices show readings alone.
    /// </summary>
    public static string[] GetChoices(
        int nAnswers, DictionaryEntry entry, ExempleSentence exempleSentence, DictionaryEntry[] candidates, Dictionary<char, KanjiEntry> unlockedKanji,
        JapaneseWordsDictionaries dictionaries) =>
    [
        .. WordSimilarityFinderUtils
            .GetClosestRelatedJapaneseWordsFromContext(
                entry, exempleSentence, candidates, nAnswers, basedOnReading: false, basedOnMeaning: true, unlockedKanji, dictionaries,
                excludeReadingHomonyms: true)
            .Select(static word => word.Reading),
    ];
}
