using Japanese;

/// <summary>
/// A sentence made of blocks that refer to dictionary words, written as 猫~w:K00050~|が~w:K00010~|いる。. <see cref="JapaneseSentenceBlock"/>
/// describes the markup. Ordering exercises use the same blocks.
/// </summary>
public sealed class JapaneseSentence
{
    public const char Separator = '|';

    private readonly string _originalStr;
    private readonly JapaneseSentenceBlock[] _blocks;

    public JapaneseSentence(string? markup)
    {
        _originalStr = markup ?? "";
        _blocks = _originalStr.Length == 0 ? [] : Array.ConvertAll(_originalStr.Split(Separator), text => new JapaneseSentenceBlock(text));
        var position = 0;
        foreach (var block in _blocks)
            if (!block.IsParasite)
                block.SetPositionInSentence(position++);
    }

    /// <summary>The number of blocks, including decoy ("parasite") blocks.</summary>
    public int Lenght => _blocks.Length;

    public string OriginalString => _originalStr;

    /// <summary>How many blocks a player can put in order.</summary>
    public int MoveableBlockCount => _blocks.Count(block => !block.IsFixed && !block.IsParasite);

    private static JapaneseWordsDictionaries? SharedDictionaries => JapaneseWordsDictionariesSingletonContainer.Instance.Data;

    public JapaneseSentenceBlock[] GetBlocks() => _blocks;

    /// <summary>The plain text of the sentence, as the player would type it.</summary>
    public override string ToString() => ToString(SharedDictionaries);

    public string ToString(JapaneseWordsDictionaries? dictionaries) =>
        GenerateStringFromBlock(dictionaries, displayString: false, withFurigana: false, highlightedWord: null, withLinks: false, withColor: false);

    /// <summary>The rich text for a label, optionally with a link on each word.</summary>
    public string ToDisplayString(bool withFurigana, IJapaneseWordWithMeaning? highlightedWord, bool withLinks, bool withColor) =>
        ToDisplayString(SharedDictionaries, withFurigana, highlightedWord, withLinks, withColor);

    public string ToDisplayString(
        JapaneseWordsDictionaries? dictionaries, bool withFurigana, IJapaneseWordWithMeaning? highlightedWord, bool withLinks, bool withColor) =>
        GenerateStringFromBlock(dictionaries, displayString: true, withFurigana, highlightedWord, withLinks, withColor);

    public string GenerateStringFromBlock(
        JapaneseWordsDictionaries? dictionaries, bool displayString, bool withFurigana, IJapaneseWordWithMeaning? highlightedWord, bool withLinks, bool withColor) =>
        string.Concat(_blocks
            .Where(block => !block.IsParasite)
            .Select(block => displayString ? block.ToDisplayString(dictionaries, withFurigana, highlightedWord, withLinks, withColor) : block.ToString()));

    /// <summary>A copy with the first block related to the word replaced; this sentence if there is no such block.</summary>
    public JapaneseSentence Replace(DictionaryEntry entry, string newStr)
    {
        var index = Array.FindIndex(_blocks, block => block.IsRelatedToWord(entry));
        return index < 0 ? this : new(string.Join(Separator, _blocks.Select((block, i) => i == index ? newStr : block.OriginalString)));
    }

    /// <summary>The word shown by the first block related to the entry, for example one of its conjugated forms.</summary>
    public IJapaneseWordWithMeaning? FindFirstWordRelatedToEntry(DictionaryEntry entry, JapaneseWordsDictionaries? dictionaries) =>
        FindFirstWordRelatedToEntryKey(entry.Key, dictionaries);

    public IJapaneseWordWithMeaning? FindFirstWordRelatedToEntryKey(string wordKey, JapaneseWordsDictionaries? dictionaries) =>
        Array.Find(_blocks, block => block.IsRelatedToWordKey(wordKey))?.GetJapaneseWord(dictionaries, useCache: true);

    /// <summary>A copy in which only punctuation blocks are fixed.</summary>
    public JapaneseSentence WithoutFixedBlocks() =>
        new(string.Join(Separator, _blocks.Select(block => block.GetOriginalStringWithoutFixedBlock())));
}
