namespace Engine2D;

/// <summary>An object, with all below it, that is copied as often as needed.</summary>
public sealed class Template
{
    /// <summary>Adds a copy below the parent, or to the active scene; it is alive when the call returns.</summary>
    public SceneObject Copy(SceneObject? parent = null) => throw new NotImplementedException();

    /// <summary>Adds a copy and gives its component of a class.</summary>
    public T Copy<T>(SceneObject? parent = null) where T : class =>
        Copy(parent).GetBelow<T>(includeInactive: true) ?? throw new ContentException($"The template has no {typeof(T).Name}.");
}
