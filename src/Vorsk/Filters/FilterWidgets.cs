using Tools;
using UIFlow;
using UITools;

// Base classes of the search field and the filter and sort toggles of a list.

/// <summary>Searches the list while the player types.</summary>
public abstract class FilterSearchField<TFilter> : Component where TFilter : ListFilter
{
    public string ProcessInput(string text) => text.ToLowerInvariant();

    protected override void OnCreated()
    {
        var filterData = this.GetAbove<FilterDataContainer<TFilter>>()!;
        var field = this.Get<TextField>()!;
        field.Changed.Subscribe(text => filterData.Search(ProcessInput(text))).AddTo(this);
        field.Submitted.Subscribe(_ => filterData.CloseWidgets()).AddTo(this);
        this.GetAbove<UIScreenDisplayer>()?.Screen.IsInStack.Where(static isOpen => isOpen).Subscribe(_ => field.Text = "").AddTo(this);
    }
}

/// <summary>A toggle that changes the filter. A click applies it a frame later, when all toggles of a group have their new state.</summary>
public abstract class FilterToggle<TFilter> : BasicToggle where TFilter : ListFilter
{
    protected FilterDataContainer<TFilter> FilterData { get; private set; } = null!;

    /// <summary>Emits whether the list has anything for the toggle to select; the toggle is hidden otherwise. Null means always shown.</summary>
    protected virtual Observable<bool>? IsOffered => null;

    /// <summary>True to remove the toggle's value from the filter when the toggle is hidden.</summary>
    protected virtual bool LeavesFilterWhenHidden => false;

    protected abstract bool IsChosen(TFilter filter);

    protected abstract void Choose(TFilter filter, bool isOn);

    protected override void OnCreated()
    {
        FilterData = this.GetAbove<FilterDataContainer<TFilter>>()!;
        base.OnCreated();
        Toggle.Clicked.DelayFrames(1).Subscribe(_ => FilterData.ApplyCurrentFilter()).AddTo(this);
        IsOffered?.Subscribe(Offer).AddTo(this);
    }

    protected override void OnEnabled() => ShowState();

    protected sealed override void OnValueChanged(bool isEnabled)
    {
        if (FilterData.Value is { } filter)
            Choose(filter, isEnabled);
    }

    protected static void AddOrRemove<T>(bool isOn, T value, Action<T> add, Action<T> remove) => (isOn ? add : remove)(value);

    private void ShowState() => Toggle.SetSilently(FilterData.Value is { } filter && IsChosen(filter));

    private void Offer(bool isOffered)
    {
        ShowState();
        if (!isOffered && LeavesFilterWhenHidden && Toggle.IsOn)
            ForceDisable();
        Object.SetActive(isOffered);
    }

    private void ForceDisable()
    {
        Toggle.IsOn = false;
        FilterData.ApplyCurrentFilter();
    }
}

/// <summary>Selects one sort order; its toggle group keeps only one on.</summary>
public abstract class SortFilterToggle<TFilter, TSorting> : FilterToggle<TFilter>
    where TFilter : ListFilter<TSorting> where TSorting : struct, Enum
{
    [Authored] private TSorting _sorting;
    [Authored] private SortingOrder _sortingOrder;

    protected override bool IsChosen(TFilter filter) => filter.SortingType.Equals(_sorting) && filter.SortingOrder == _sortingOrder;

    protected override void Choose(TFilter filter, bool isOn)
    {
        if (!isOn)
            return;

        filter.SetSorting(_sorting);
        filter.SetSortingOrder(_sortingOrder);
    }
}
