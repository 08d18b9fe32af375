/// <summary>Builds the markup of blocks that are appended to a sentence.</summary>
public static class JapaneseSentenceUtils
{
    /// <param name="referenceWordKey">The word of the dictionary, where the key is that of a conjugated form.</param>
    public static string GenerateBlock(string word, string key, char dictionaryTag, string? referenceWordKey, string blockPrefix)
    {
        var reference = string.IsNullOrEmpty(referenceWordKey) ? "" : $"*{referenceWordKey}*";
        return $"{JapaneseSentence.Separator}{blockPrefix}{word}~{dictionaryTag}:{key}~{reference}";
    }

    /// <summary>A decoy block, which doesn't belong to the sentence.</summary>
    public static string GenerateParasiteBlock(string word, string key, char dictionaryTag, string? referenceWordKey) =>
        GenerateBlock(word, key, dictionaryTag, referenceWordKey, $"{JapaneseSentenceBlock.ParasiteIndicator}");
}
