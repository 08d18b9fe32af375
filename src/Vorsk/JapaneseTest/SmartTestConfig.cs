/// <summary>The configuration of the review test, which allows every question type.</summary>
public sealed class SmartTestConfig : IJapaneseTestConfig
{
    public TestQuestionType[] AllowedQuestions { get; } = Enum.GetValues<TestQuestionType>();

    public int MaxParasiteBlockInSentence => 2;
}
