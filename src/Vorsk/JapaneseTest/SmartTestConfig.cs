/// <summary>The review test may ask everything.</summary>
public sealed class SmartTestConfig : IJapaneseTestConfig
{
    public TestQuestionType[] AllowedQuestions { get; } = Enum.GetValues<TestQuestionType>();

    public int MaxParasiteBlockInSentence => 2;
}
