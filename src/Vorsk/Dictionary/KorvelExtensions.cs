using System.Text.RegularExpressions;
using Japanese;
using Tools;

/// <summary>Finds words among others.</summary>
public static partial class KorvelExtensions
{
    /// <summary>The first word that is written like this.</summary>
    public static IJapaneseWordWithMeaning? GetEntryFromWord(this IEnumerable<IJapaneseWordWithMeaning> entries, string word) =>
        entries.FirstOrDefault(entry => entry.Word == word);

    /// <summary>The first entry that holds exactly these words.</summary>
    public static DictionaryEntry? GetWord(this IEnumerable<IJapaneseWordWithMeaning> entries, string[]? wordElements) =>
        wordElements.IsNullOrEmpty() ? null : entries.OfType<DictionaryEntry>().FirstOrDefault(entry =>
            entry.RelatedWords != null && entry.RelatedWords.Select(related => related.Word).SequenceEqual(wordElements));

    /// <summary>The different kanji of the words in order of appearance, without those of names.</summary>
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

    /// <summary>No groups mean all of them.</summary>
    public static DictionaryEntry[] GetAllWordsFromPrefecture(this IEnumerable<DictionaryEntry> entries, int prefecture, int[]? groups) =>
        [.. entries.Where(entry => entry.Prefecture == prefecture && (groups.IsNullOrEmpty() || groups.Contains(entry.Group)))];

    public static DictionaryEntry[] GetAllWordsUpToPrefectureAndGroup(
        this IEnumerable<DictionaryEntry> entries, int maxPrefecture, int maxGroup, bool includeProperNoun) =>
        [.. entries.Where(entry => entry.IsUpTo(maxPrefecture, maxGroup) && (includeProperNoun || !entry.IsProperNoun()))];

    /// <summary>The meaning without markers such as "[#particle]", by which the dictionary finds it.</summary>
    public static string WithoutHashTags(this string str) => KeywordMarker().Replace(str, "");

    [GeneratedRegex(@"\[#[\d\w]*\]")]
    private static partial Regex KeywordMarker();
}
