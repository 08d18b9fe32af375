using TextTools;

// The player writes how a word is read.

/// <summary>Write the word of this meaning that is missing in the sentence.</summary>
public sealed class WordReadingFromMeaningOpenQuestion(DictionaryEntry entry, ExempleSentence exempleSentence, JapaneseWordsDictionaries dictionaries)
    : WordInSentenceQuestion(
        new TextQuestionWithHintStatement(
            exempleSentence.Sentence.GetSentenceWord(entry, dictionaries).Meaning.WithStyle(TextStyle.TestElementHighlight),
            WordQuestionUtils.ReplaceWordWithPlaceholderInSentence(entry, exempleSentence.Sentence, dictionaries)),
        new OpenQuestionAnswer(WordQuestionUtils.GetReadingsInSentence(entry, exempleSentence.Sentence.GetSentenceWord(entry, dictionaries), dictionaries))
        {
            OtherWords = WordQuestionUtils.GetOtherWords(entry, exempleSentence, dictionaries),
        },
        entry, exempleSentence.Sentence.GetSentenceWord(entry, dictionaries), exempleSentence)
{
    public override string DescriptionKey => TestDescriptions.GetReadingFromContextKey(IsHiragana);
}

/// <summary>Write the word that you hear. The clip is the dictionary word, whatever its form in the sentence.</summary>
public sealed class WordReadingFromAudioOpenQuestion(DictionaryEntry entry, ExempleSentence exempleSentence, JapaneseWordsDictionaries dictionaries)
    : WordInSentenceQuestion(
        State(entry, exempleSentence.Sentence, dictionaries),
        new OpenQuestionAnswer(WordQuestionUtils.GetReadingsInSentence(entry, entry, dictionaries)), entry, entry, exempleSentence)
{
    public override string DescriptionKey => TestDescriptions.GetWriteWordReadingKey(IsHiragana);

    /// <summary>A sentence that needs another form than the one that is heard would ask for a wrong answer, so it isn't shown.</summary>
    private static IQuestion State(DictionaryEntry entry, JapaneseSentence sentence, JapaneseWordsDictionaries dictionaries) =>
        sentence.GetSentenceWord(entry, dictionaries).Reading == entry.Reading
            ? new AudioWithHintQuestionStatement(entry.Audio, WordQuestionUtils.ReplaceWordWithPlaceholderInSentence(entry, sentence, dictionaries))
            : new AudioQuestionStatement(entry.Audio);
}

/// <summary>Write how the word in the sentence is read.</summary>
public sealed class WordReadingOpenQuestion(DictionaryEntry entry, ExempleSentence exempleSentence, JapaneseWordsDictionaries dictionaries)
    : WordInSentenceQuestion(
        new TextQuestionStatement(WordQuestionUtils.PutWordInEvidenceInSentence(entry, exempleSentence.Sentence, dictionaries)),
        new OpenQuestionAnswer(WordQuestionUtils.GetReadingsInSentence(entry, exempleSentence.Sentence.GetSentenceWord(entry, dictionaries), dictionaries)),
        entry, exempleSentence.Sentence.GetSentenceWord(entry, dictionaries), exempleSentence)
{
    public override string DescriptionKey => TestDescriptions.GetWriteWordReadingKey(IsHiragana);
}

/// <summary>Listen to the sentence and write the word that is missing in its text.</summary>
public sealed class MissingWordReadingFromSentenceAudioOpenQuestion(
    DictionaryEntry entry, ExempleSentence exempleSentence, JapaneseWordsDictionaries dictionaries)
    : WordInSentenceQuestion(
        new AudioWithHintQuestionStatement(
            exempleSentence.Audio, WordQuestionUtils.ReplaceWordWithPlaceholderInSentence(entry, exempleSentence.Sentence, dictionaries)),
        new OpenQuestionAnswer(WordQuestionUtils.GetReadingsInSentence(entry, exempleSentence.Sentence.GetSentenceWord(entry, dictionaries), dictionaries))
        {
            Continuation = WordQuestionUtils.GetReadingAfter(entry, exempleSentence.Sentence, dictionaries),
        },
        entry, exempleSentence.Sentence.GetSentenceWord(entry, dictionaries), exempleSentence)
{
    public override string DescriptionKey => TestDescriptions.WriteGetMissingWordReadingKey(IsHiragana);
}

/// <summary>Write the word of this meaning.</summary>
public sealed class WordReadingFromMeaningWithoutExempleOpenQuestion(DictionaryEntry entry, JapaneseWordsDictionaries dictionaries)
    : WordQuestion(
        new TextQuestionStatement(entry.Meaning.WithStyle(TextStyle.TestElementHighlight)),
        new OpenQuestionAnswer(entry.Readings) { OtherWords = WordQuestionUtils.GetOtherWords(entry, sentence: null, dictionaries) }, entry, entry)
{
    public override string DescriptionKey => TestDescriptions.GetWriteWordReadingKey(IsHiragana);
}

/// <summary>Write how the word is read. The readings of other words that are written alike are right too.</summary>
public sealed class WordReadingWithoutExempleOpenQuestion(DictionaryEntry entry, params string[] otherReadings)
    : WordQuestion(WordQuestionUtils.StateWord(entry, otherReadings.Length > 0), new OpenQuestionAnswer([.. entry.Readings.Union(otherReadings)]), entry, entry)
{
    public override string DescriptionKey => TestDescriptions.GetWriteWordReadingKey(IsHiragana);
}
