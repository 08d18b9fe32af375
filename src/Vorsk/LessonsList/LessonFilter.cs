/*
 * Narrows a lesson list in three passes, by category, by word tag and by search text, and then
 * orders what is left. A lesson must pass all three, but within categories or tags one match is
 * enough. Word tags and word search go through the dictionary, so they reach word lessons only.
 * The toggles change Tags and Categories in place; the result is computed anew only when Apply is
 * called again.
 */
using Tools;

/// <summary>Filters and sorts a lesson list. The sort order is stored in the settings.</summary>
public sealed class LessonFilter(JapaneseWordDictionary wordDictionary)
    : ListFilter<LessonFilter.Sorting>("lesson", Sorting.Discovered, SortingOrder.Desc)
{
    public enum Sorting
    {
        /// <summary>
        /// Compares nothing: descending keeps the incoming order and ascending reverses it.
        /// </summary>
        Discovered = 0,
        Type = 1,
        Alaphabetical = 2,
    }

    public List<WordTagData> Tags { get; } = [];

    public List<LessonCategory> Categories { get; } = [];

    /// <summary>
    /// Neither the search text nor the sort order counts here.
    /// </summary>
    public override bool IsActive => Tags.Count > 0 || Categories.Count > 0;

    public void AddTag(WordTagData tag) => AddOnce(Tags, tag);

    public void RemoveTag(WordTagData tag) => Tags.Remove(tag);

    public void AddCategory(LessonCategory category) => AddOnce(Categories, category);

    public void RemoveCategory(LessonCategory category) => Categories.Remove(category);

    /// <summary>Returns null for a null list.</summary>
    public LessonData[]? Apply(LessonData[]? list) =>
        list == null ? null : [.. SortFilter(list.Where(CategoriesFilter).Where(TagsFilter).Where(SearchFilter))];

    private bool CategoriesFilter(LessonData lesson) => Categories.Count == 0 || lesson.GetCategories().Exists(Categories.Contains);

    /// <summary>Only words have tags.</summary>
    private bool TagsFilter(LessonData lesson) => Tags.Count == 0 || GetWords(lesson).Any(word => word.Tags.Any(Tags.Contains));

    /// <summary>
    /// Tests the title without its markup first, then the lesson's words; a missing title counts as
    /// empty text.
    /// </summary>
    private bool SearchFilter(LessonData lesson) =>
        Searched.IsEmpty
        || Searched.IsIn((lesson.Title.GetOriginalGameText()?.GetText() ?? "").WithoutBBCode())
        || GetWords(lesson).Any(entry => Searched.IsIn(entry.Word));

    /// <summary>
    /// Gives an empty array for other kinds of lesson, so choosing a tag drops them.
    /// </summary>
    private DictionaryEntry[] GetWords(LessonData lesson) =>
        lesson is WordLessonData words ? wordDictionary.GetWordsFromLesson(words) ?? [] : [];

    /// <summary>The input has the most recently completed lesson first.</summary>
    private IEnumerable<LessonData> SortFilter(IEnumerable<LessonData> lessons) => SortingType switch
    {
        Sorting.Discovered when IsAscending => lessons.Reverse(),
        Sorting.Type => Sort(lessons, static lesson => string.Concat(lesson.GetCategories()), IsAscending, StringComparer.CurrentCulture),
        Sorting.Alaphabetical => Sort(lessons, static lesson => lesson.Title.ToString(), IsAscending, StringComparer.CurrentCulture),
        _ => lessons,
    };
}

/// <summary>Holds the filter of the lesson list on its object.</summary>
public sealed class LessonFilterDataContainer : FilterDataContainer<LessonFilter>;
