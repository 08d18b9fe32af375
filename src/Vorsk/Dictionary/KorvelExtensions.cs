using System.Text.RegularExpressions;
using Japanese;
using Tools;

/// <summary>Searches in collections of words.</summary>
public static partial class KorvelExtensions
{
    /// <summary>The first entry with this spelling.</summary>
    public static IJapaneseWordWithMeaning? GetEntryFromWord(this IEnumerable<IJapaneseWordWithMeaning> entries, string word) =>
        entries.FirstOrDefault(entry => entry.Word == word);

    /// <summary>The first entry whose related words are exactly these.</summary>
    public static DictionaryEntry? GetWord(this IEnumerable<IJapaneseWordWithMeaning> entries, string[]? wordElements) =>
        wordElements.IsNullOrEmpty() ? null : entries.OfType<DictionaryEntry>().FirstOrDefault(entry =>
            entry.RelatedWords != null && entry.RelatedWords.Select(related => related.Word).SequenceEqual(wordElements));

    /// <summary>The distinct kanji of the words in order of appearance, excluding those of proper nouns.</summary>
    public static string[] GetUniqueKanjis(this Dictionary<string, DictionaryEntry> dictionary, bool onlyLessonsWord) =>
    [
        .. dictionary.Values
            .Where(entry => !entry.IsProperNoun() && entry.Word.HasKanji && !(onlyLessonsWord && entry.IsNotInLesson))
            .SelectMany(entry => entry.Word.Word.GetUniqueKanjiInsideString())
            .Distinct()
            .Select(kanji => kanji.ToString()),
    ];

    public static DictionaryEntry[] GetAllWordsFromPrefecture(this IEnumerable<DictionaryEntry> entries, int prefecture, int group) =>
        [.. entries.Where(entry => entry.Prefecture == prefecture && entry.Group == group)];

    /// <summary>Without groups, returns the words of all groups.</summary>
    public static DictionaryEntry[] GetAllWordsFromPrefecture(this IEnumerable<DictionaryEntry> entries, int prefecture, int[]? groups) =>
        [.. entries.Where(entry => entry.Prefecture == prefecture && (groups.IsNullOrEmpty() || groups.Contains(entry.Group)))];

    public static DictionaryEntry[] GetAllWordsUpToPrefectureAndGroup(
        this IEnumerable<DictionaryEntry> entries, int maxPrefecture, int maxGroup, bool includeProperNoun) =>
        [.. entries.Where(entry => entry.IsUpTo(maxPrefecture, maxGroup) && (includeProperNoun || !entry.IsProperNoun()))];

    /// <summary>Removes search keywords such as "[#particle]" from a meaning.</summary>
    public static string WithoutHashTags(this string str) => KeywordMarker().Replace(str, "");

    /// <summary>A search keyword inside a meaning.</summary>
    [GeneratedRegex(@"\[#[\d\w]*\]")]
    public static partial Regex KeywordMarker();
}
