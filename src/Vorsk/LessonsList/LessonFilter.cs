using Tools;

/// <summary>Which of the lessons a list shows, and in what order. The order is remembered from game to game.</summary>
public sealed class LessonFilter(JapaneseWordDictionary wordDictionary)
{
    public enum Sorting
    {
        Discovered = 0,
        Type = 1,
        Alaphabetical = 2,
    }

    private readonly IntOption _sortingTypeOption = new("lesson_sorting_type", (int)Sorting.Discovered);
    private readonly IntOption _sortingOrderOption = new("lesson_sorting_order", (int)SortingOrder.Desc);

    /// <summary>In small letters.</summary>
    public string Search { get; private set; } = "";

    public List<WordTagData> Tags { get; } = [];

    public List<LessonCategory> Categories { get; } = [];

    public Sorting SortingType => (Sorting)_sortingTypeOption.Value;

    public SortingOrder SortingOrder => (SortingOrder)_sortingOrderOption.Value;

    /// <summary>The text that is searched for does not count.</summary>
    public bool IsActive => Tags.Count > 0 || Categories.Count > 0;

    public void SetSearch(string search) => Search = search.ToLowerInvariant();

    public void AddTag(WordTagData tag) => Add(Tags, tag);

    public void RemoveTag(WordTagData tag) => Tags.Remove(tag);

    public void AddCategory(LessonCategory category) => Add(Categories, category);

    public void RemoveCategory(LessonCategory category) => Categories.Remove(category);

    public void SetSorting(Sorting sorting) => _sortingTypeOption.Value = (int)sorting;

    public void SetSortingOrder(SortingOrder order) => _sortingOrderOption.Value = (int)order;

    /// <summary>None stays none.</summary>
    public LessonData[]? Apply(LessonData[]? list) =>
        list == null ? null : [.. SortFilter(list.Where(CategoriesFilter).Where(TagsFilter).Where(SearchFilter))];

    private bool CategoriesFilter(LessonData lesson) => Categories.Count == 0 || lesson.GetCategories().Exists(Categories.Contains);

    /// <summary>Only words have tags.</summary>
    private bool TagsFilter(LessonData lesson) => Tags.Count == 0 || GetWords(lesson).Any(word => word.Tags.Any(Tags.Contains));

    private bool SearchFilter(LessonData lesson) =>
        Search.Length == 0
        || (lesson.Title.GetOriginalGameText()?.GetText() ?? "").WithoutBBCode().ToLowerInvariant().Contains(Search, StringComparison.Ordinal)
        || GetWords(lesson).Any(IsFound);

    private bool IsFound(DictionaryEntry entry) =>
        entry.Word.Word.ToLowerInvariant().Contains(Search, StringComparison.Ordinal)
        || entry.Word.Reading.ToLowerInvariant().Contains(Search, StringComparison.Ordinal)
        || entry.Word.Romanji.Contains(Search, StringComparison.Ordinal);

    private DictionaryEntry[] GetWords(LessonData lesson) =>
        lesson is WordLessonData words ? wordDictionary.GetWordsFromLesson(words) ?? [] : [];

    /// <summary>The list comes with the last completed lesson first.</summary>
    private IEnumerable<LessonData> SortFilter(IEnumerable<LessonData> lessons) => (SortingType, SortingOrder) switch
    {
        (Sorting.Discovered, SortingOrder.Asc) => lessons.Reverse(),
        (Sorting.Type, var order) => Sort(lessons, static lesson => string.Concat(lesson.GetCategories()), order),
        (Sorting.Alaphabetical, var order) => Sort(lessons, static lesson => lesson.Title.ToString(), order),
        _ => lessons,
    };

    private static IEnumerable<LessonData> Sort(IEnumerable<LessonData> lessons, Func<LessonData, string> text, SortingOrder order) =>
        order == SortingOrder.Asc
            ? lessons.OrderBy(text, StringComparer.CurrentCulture)
            : lessons.OrderByDescending(text, StringComparer.CurrentCulture);

    private static void Add<T>(List<T> list, T item)
    {
        if (!list.Contains(item))
            list.Add(item);
    }
}
