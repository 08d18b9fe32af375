using Japanese;
using Localization;
using TextTools;

/// <summary>An exercise that is solved by an exactly matching text, or by one of several.</summary>
public abstract class TextAnswerBasedExercice(ILessonTopic topic) : Exercice(topic, isSkipable: true)
{
    private string _currentAnswer = "";

    /// <summary>All texts that are right, the taught one first, and the other words of the same meaning.</summary>
    public virtual OpenQuestionAnswer Expected => new(CorrectAnswer);

    /// <summary>True from when the player writes another word of the same meaning.</summary>
    public bool IsExpectedWordShown { get; private set; }

    protected abstract string CorrectAnswer { get; }

    public string GetCorrectAnswer() => CorrectAnswer;

    public bool SetAnswer(string answer)
    {
        _currentAnswer = answer;
        var isRight = Expected.CorrectAnswers.Contains(_currentAnswer);
        if (isRight)
            Finish(notify: true);
        return isRight;
    }

    /// <summary>Shows the expected word if this is another one of the same meaning. Such an answer isn't judged.</summary>
    public bool ShowExpectedWord(string answer)
    {
        var isOtherWord = Expected.IsOtherWord(answer);
        IsExpectedWordShown |= isOtherWord;
        return isOtherWord;
    }

    public override void Prepare() => (_currentAnswer, IsExpectedWordShown) = ("", false);

    public override void AutoFinish() => SetAnswer(CorrectAnswer);
}

/// <summary>The player writes how a word is read.</summary>
/// <param name="otherWords">How other words of the same meaning are read.</param>
public sealed class WriteEntryReadingExercice(DictionaryEntry entry, params string[] otherWords) : TextAnswerBasedExercice(entry)
{
    private readonly bool _isHiragana = !entry.Word.IsKatakanaWord;

    public DictionaryEntry Entry { get; } = entry;

    public override string Description => new LocalizedString(TestDescriptions.GetWriteWordReadingKey(_isHiragana)).GetText();

    public override OpenQuestionAnswer Expected => new(Entry.Readings) { OtherWords = otherWords };

    protected override string CorrectAnswer => Entry.Word.Reading;
}

/// <summary>The player writes a word in another form.</summary>
public sealed class WriteConjugationFormExercice(
    DictionaryEntry entry, UnlockableConjugationForm originConjugation, UnlockableConjugationForm destinationConjugation)
    : TextAnswerBasedExercice(destinationConjugation)
{
    private readonly string _meaning = destinationConjugation.Form.FullText.WithStyle(TextStyle.Conjugation);

    public JapaneseWord ConjugatedEntryQuestion { get; } = entry.ConjugableEntry!.GetConjugatedWord(originConjugation.Form)!;

    public JapaneseWord ConjugatedEntryAnswer { get; } = entry.ConjugableEntry!.GetConjugatedWord(destinationConjugation.Form)!;

    public override string Description => $"{new LocalizedString("Exercice/Conjugation/Description")}<br>{_meaning}";

    public override OpenQuestionAnswer Expected { get; } = new(WordQuestionUtils.GetReadingsInForm(entry, originConjugation, destinationConjugation));

    protected override string CorrectAnswer => ConjugatedEntryAnswer.Reading;

    /// <summary>How this word gets into the asked form.</summary>
    public string GetRule() => entry.ConjugableEntry!.GetRule(destinationConjugation.Form);
}

/// <summary>The player orders the blocks of a sentence, which are mixed with decoy blocks.</summary>
public sealed class PutSentenceInCorrectOrderExercice : TextAnswerBasedExercice
{
    private readonly ExempleSentence? _exempleSentence;

    public PutSentenceInCorrectOrderExercice(
        ILessonTopic topic, ExempleSentence? exempleSentence, int nParasiteBlocks,
        DictionaryEntry[] all, Dictionary<char, KanjiEntry> kanjiPool, JapaneseWordsDictionaries dictionaries) : base(topic)
    {
        _exempleSentence = exempleSentence;
        if (exempleSentence != null)
            ExerciceSentence = WordSimilarityFinderUtils.AddParasiteBlocks(exempleSentence, nParasiteBlocks, all, kanjiPool, dictionaries);
    }

    public JapaneseSentence? ExerciceSentence { get; }

    public AudioClip? SentenceAudio => _exempleSentence?.Audio;

    public string SentenceMeaning => _exempleSentence?.Meaning ?? "";

    public override string Description => new LocalizedString("Exercice/PutSentenceInCorrectOrder/Description").GetText();

    protected override string CorrectAnswer => ExerciceSentence?.ToString() ?? "";
}
