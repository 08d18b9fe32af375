using Tools;

/// <summary>The filter that the lesson list on its object follows. Changes count once the filter is applied.</summary>
public sealed class LessonFilterDataContainer : ReactivePropertyDataContainer<LessonFilter?>, IActiveFilter
{
    private readonly ReactiveValue<bool> _isActive = new();

    public ReadOnlyReactiveValue<bool> HasAnyFilterActive => _isActive;

    public void Search(string content)
    {
        if (Value is not { } filter || content == filter.Search)
            return;

        filter.SetSearch(content);
        ApplyCurrentFilter();
    }

    public void ApplyCurrentFilter()
    {
        SetValue(Value, forceNotify: true);
        _isActive.Value = Value?.IsActive ?? false;
    }
}
