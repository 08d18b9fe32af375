using TextTools;
using Tools;
using UITools;

// By what the player narrows and sorts the lesson list above.

/// <summary>Something that stands for one category of lessons.</summary>
public interface ILessonCategory
{
    LessonCategory Category { get; }
}

public interface IHasLessonCategory
{
    bool HasCategory(LessonCategory category);
}

/// <summary>A toggle that changes the filter. A click applies it once the toggle has its new state.</summary>
public abstract class LessonFilterToggle : BasicToggle
{
    private LessonFilterDataContainer? _filterData;

    protected LessonFilter? Filter => FilterData.Value;

    private LessonFilterDataContainer FilterData => _filterData ??= this.GetAbove<LessonFilterDataContainer>()!;

    protected abstract bool IsChosen(LessonFilter filter);

    protected override void OnCreated()
    {
        base.OnCreated();
        Toggle.Clicked.DelayFrames(1).Subscribe(_ => FilterData.ApplyCurrentFilter()).AddTo(this);
    }

    protected override void OnEnabled() => ShowState();

    protected void ShowState() => Toggle.SetSilently(Filter != null && IsChosen(Filter));
}

public sealed class LessonCategoryFilterToggle : LessonFilterToggle, ILessonCategory, IHasLessonCategory
{
    [Authored] private LessonCategory _category;

    public LessonCategory Category => _category;

    public bool HasCategory(LessonCategory category) => category == _category;

    protected override bool IsChosen(LessonFilter filter) => filter.Categories.Contains(_category);

    protected override void OnValueChanged(bool isEnabled)
    {
        if (isEnabled)
            Filter?.AddCategory(_category);
        else
            Filter?.RemoveCategory(_category);
    }
}

/// <summary>One of the orders; the group of the toggle lets only one of them be on.</summary>
public sealed class LessonSortFilterToggle : LessonFilterToggle
{
    [Authored] private LessonFilter.Sorting _sorting;
    [Authored] private SortingOrder _sortingOrder;

    protected override bool IsChosen(LessonFilter filter) => (filter.SortingType, filter.SortingOrder) == (_sorting, _sortingOrder);

    protected override void OnValueChanged(bool isEnabled)
    {
        if (!isEnabled)
            return;

        Filter?.SetSorting(_sorting);
        Filter?.SetSortingOrder(_sortingOrder);
    }
}

public sealed class LessonTagFilterToggle : LessonFilterToggle
{
    private WordTagDataContainer _tagData = null!;

    public WordTagData? Tag => _tagData.Value;

    protected override void OnCreated()
    {
        _tagData = this.Get<WordTagDataContainer>()!;
        base.OnCreated();
        this.GetAbove<LessonExistingFiltersDataContainer>()!.ExistingTags
            .CombineLatest(_tagData.Property, static (tags, tag) => tag != null && tags.Contains(tag))
            .Subscribe(isOffered =>
            {
                ShowState();
                Object.SetActive(isOffered);
            })
            .AddTo(this);
    }

    protected override bool IsChosen(LessonFilter filter) => Tag != null && filter.Tags.Contains(Tag);

    protected override void OnValueChanged(bool isEnabled)
    {
        if (Tag == null)
            return;

        if (isEnabled)
            Filter?.AddTag(Tag);
        else
            Filter?.RemoveTag(Tag);
    }
}

/// <summary>Offers only the categories that occur in the list.</summary>
public sealed class LessonCategoryFiltersDisplayer : Component
{
    [Authored] private LessonCategoryFilterToggle[] _toggles = [];

    protected override void OnEnabled() => this.GetAbove<LessonExistingFiltersDataContainer>()!.ExistingCategories.Subscribe(categories =>
    {
        foreach (var toggle in _toggles)
            toggle.Object.SetActive(categories.Contains(toggle.Category));
    }).AddToEnabled(this);
}

/// <summary>Keeps a toggle for each tag that occurs in the list.</summary>
public sealed class LessonTagFiltersInstantiator : Component
{
    [Authored] private Template _tagTemplate = null!;
    [Authored] private SceneObject _container = null!;

    private readonly List<WordTagDataContainer> _instanciatedTags = [];

    protected override void OnCreated()
    {
        foreach (var child in _container.Children.ToArray())
            child.Destroy();
        this.GetAbove<LessonExistingFiltersDataContainer>()!.ExistingTags.Subscribe(ShowTags).AddTo(this);
    }

    private void ShowTags(WordTagData[] tags)
    {
        while (_instanciatedTags.Count < tags.Length)
            _instanciatedTags.Add(_tagTemplate.Copy<WordTagDataContainer>(_container));
        for (var i = 0; i < _instanciatedTags.Count; i++)
            _instanciatedTags[i].SetValue(tags.ElementAtOrDefault(i));
    }
}

/// <summary>Searches the list while the player types.</summary>
public sealed class LessonListInputField : Component
{
    private string _previousInput = "";

    protected override void OnCreated()
    {
        var filterData = this.GetAbove<LessonFilterDataContainer>()!;
        this.Get<TextField>()!.Changed.Select(static text => text.ToLowerInvariant()).Where(text => text != _previousInput).Subscribe(text =>
        {
            _previousInput = text;
            filterData.Search(text);
        }).AddTo(this);
    }
}

/// <summary>Gives the image on its object the colour of the category above it.</summary>
public sealed class LessonCategoryColorApplier : Component
{
    [Authored] private LessonCategoryDataLibrary _library = null!;

    protected override void OnStarted() => this.Get<Image>()!.Material = _library.GetColorMaterial(this.GetAbove<ILessonCategory>()!.Category);
}

public sealed class LessonCategoryTextView : BasicText
{
    [Authored] private LessonCategoryDataLibrary _library = null!;

    protected override void OnStarted() => SetText(_library.GetLabel(this.GetAbove<ILessonCategory>()!.Category) ?? "");
}
