/*
 * Parses each tab-separated row into a JapaneseTextEntry, and gathers the words of the dictionary,
 * both conjugation tables and the character names into one list for matching.
 */
using Japanese;
using Tools;

/// <summary>The table of all Japanese dialogue lines.</summary>
public sealed class JapaneseTextData : CSVDictionaryData
{
    public const string ContentKey = "Content";
    public const string IndexKey = "Index";

    [Authored] private DictionaryData _wordDictionary = null!;
    [Authored] private NPCNameDictionaryData _npcNameDictionary = null!;
    [Authored] private ConjugatedEntriesDictionaryVariable _conjugatedVerbs = null!;
    [Authored] private ConjugatedEntriesDictionaryVariable _conjugatedAdjectives = null!;

    protected override char Separator => '\t';

    /// <summary>Every word that the lines may use.</summary>
    public IJapaneseWordWithMeaning[] GetJapaneseWords() =>
        JapaneseTextMappingUtils.GetJapaneseWords(_wordDictionary, _conjugatedVerbs, _conjugatedAdjectives, _npcNameDictionary);

    protected override object GenerateDictionaryEntry(string key, string content)
    {
        // The row is cut at each tab, without regard to quotes, so a tab inside the dialogue text
        // would shift the cells behind it.
        var cells = content.Split(Separator);
        return new JapaneseTextEntry(key, GetStringContent(ContentKey, cells), GetIntContent(IndexKey, cells));
    }
}
