namespace Engine2D;

/// <summary>Something that a derived value can be computed from.</summary>
internal interface IChanging
{
    /// <summary>Changes with every change of the source.</summary>
    int Version { get; }

    IDisposable Watch(Action changed);
}
