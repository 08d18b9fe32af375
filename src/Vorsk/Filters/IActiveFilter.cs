/// <summary>A list filter that reports whether it currently excludes anything.</summary>
public interface IActiveFilter
{
    ReadOnlyReactiveValue<bool> HasAnyFilterActive { get; }

    /// <summary>Closes the widgets of the filter, which cover what is chosen in the list.</summary>
    void CloseWidgets();
}
