/*
 * Decides which words of a list are shown and in what order. Toggles change the criteria through
 * the Add, Remove and Set methods, and Apply then runs each word through Passes, which asks one
 * delegate per criterion. What remains is sorted by the chosen sorting, and a search text finally
 * reorders it by closeness. Mastery, learning status and due date are read from the review data
 * during Apply, so a result reflects that data only as it was then.
 */
using System.Globalization;
using Tools;

/// <summary>Filters and sorts a word list. A word must match every criterion, and any one value of each.</summary>
public sealed class DictionaryEntryFilter(LearningWordsSaveDataHolder reviews)
    : ListFilter<DictionaryEntryFilter.Sorting>("dictionary", Sorting.Discovered, SortingOrder.Desc)
{
    public enum Sorting
    {
        Mastery = 0,
        Discovered = 1,
        ReviewDueDate = 2,
        Alphabetical = 3,
    }

    /// <summary>The order of Japanese dictionaries, in which hiragana and katakana are mixed.</summary>
    private static readonly StringComparer KanaOrder = StringComparer.Create(CultureInfo.GetCultureInfo("ja"), CompareOptions.None);

    /// <summary>
    /// Equal flags mean no restriction, so both on gives the same words as both off. With only
    /// isGrammar on, an entry passes if its IsGrammar is true; with only isVocabulary on, if it is
    /// false.
    /// </summary>
    public Func<DictionaryEntry, bool, bool, bool> GrammarVocabularyFilter = static (entry, isGrammar, isVocabulary) =>
        isGrammar == isVocabulary || entry.IsGrammar == isGrammar;

    /// <summary>
    /// An empty list of chosen values means the criterion is off, here and in the three filters
    /// below.
    /// </summary>
    public Func<DictionaryEntry, List<string>, bool> JLPTLevelFilter = static (entry, levels) => levels.Count == 0 || levels.Contains(entry.JLPT);

    public Func<DictionaryEntry, List<WordTagData>, bool> TagFilter = static (entry, tags) => tags.Count == 0 || entry.Tags.Any(tags.Contains);

    /// <summary>
    /// Proper nouns pass while no level is chosen and drop out as soon as one is, whatever the
    /// level. DictionaryEntryExistingsFilterDataContainer leaves them out of the offered levels in
    /// the same way.
    /// </summary>
    public Func<DictionaryEntry, List<int>, LearningWordsSaveDataHolder, bool> MasteryFilter = static (entry, levels, reviews) =>
        levels.Count == 0 || !entry.IsProperNoun() && levels.Contains(reviews.GetMasteryLevel(entry.Key, isPrevious: false));

    /// <summary>
    /// Chosen statuses are matched by flag through HasAny, not by equality, and proper nouns drop
    /// out once any is chosen.
    /// </summary>
    public Func<DictionaryEntry, List<LearningStatus>, LearningWordsSaveDataHolder, bool> LearningStatusFilter = static (entry, statuses, reviews) =>
        statuses.Count == 0 || !entry.IsProperNoun() && HasAny(reviews.GetLearningStatus(entry.Key), statuses);

    /// <summary>
    /// One hit in any of the word, its meaning, its tags or its conjugated forms is enough. The
    /// conjugated forms come last, so they are gone through only for entries that nothing else has
    /// matched.
    /// </summary>
    public Func<DictionaryEntry, SearchedText, bool> SearchFilter = static (entry, search) =>
        search.IsEmpty
        || search.IsIn(entry.Word)
        || MeaningContainsSearch(entry, search)
        || TagContainsSearch(entry, search)
        || ConjugatedFormsContainsSearch(entry, search);

    public List<string> JLPTLevels { get; set; } = [];

    public List<int> Masteries { get; set; } = [];

    public List<WordTagData> Tags { get; set; } = [];

    public List<LearningStatus> LearningStatusList { get; set; } = [];

    public bool IsGrammar { get; set; }

    public bool IsVocabulary { get; set; }

    /// <summary>
    /// The search text doesn't count here: a filter with only a search reports itself as inactive,
    /// although Apply still narrows the list by it.
    /// </summary>
    public override bool IsActive => IsGrammar || IsVocabulary || JLPTLevels.Count + Tags.Count + Masteries.Count + LearningStatusList.Count > 0;

    /// <summary>Grammar words are matched by their keywords only, because their long explanations would match almost any search.</summary>
    public static bool MeaningContainsSearch(DictionaryEntry entry, SearchedText search)
    {
        // For vocabulary the whole text is searched; for grammar, only the stretches that
        // KeywordMarker matches.
        var meaning = entry.SearchedMeaning;
        if (!entry.IsGrammar)
            return search.IsIn(meaning);

        // EnumerateMatches yields just positions and lengths, so each keyword is cut out of the
        // text. The search has to lie within a single keyword; one that spans two of them finds
        // nothing.
        foreach (var keyword in KorvelExtensions.KeywordMarker().EnumerateMatches(meaning))
            if (search.IsIn(meaning.Substring(keyword.Index, keyword.Length)))
                return true;
        return false;
    }

    public static bool TagContainsSearch(DictionaryEntry entry, SearchedText search)
    {
        foreach (var tag in entry.Tags)
            if (search.IsIn(tag.Text))
                return true;
        return false;
    }

    public static bool ConjugatedFormsContainsSearch(DictionaryEntry entry, SearchedText search)
    {
        // Entries without a ConjugableEntry have no forms to compare, so they can't match here.
        if (entry.ConjugableEntry == null)
            return false;

        // Lets an inflected form typed by the player lead to its dictionary entry.
        foreach (var form in entry.ConjugableEntry.ConjugatedFormsDict.Values)
            if (search.IsIn(form))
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

    /// <summary>A word that is searched for by its name comes before those that only mention it.</summary>
    public DictionaryEntry[] Apply(IEnumerable<DictionaryEntry> entries)
    {
        // Where and the sorting are lazy; the collection expression below runs them, so callers
        // get a finished array that later changes to the criteria don't touch.
        var found = Sort(entries.Where(Passes));
        // OrderBy is stable, so words at the same distance keep the order of the chosen sorting.
        // With distances 2, 0, 2 for A, B, C the result is B, A, C.
        return [.. Searched.IsEmpty ? found : found.OrderBy(entry => Searched.GetDistance(entry.Word, entry.Meaning))];
    }

    /// <summary>
    /// The criteria are joined by AND and stop at the first failure, which leaves the text search,
    /// with its loops over tags and forms, to words that pass everything else. A new criterion has
    /// to be added here and, if it should count as active, in IsActive.
    /// </summary>
    private bool Passes(DictionaryEntry entry) =>
        GrammarVocabularyFilter(entry, IsGrammar, IsVocabulary)
        && JLPTLevelFilter(entry, JLPTLevels)
        && TagFilter(entry, Tags)
        && MasteryFilter(entry, Masteries, reviews)
        && LearningStatusFilter(entry, LearningStatusList, reviews)
        && SearchFilter(entry, Searched);

    /// <summary>The input is in order of discovery. Descending by due date puts the most urgent word first.</summary>
    private IEnumerable<DictionaryEntry> Sort(IEnumerable<DictionaryEntry> entries) => SortingType switch
    {
        Sorting.Mastery => Sort(entries, entry => reviews.GetMasteryLevel(entry.Key, isPrevious: false), IsAscending),
        Sorting.Discovered when IsAscending => entries,
        Sorting.ReviewDueDate => Sort(entries, ExtractReviewDeadlineForSorting, !IsAscending),
        Sorting.Alphabetical => Sort(entries, static entry => entry.Reading, IsAscending, KanaOrder),
        _ => entries.Reverse(),
    };

    /// <summary>Sorts today's reviews first, then other reviewed words, each by remaining time; words without a record come last.</summary>
    private long ExtractReviewDeadlineForSorting(DictionaryEntry entry) => reviews.Get(entry.Key) is { } word
        ? word.ReviewDeadline.Ticks + (word.IsElligibleToReviewToday ? long.MinValue / 2 : 0)
        : long.MaxValue;

    /// <summary>
    /// HasFlag asks whether all bits of the wanted value are set in the word's status. A status
    /// with bits 1 and 2 matches a wanted 2 but not a wanted 4; a wanted value of zero would match
    /// every status.
    /// </summary>
    private static bool HasAny(LearningStatus status, List<LearningStatus> wanted) => wanted.Exists(one => status.HasFlag(one));
}
