using Tools;

/// <summary>Holds the filter of the list on its object. Changes take effect when the filter is applied.</summary>
public abstract class FilterDataContainer<TFilter> : ReactivePropertyDataContainer<TFilter?>, IActiveFilter where TFilter : ListFilter
{
    /// <summary>Opens the widgets of the filter.</summary>
    [Authored] private Toggle? _opener;

    private readonly ReactiveValue<bool> _isActive = new();

    public ReadOnlyReactiveValue<bool> HasAnyFilterActive => _isActive;

    public void Search(string text)
    {
        if (Value is not { } filter || text == filter.Search)
            return;

        filter.SetSearch(text);
        ApplyCurrentFilter();
    }

    public void ApplyCurrentFilter()
    {
        SetValue(Value, forceNotify: true);
        _isActive.Value = Value?.IsActive ?? false;
    }

    public void CloseWidgets()
    {
        if (_opener != null)
            _opener.IsOn = false;
    }
}
