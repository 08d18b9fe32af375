/// <summary>What a question tests, for example a word.</summary>
public interface ITestTopic;
