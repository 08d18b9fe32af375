namespace Japanese;

/// <summary>The words in which は and へ don't sound as they are written.</summary>
public static class WordPronunciationExceptions
{
    private static readonly HashSet<string> _haIsWa = ["ではありません", "は", "こんにちは", "こんばんは"];
    private static readonly HashSet<string> _heIsE = ["へ"];

    public static bool IsHaException(string word) =>
        _haIsWa.Contains(word)
        || word.Contains("ではありません", StringComparison.Ordinal)
        || word.Contains("ではな", StringComparison.Ordinal);

    public static bool IsHeException(string key) => _heIsE.Contains(key);
}
