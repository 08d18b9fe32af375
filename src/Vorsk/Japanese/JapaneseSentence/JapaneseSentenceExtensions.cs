using Japanese;

/// <summary>Finds the words in a <see cref="JapaneseSentence"/>.</summary>
public static class JapaneseSentenceExtensions
{
    /// <summary>The keys of the words that the sentence needs, including those of decoy blocks.</summary>
    public static HashSet<string> ExtractDictionaryEntryKeys(this JapaneseSentence japaneseSentence, bool includeFixedBlocked)
    {
        var keys = new HashSet<string>();
        foreach (var block in japaneseSentence.GetBlocks())
            if (includeFixedBlocked || !block.IsFixed)
                foreach (var key in block.ExtractDictionaryEntryKeys() ?? [])
                    keys.Add(key);
        return keys;
    }

    /// <summary>
    /// The form in which the sentence uses a conjugable word, or null when it doesn't use it. Any other word is returned as it is.
    /// </summary>
    public static IJapaneseWordWithMeaning? ExtractWordFromSentence(
        this JapaneseSentence japaneseSentence, DictionaryEntry entry, JapaneseWordsDictionaries? dictionaries) =>
        entry.HasConjugaison() ? japaneseSentence.FindFirstWordRelatedToEntry(entry, dictionaries) : entry;

    public static bool HasAnyParasiteBlock(this JapaneseSentence japaneseSentence) =>
        Array.Exists(japaneseSentence.GetBlocks(), block => block.IsParasite);
}
