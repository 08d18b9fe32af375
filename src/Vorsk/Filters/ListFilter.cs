using Tools;

/// <summary>What the lists of words, kanji and lessons have in common: a search text, criteria and an order.</summary>
public abstract class ListFilter
{
    /// <summary>In lower case.</summary>
    public string Search { get; private set; } = "";

    protected SearchedText Searched { get; private set; } = SearchedText.Nothing;

    /// <summary>True while a criterion is set; search and order do not count.</summary>
    public abstract bool IsActive { get; }

    public void SetSearch(string search) => (Search, Searched) = (search.ToLowerInvariant(), new SearchedText(search));

    protected static void AddOnce<T>(List<T> list, T item)
    {
        if (!list.Contains(item))
            list.Add(item);
    }
}

/// <summary>A filter whose sort order is stored in two settings prefixed with its name.</summary>
public abstract class ListFilter<TSorting>(string name, TSorting defaultSorting, SortingOrder defaultOrder) : ListFilter
    where TSorting : struct, Enum
{
    private readonly IntOption _sortingTypeOption = new($"{name}_sorting_type", (int)(object)defaultSorting);
    private readonly IntOption _sortingOrderOption = new($"{name}_sorting_order", (int)defaultOrder);

    public TSorting SortingType => (TSorting)(object)_sortingTypeOption.Value;

    public SortingOrder SortingOrder => (SortingOrder)_sortingOrderOption.Value;

    protected bool IsAscending => SortingOrder == SortingOrder.Asc;

    public void SetSorting(TSorting sorting) => _sortingTypeOption.Value = (int)(object)sorting;

    public void SetSortingOrder(SortingOrder order) => _sortingOrderOption.Value = (int)order;

    protected static IOrderedEnumerable<T> Sort<T, TKey>(IEnumerable<T> items, Func<T, TKey> key, bool isAscending, IComparer<TKey>? comparer = null) =>
        isAscending ? items.OrderBy(key, comparer) : items.OrderByDescending(key, comparer);
}
