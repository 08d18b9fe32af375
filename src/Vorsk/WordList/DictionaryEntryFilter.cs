using System.Text.RegularExpressions;
using Japanese;
using Tools;

/// <summary>Filters and sorts a word list. A word must match every criterion, and any one value of each.</summary>
public sealed partial class DictionaryEntryFilter(LearningWordsSaveDataHolder reviews)
    : ListFilter<DictionaryEntryFilter.Sorting>("dictionary", Sorting.Discovered, SortingOrder.Desc)
{
    public enum Sorting
    {
        Mastery = 0,
        Discovered = 1,
        ReviewDueDate = 2,
        Alphabetical = 3,
    }

    public Func<DictionaryEntry, bool, bool, bool> GrammarVocabularyFilter = static (entry, isGrammar, isVocabulary) =>
        isGrammar == isVocabulary || entry.IsGrammar == isGrammar;

    public Func<DictionaryEntry, List<string>, bool> JLPTLevelFilter = static (entry, levels) => levels.Count == 0 || levels.Contains(entry.JLPT);

    public Func<DictionaryEntry, List<WordTagData>, bool> TagFilter = static (entry, tags) => tags.Count == 0 || entry.Tags.Any(tags.Contains);

    public Func<DictionaryEntry, List<int>, LearningWordsSaveDataHolder, bool> MasteryFilter = static (entry, levels, reviews) =>
        levels.Count == 0 || !entry.IsProperNoun() && levels.Contains(reviews.GetMasteryLevel(entry.Key, isPrevious: false));

    public Func<DictionaryEntry, List<LearningStatus>, LearningWordsSaveDataHolder, bool> LearningStatusFilter = static (entry, statuses, reviews) =>
        statuses.Count == 0 || !entry.IsProperNoun() && HasAny(reviews.GetLearningStatus(entry.Key), statuses);

    public Func<DictionaryEntry, string?, bool> SearchFilter = static (entry, search) =>
        string.IsNullOrEmpty(search)
        || JapaneseWordContainsSearch(entry.Word, search)
        || MeaningContainsSearch(entry, search)
        || TagContainsSearch(entry, search)
        || ConjugatedFormsContainsSearch(entry, search);

    public List<string> JLPTLevels { get; set; } = [];

    public List<int> Masteries { get; set; } = [];

    public List<WordTagData> Tags { get; set; } = [];

    public List<LearningStatus> LearningStatusList { get; set; } = [];

    public bool IsGrammar { get; set; }

    public bool IsVocabulary { get; set; }

    public override bool IsActive => IsGrammar || IsVocabulary || JLPTLevels.Count + Tags.Count + Masteries.Count + LearningStatusList.Count > 0;

    public static bool JapaneseWordContainsSearch(JapaneseWord word, string search) =>
        Contains(word.Word, search) || Contains(word.Reading, search) || word.Romanji.Contains(search, StringComparison.Ordinal);

    /// <summary>Grammar words are matched by their keywords only, because their long explanations would match almost any search.</summary>
    public static bool MeaningContainsSearch(DictionaryEntry entry, string search)
    {
        var meaning = entry.SearchedMeaning;
        search = search.ToLowerInvariant();
        if (!entry.IsGrammar)
            return meaning.Contains(search, StringComparison.Ordinal);

        foreach (var keyword in KeywordPattern().EnumerateMatches(meaning))
            if (meaning.AsSpan(keyword.Index, keyword.Length).Contains(search, StringComparison.Ordinal))
                return true;
        return false;
    }

    public static bool TagContainsSearch(DictionaryEntry entry, string search)
    {
        foreach (var tag in entry.Tags)
            if (Contains(tag.Text, search))
                return true;
        return false;
    }

    public static bool ConjugatedFormsContainsSearch(DictionaryEntry entry, string search)
    {
        if (entry.ConjugableEntry == null)
            return false;

        foreach (var form in entry.ConjugableEntry.ConjugatedFormsDict.Values)
            if (JapaneseWordContainsSearch(form, search))
                return true;
        return false;
    }

    public void SetIsGrammar(bool isGrammar) => IsGrammar = isGrammar;

    public void SetIsVocabulary(bool isVocabulary) => IsVocabulary = isVocabulary;

    public void AddJlpt(string level) => AddOnce(JLPTLevels, level);

    public void RemoveJLPT(string level) => JLPTLevels.Remove(level);

    public void AddMastery(int level) => AddOnce(Masteries, level);

    public void RemoveMastery(int level) => Masteries.Remove(level);

    public void AddLearningStatus(LearningStatus status) => AddOnce(LearningStatusList, status);

    public void RemoveLearningStatus(LearningStatus status) => LearningStatusList.Remove(status);

    public void RemoveAllLearningStatus() => LearningStatusList.Clear();

    public void AddTag(WordTagData tag) => AddOnce(Tags, tag);

    public void RemoveTag(WordTagData tag) => Tags.Remove(tag);

    public DictionaryEntry[] Apply(IEnumerable<DictionaryEntry> entries) => [.. Sort(entries.Where(Passes))];

    private bool Passes(DictionaryEntry entry) =>
        GrammarVocabularyFilter(entry, IsGrammar, IsVocabulary)
        && JLPTLevelFilter(entry, JLPTLevels)
        && TagFilter(entry, Tags)
        && MasteryFilter(entry, Masteries, reviews)
        && LearningStatusFilter(entry, LearningStatusList, reviews)
        && SearchFilter(entry, Search);

    /// <summary>The input is in order of discovery. Descending by due date puts the most urgent word first.</summary>
    private IEnumerable<DictionaryEntry> Sort(IEnumerable<DictionaryEntry> entries) => SortingType switch
    {
        Sorting.Mastery => Sort(entries, entry => reviews.GetMasteryLevel(entry.Key, isPrevious: false), IsAscending),
        Sorting.Discovered when IsAscending => entries,
        Sorting.ReviewDueDate => Sort(entries, ExtractReviewDeadlineForSorting, !IsAscending),
        Sorting.Alphabetical => Sort(entries, static entry => entry.Reading, IsAscending, StringComparer.Ordinal),
        _ => entries.Reverse(),
    };

    /// <summary>Sorts today's reviews first, then other reviewed words, each by remaining time; words without a record come last.</summary>
    private long ExtractReviewDeadlineForSorting(DictionaryEntry entry) => reviews.Get(entry.Key) is { } word
        ? word.ReviewDeadline.Ticks + (word.IsElligibleToReviewToday ? long.MinValue / 2 : 0)
        : long.MaxValue;

    private static bool HasAny(LearningStatus status, List<LearningStatus> wanted) => wanted.Exists(one => status.HasFlag(one));

    private static bool Contains(string text, string search) => text.ToLowerInvariant().Contains(search, StringComparison.Ordinal);

    [GeneratedRegex(@"\[#[\d\w]*\]")]
    private static partial Regex KeywordPattern();
}
