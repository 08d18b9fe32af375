/// <summary>The review of the words that are due.</summary>
public sealed class SmartTest(TestQuestion[] questions) : LanguageTest(questions);
