namespace Engine2D;

/// <summary>A tree of objects that is opened and closed as one.</summary>
public sealed class Scene
{
    internal readonly List<SceneObject> RootList = [];

    internal Scene(string path) => Path = path;

    /// <summary>The content path that it was loaded from.</summary>
    public string Path { get; }

    public string Name => Path[(Path.LastIndexOf('/') + 1)..];

    /// <summary>True from the moment its objects run until it is unloaded.</summary>
    public bool IsOpen { get; private set; }

    public IReadOnlyList<SceneObject> Roots => RootList;

    /// <summary>Switches all roots on or off at once.</summary>
    public void SetRootsActive(bool active)
    {
        foreach (var root in RootList.ToArray())
            root.SetActive(active);
    }

    /// <summary>
    /// Activates all objects. Every <see cref="Component.OnCreated"/> of the scene runs before the first
    /// <see cref="Component.OnEnabled"/>.
    /// </summary>
    internal void Open()
    {
        IsOpen = true;
        SceneObject.RefreshActive(RootList.ToArray());
    }

    internal void Close()
    {
        for (var i = RootList.Count - 1; i >= 0; i = Math.Min(i, RootList.Count) - 1)
            RootList[i].DestroyNow();
        IsOpen = false;
    }
}
