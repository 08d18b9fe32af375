/*
 * Translates between the state of a category or tag toggle and an entry in the filter's lists:
 * IsChosen looks the entry up and Choose adds or removes it. Which toggles are offered comes from
 * LessonExistingFiltersDataContainer, which looks at the unfiltered list, so choosing one filter
 * does not take away the others.
 */
using Tools;

// The search field and the filter and sort toggles of the lesson list.

public sealed class LessonCategoryFilterToggle : FilterToggle<LessonFilter>, ILessonCategory, IHasLessonCategory
{
    [Authored] private LessonCategory _category;

    public LessonCategory Category => _category;

    public bool HasCategory(LessonCategory category) => category == _category;

    protected override bool IsChosen(LessonFilter filter) => filter.Categories.Contains(_category);

    protected override void Choose(LessonFilter filter, bool isOn) => AddOrRemove(isOn, _category, filter.AddCategory, filter.RemoveCategory);
}

public sealed class LessonSortFilterToggle : SortFilterToggle<LessonFilter, LessonFilter.Sorting>;

public sealed class LessonTagFilterToggle : FilterToggle<LessonFilter>
{
    public WordTagData? Tag => this.ListenAbove<WordTagData>().Value;

    /// <summary>
    /// Checked again when either the list's tags or this toggle's own tag changes.
    /// </summary>
    protected override Observable<bool> IsOffered => this.GetAbove<LessonExistingFiltersDataContainer>()!.ExistingTags
        .CombineLatest(this.ListenAbove<WordTagData>(), static (tags, tag) => tags.Contains(tag));

    protected override bool IsChosen(LessonFilter filter) => Tag != null && filter.Tags.Contains(Tag);

    protected override void Choose(LessonFilter filter, bool isOn)
    {
        // Without a tag above, a click leaves the filter as it is.
        if (Tag != null)
            AddOrRemove(isOn, Tag, filter.AddTag, filter.RemoveTag);
    }
}

/// <summary>Offers only the categories that occur in the list.</summary>
public sealed class LessonCategoryFiltersDisplayer : Component
{
    [Authored] private LessonCategoryFilterToggle[] _toggles = [];

    protected override void OnEnabled() => this.GetAbove<LessonExistingFiltersDataContainer>()!.ExistingCategories.Subscribe(categories =>
    {
        // The toggles are a fixed set that is only shown or hidden: if the lessons have categories
        // A and B, a toggle for C is switched off.
        foreach (var toggle in _toggles)
            toggle.Object.SetActive(categories.Contains(toggle.Category));
    }).AddToEnabled(this);
}

public sealed class LessonTagFiltersInstantiator : TagTogglesInstantiator
{
    protected override Observable<WordTagData[]> Tags => this.GetAbove<LessonExistingFiltersDataContainer>()!.ExistingTags;
}

public sealed class LessonListInputField : FilterSearchField<LessonFilter>;
