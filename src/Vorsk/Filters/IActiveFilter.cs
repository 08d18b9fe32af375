/// <summary>A list filter that reports whether it currently excludes anything.</summary>
public interface IActiveFilter
{
    ReadOnlyReactiveValue<bool> HasAnyFilterActive { get; }
}
