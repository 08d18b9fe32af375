/// <summary>The kinds of questions. Content files store them as flag sums, so the numbers must not change.</summary>
[Flags]
public enum TestQuestionType
{
    PutSentenceInCorrectOrder = 1,
    WordReadingFromMeaningOpen = 2,
    WordFromMeaningMultiple = 4,
    WordReadingFromAudioOpen = 8,
    WordReadingOpen = 16,
    WordReadingMultiple = 32,
    KanjiFromReadingMultiple = 64,
    WordFromImageMultiple = 128,
    WordReadingAmongWordsMultiple = 256,
    ParticleInSentenceMultiple = 512,
    MissingWordReadingFromContextMultiple = 1024,
    KatakanaFromReadingMultiple = 2048,
    PutSentenceInCorrectOrderFromAudio = 4096,
    FindMissingWordInSentenceFromAudioOpen = 8192,
    ConjugateOpen = 16384,
    WordReadingFromMeaningOpenWithoutExempleSentence = 32768,
    WordFromMeaningMultipleWithoutExempleSentence = 65536,
    WordReadingOpenWithoutExempleSentence = 131072,
    WordReadingMultipleWithoutExempleSentence = 262144,
}

public static class TestQuestionTypeExtensions
{
    /// <summary>True for questions that can't be answered without hearing.</summary>
    public static bool IsListeningBasedQuestion(this TestQuestionType type) => type
        is TestQuestionType.WordReadingFromAudioOpen
        or TestQuestionType.PutSentenceInCorrectOrderFromAudio
        or TestQuestionType.FindMissingWordInSentenceFromAudioOpen;

    /// <summary>Splits the flags into single types.</summary>
    public static TestQuestionType[] ToArray(this TestQuestionType flags) =>
        [.. Enum.GetValues<TestQuestionType>().Where(type => (flags & type) != 0)];
}
