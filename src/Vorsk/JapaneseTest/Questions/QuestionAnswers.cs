using Tarnwick;
using Tools;

/// <summary>What a question accepts.</summary>
public abstract class QuestionAnswer(params string[] correctAnswers)
{
    public string[] CorrectAnswers { get; } = correctAnswers;

    /// <summary>True when the answer is exactly equal to one of the accepted texts.</summary>
    public bool IsCorrect(string? answer) => !string.IsNullOrEmpty(answer) && CorrectAnswers.Contains(answer);

    public bool Answer(string? answer) => IsCorrect(answer);

    public string GetFirstAnswer() => CorrectAnswers[0];

    /// <summary>The standard time allowed for this kind of answer.</summary>
    public abstract float GetStandardDurationSec();
}

/// <summary>The player chooses one of several texts.</summary>
public sealed class MultipleChoiceAnswer(string[] choices, string correctAnswer) : QuestionAnswer(correctAnswer)
{
    /// <summary>In the order in which the player sees them.</summary>
    public string[] Choices { get; } = choices;

    public string GetChoice(int index) => Choices[index];

    public bool IsCorrect(int index) => IsCorrect(GetChoice(index));

    public override float GetStandardDurationSec() => 5;
}

/// <summary>The player writes the answer.</summary>
public sealed class OpenQuestionAnswer(params string[] correctAnswers) : QuestionAnswer(correctAnswers)
{
    private const float SecondsForCharacter = 4;

    /// <summary>How other words of the same meaning are read. They aren't judged: the player is asked for the expected word.</summary>
    public string[] OtherWords { get; init; } = [];

    /// <summary>How the sentence goes on that the player hears. Typing that too, beyond the cells, is no mistake.</summary>
    public string Continuation { get; init; } = "";

    /// <summary>The field writes all words in the script of the expected one.</summary>
    public bool IsOtherWord(string answer) =>
        !IsCorrect(answer) && Array.Exists(OtherWords, word => KanaTools.KatakanaToHiragana(word) == KanaTools.KatakanaToHiragana(answer));

    public string GetLonguestCorrectAnswer() => CorrectAnswers.MaxBy(static answer => answer.Length)!;

    public override float GetStandardDurationSec() => GetLonguestCorrectAnswer().Length * SecondsForCharacter;
}

/// <summary>The player puts the blocks of a sentence in order, and leaves out those that don't belong to it.</summary>
public sealed class QuestionAnswerByBlocks(JapaneseSentence sentenceByBlocks, AudioClip? sentenceAudio, string fullAnswer)
    : QuestionAnswer(fullAnswer), ISentenceAudio, ISentenceAnswer
{
    private const float SecondsForBlock = 3;

    public JapaneseSentence SentenceByBlocks { get; } = sentenceByBlocks;

    public AudioClip? SentenceAudio { get; } = sentenceAudio;

    public override float GetStandardDurationSec() => SentenceByBlocks.MoveableBlockCount * SecondsForBlock;
}
