using TextTools;

/// <summary>The player orders the blocks of a sentence, which are mixed with decoy blocks.</summary>
public abstract class SentenceInOrderQuestion(IQuestion statement, ITestTopic topic, ExempleSentence exempleSentence, JapaneseSentence sentenceByBlocks)
    : TestQuestion(statement, new QuestionAnswerByBlocks(sentenceByBlocks, exempleSentence.Audio, exempleSentence.Sentence.ToString()), topic), IExempleSentence
{
    public override string DescriptionKey => TestDescriptions.SentenceOrder;

    public ExempleSentence ExempleSentence { get; } = exempleSentence;
}

/// <summary>Put the sentence of this meaning in order.</summary>
public sealed class PutSentenceInCorrectOrderQuestion(
    ITestTopic topic, ExempleSentence exempleSentence, int parasiteBlockCount, DictionaryEntry[] all, Dictionary<char, KanjiEntry> kanjiPool,
    JapaneseWordsDictionaries dictionaries)
    : SentenceInOrderQuestion(
        new TextQuestionStatement(exempleSentence.Meaning.WithStyle(TextStyle.TestElementHighlight)), topic, exempleSentence,
        WordSimilarityFinderUtils.AddParasiteBlocks(exempleSentence, parasiteBlockCount, all, kanjiPool, dictionaries));

/// <summary>Put the sentence that you hear in order; no block is fixed in advance.</summary>
public sealed class PutSentenceInCorrectOrderFromAudioQuestion(
    ITestTopic topic, ExempleSentence exempleSentence, int parasiteBlockCount, DictionaryEntry[] all, Dictionary<char, KanjiEntry> kanjiPool,
    JapaneseWordsDictionaries dictionaries)
    : SentenceInOrderQuestion(
        new AudioQuestionStatement(exempleSentence.Audio), topic, exempleSentence,
        WordSimilarityFinderUtils.AddParasiteBlocks(
            exempleSentence with { Sentence = exempleSentence.Sentence.WithoutFixedBlocks() }, parasiteBlockCount, all, kanjiPool, dictionaries));
