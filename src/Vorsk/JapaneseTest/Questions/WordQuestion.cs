using Japanese;

/// <summary>A question about one word.</summary>
public abstract class WordQuestion(IQuestion statement, QuestionAnswer answer, DictionaryEntry entry, IJapaneseWordWithMeaning word)
    : TestQuestion(statement, answer, entry), IJapaneseWordRelated
{
    /// <summary>The word in the form that the question shows or hides.</summary>
    public IJapaneseWordWithMeaning JapaneseWord { get; } = word;

    /// <summary>False for words of katakana.</summary>
    protected bool IsHiragana { get; } = !entry.Word.IsKatakanaWord;
}

/// <summary>A question about one word in a sentence.</summary>
public abstract class WordInSentenceQuestion(
    IQuestion statement, QuestionAnswer answer, DictionaryEntry entry, IJapaneseWordWithMeaning word, ExempleSentence exempleSentence)
    : WordQuestion(statement, answer, entry, word), IExempleSentence
{
    public ExempleSentence ExempleSentence { get; } = exempleSentence;
}
