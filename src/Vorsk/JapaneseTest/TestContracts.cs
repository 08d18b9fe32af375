/// <summary>What a question shows to the player.</summary>
public interface IQuestion;

/// <summary>An answer for which the player puts the blocks of a sentence in order.</summary>
public interface ISentenceAnswer;

public interface IExempleSentence
{
    /// <summary>The sentence on which a question is built.</summary>
    ExempleSentence ExempleSentence { get; }
}

/// <summary>The limits within which a test is generated.</summary>
public interface IJapaneseTestConfig
{
    TestQuestionType[] AllowedQuestions { get; }

    /// <summary>The maximum number of decoy blocks in a sentence.</summary>
    int MaxParasiteBlockInSentence { get; }
}

/// <summary>A test that ends early after too many mistakes.</summary>
public interface IFailableTest
{
    int GetTotalAttemptNumber();

    int GetRemainingAttemptNumber();

    bool IsFailed();
}

public interface IScorableTest
{
    int GetScore();

    /// <summary>From 0 to 3.</summary>
    int GetStars();
}

public interface ILanguageTestGenerator
{
    /// <summary>Null when there is nothing to make a test from.</summary>
    LanguageTest? GenerateTest();
}
