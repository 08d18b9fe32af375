namespace Engine2D;

/// <summary>A value that an author may leave out. It is enabled when content sets it.</summary>
public readonly record struct Optional<T>(T Value, bool Enabled = true)
{
    public T Or(T otherwise) => Enabled ? Value : otherwise;
}
