/// <summary>What narrows a list, and whether it does so at present.</summary>
public interface IActiveFilter
{
    ReadOnlyReactiveValue<bool> HasAnyFilterActive { get; }
}
