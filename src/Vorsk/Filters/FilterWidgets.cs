using Tools;
using UITools;

// Bases of the widgets by which the player searches, narrows and sorts the list above them.

/// <summary>Searches the list while the player types.</summary>
public abstract class FilterSearchField<TFilter> : Component where TFilter : ListFilter
{
    public string ProcessInput(string text) => text.ToLowerInvariant();

    protected override void OnCreated()
    {
        var filterData = this.GetAbove<FilterDataContainer<TFilter>>()!;
        this.Get<TextField>()!.Changed.Subscribe(text => filterData.Search(ProcessInput(text))).AddTo(this);
    }
}

/// <summary>A toggle that changes the filter. A click applies it a frame later, when all toggles of a group have their new state.</summary>
public abstract class FilterToggle<TFilter> : BasicToggle where TFilter : ListFilter
{
    protected FilterDataContainer<TFilter> FilterData { get; private set; } = null!;

    /// <summary>Tells whether the list has anything for the toggle to select; it is hidden otherwise. None shows it always.</summary>
    protected virtual Observable<bool>? IsOffered => null;

    /// <summary>True when the toggle takes its value out of the filter as it hides.</summary>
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

/// <summary>One of the orders; the group of the toggle lets only one of them be on.</summary>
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
