using System.Text.RegularExpressions;
using Japanese;
using TextTools;
using Tools;

/// <summary>
/// A piece of a sentence: a word, punctuation, or plain text with its readings in brackets. Marks around the text say more:
/// <code>
/// 猫~w:K00050~                 shows the word K00050 of the dictionary w
/// 食べます~v:V0002bv~*K00040*   a conjugated form, which stands for the word K00040
/// 行き{1}~v:V0004fv~*K00048*   a part of a word that lies in several blocks, and the number of its group
/// $先生                        keeps its place when a player orders the blocks
/// *犬                          a decoy that doesn't belong to the sentence
/// </code>
/// </summary>
public sealed partial class JapaneseSentenceBlock
{
    public const int NoPosition = -99;
    public const char FixedPositionIndicator = '$';
    public const char ParasiteIndicator = '*';
    public const string MultipleElementIndicatorRegexp = @"{[\d\w]*}";
    public const string KeyRegexp = @"~(\w):([\d\w]*)~";
    public const string CorrespondingElementKeyRegexp = @"\*[\d\w]*\*";

    private readonly string _originalStr;
    private readonly string? _entryKey;
    private readonly char _dictionaryTag;
    private readonly string[]? _correspondingElementsKeys;

    private int _position = NoPosition;
    private string? _guid;
    private IJapaneseWordWithMeaning? _entry;

    public JapaneseSentenceBlock(string text)
    {
        _originalStr = text;
        IsPunctuation = IsNewLine || IsLocutorMarker || text.IsJapanesePunctuation();
        if (IsPunctuation)
            return;

        (_entryKey, _dictionaryTag) = ReadWordKey();
        _correspondingElementsKeys = text.Contains('*') ? ReadCorrespondingKeys() : null;
        IsPartOfMultipleEntry = text.Contains('{') && MultipleElementIndicator().IsMatch(text);
    }

    /// <summary>The index in the sentence, not counting decoy blocks.</summary>
    public int Position => _position;

    public string OriginalString => _originalStr;

    /// <summary>The keys of the dictionary words that the block stands for, when they differ from the displayed one.</summary>
    public string[]? CorrespondingElementsKeys => _correspondingElementsKeys;

    public bool IsPartOfMultipleEntry { get; }

    public bool IsNewLine => _originalStr.Contains("<br>");

    /// <summary>True for the speaker's name at the start of a line.</summary>
    public bool IsLocutorMarker => _originalStr.EndsWith('：');

    public bool IsPunctuation { get; }

    public bool IsFixed => IsPunctuation || HasIndicator(FixedPositionIndicator);

    public bool IsParasite => HasIndicator(ParasiteIndicator);

    public bool IsWhiteSpace => string.IsNullOrWhiteSpace(_originalStr);

    /// <summary>The link id of a block that has no word.</summary>
    private string LinkId => _guid ??= Guid.NewGuid().ToString().Replace("e", "");

    public void SetPositionInSentence(int position) => _position = IsParasite ? NoPosition : position;

    public bool HasIndicator(char indicator) => _originalStr.StartsWith(indicator);

    public bool HasPresetKey() => WordKey().IsMatch(_originalStr);

    public bool IsMappedWithWord() => !string.IsNullOrEmpty(_entryKey);

    public bool IsNotRelatedToAnyWord() => !IsMappedWithWord();

    public (string? Key, char DictionaryTag) GetWordKey() => (_entryKey, _dictionaryTag);

    /// <summary>Whether the block shows the word, one of its forms, or a part of either.</summary>
    public bool IsRelatedToWordKey(string? wordKey) =>
        !string.IsNullOrEmpty(wordKey)
        && (!IsPartOfMultipleEntry && wordKey == _entryKey || _correspondingElementsKeys != null && _correspondingElementsKeys.Contains(wordKey));

    public bool IsRelatedToWord(IJapaneseWordWithMeaning? japaneseWord) => IsRelatedToWordKey(japaneseWord?.Key);

    /// <summary>The word that the block shows.</summary>
    public IJapaneseWordWithMeaning? GetJapaneseWord(JapaneseWordsDictionaries? dictionaries, bool useCache)
    {
        if (useCache && _entry != null)
            return _entry;

        return dictionaries == null || IsNotRelatedToAnyWord() ? null : _entry = dictionaries.Get(_entryKey!, _dictionaryTag);
    }

    /// <summary>Finds the block's word by key in the given entries.</summary>
    public IJapaneseWordWithMeaning? GetSingleDictionaryEntry(IEnumerable<IJapaneseWordWithMeaning>? entries, bool useCache)
    {
        if (useCache && _entry != null)
            return _entry;

        return entries == null || IsNotRelatedToAnyWord() ? null : _entry = entries.FirstOrDefault(entry => entry.Key == _entryKey);
    }

    /// <summary>The keys of the words that the player must know to understand the block.</summary>
    public string[]? ExtractDictionaryEntryKeys()
    {
        if (_correspondingElementsKeys != null)
            return _correspondingElementsKeys;

        var (key, tag) = IsPunctuation ? ReadWordKey() : GetWordKey();
        return tag == JapaneseDictionariesTags.WordTag ? [key!] : null;
    }

    /// <summary>The numbers of the block groups that form one word; -1 for an entry that is not a number.</summary>
    public int[]? GetGroupIndexes()
    {
        var marks = MultipleElementIndicator().Matches(_originalStr);
        return marks.Count == 0 ? null : [.. marks.Select(mark => int.TryParse(mark.ValueSpan[1..^1], out var index) ? index : -1)];
    }

    /// <summary>The plain text without markup or furigana.</summary>
    public override string ToString() => FuriganaUtils.HideFurigana(RemoveIndicators(_originalStr)).WithoutBBCode();

    public string ToWordString() => ToString();

    /// <summary>The rich text for a label, with no line break inside.</summary>
    public string ToDisplayString(
        JapaneseWordsDictionaries? dictionaries, bool withFurigana, IJapaneseWordWithMeaning? highlightedWord, bool withLink, bool withColor)
    {
        var word = GetJapaneseWord(dictionaries, useCache: true);
        var text = word != null ? ToDisplayString(word, withFurigana, highlightedWord, withColor)
            : FuriganaUtils.FormatAllFurigana(RemoveIndicators(_originalStr), withFurigana);
        if (word == null && !IsPunctuation)
            text = text.Link(LinkId);
        if (!withLink)
            text = text.RemoveAllLinks();
        return IsPunctuation ? text : text.NonBreaking();
    }

    public static string RemoveIndicators(string blockStr)
    {
        var text = MultipleElementIndicator().Replace(blockStr, "");
        text = CorrespondingElementKey().Replace(text, "");
        text = WordKey().Replace(text, "");
        return text.Replace("$", "").Replace("*", "");
    }

    public string GetOriginalStringWithoutFixedBlock() => _originalStr.Replace("$", "");

    private string ToDisplayString(IJapaneseWordWithMeaning word, bool withFurigana, IJapaneseWordWithMeaning? highlightedWord, bool withColor)
    {
        var text = word.ToDisplayString(withFurigana, withColor && highlightedWord == null);
        if (IsPartOfMultipleEntry && _correspondingElementsKeys != null)
            text = text.ReplaceLinkId(string.Join(',', _correspondingElementsKeys.Select(key => $"{JapaneseDictionariesTags.WordTag}:{key}")));
        return IsRelatedToWord(highlightedWord) ? text.WithStyle(TextStyle.WordElement) : text;
    }

    private (string Key, char DictionaryTag) ReadWordKey()
    {
        foreach (var mark in WordKey().EnumerateMatches(_originalStr))
            return (_originalStr.Substring(mark.Index + 3, mark.Length - 4), _originalStr[mark.Index + 1]);

        return ("", '\0');
    }

    private string[]? ReadCorrespondingKeys()
    {
        List<string>? keys = null;
        foreach (var mark in CorrespondingElementKey().EnumerateMatches(_originalStr))
            (keys ??= []).Add(_originalStr.Substring(mark.Index + 1, mark.Length - 2));
        return keys?.ToArray();
    }

    [GeneratedRegex(MultipleElementIndicatorRegexp)]
    private static partial Regex MultipleElementIndicator();

    [GeneratedRegex(KeyRegexp)]
    private static partial Regex WordKey();

    [GeneratedRegex(CorrespondingElementKeyRegexp)]
    private static partial Regex CorrespondingElementKey();
}
