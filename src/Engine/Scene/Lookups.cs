namespace Engine2D;

/// <summary>Finds components by class or interface, disabled ones included, in authored order.</summary>
public static class Lookups
{
    /// <summary>The first such component on the object itself.</summary>
    public static T? Get<T>(this SceneObject sceneObject) where T : class
    {
        var components = sceneObject.Components;
        for (var i = 0; i < components.Count; i++)
            if (components[i] is T found)
                return found;

        return null;
    }

    /// <summary>The first on the object or, failing that, on its nearest ancestor that has one.</summary>
    public static T? GetAbove<T>(this SceneObject sceneObject) where T : class
    {
        for (var above = sceneObject; above != null; above = above.Parent)
            if (above.Get<T>() is { } found)
                return found;

        return null;
    }

    /// <summary>The first on the object or its descendants, depth first.</summary>
    public static T? GetBelow<T>(this SceneObject sceneObject, bool includeInactive = false) where T : class
    {
        if (!includeInactive && !sceneObject.ActiveInHierarchy)
            return null;
        if (sceneObject.Get<T>() is { } own)
            return own;

        foreach (var child in sceneObject.Children)
            if (child.GetBelow<T>(includeInactive) is { } found)
                return found;

        return null;
    }

    public static List<T> GetAll<T>(this SceneObject sceneObject) where T : class => [.. sceneObject.Components.OfType<T>()];

    /// <summary>All on the object and its descendants, depth first.</summary>
    public static List<T> GetAllBelow<T>(this SceneObject sceneObject, bool includeInactive = false) where T : class
    {
        var found = new List<T>();
        Collect(sceneObject, includeInactive, found);
        return found;
    }

    public static T? Get<T>(this Component component) where T : class => component.Object.Get<T>();

    /// <summary>The first on the component's object or, failing that, on its nearest ancestor that has one.</summary>
    public static T? GetAbove<T>(this Component component) where T : class => component.Object.GetAbove<T>();

    /// <summary>The first on the component's object or its descendants, depth first.</summary>
    public static T? GetBelow<T>(this Component component, bool includeInactive = false) where T : class =>
        component.Object.GetBelow<T>(includeInactive);

    public static List<T> GetAll<T>(this Component component) where T : class => component.Object.GetAll<T>();

    public static List<T> GetAllBelow<T>(this Component component, bool includeInactive = false) where T : class =>
        component.Object.GetAllBelow<T>(includeInactive);

    /// <summary>The names from the root down to the object, for messages.</summary>
    public static string Path(this SceneObject sceneObject) =>
        sceneObject.Parent == null ? sceneObject.Name : $"{sceneObject.Parent.Path()}/{sceneObject.Name}";

    /// <summary>The descendant at a path of names, such as "Panel/Title"; null if there is none.</summary>
    public static SceneObject? Child(this SceneObject sceneObject, string path)
    {
        var found = sceneObject;
        foreach (var name in path.Split('/'))
        {
            found = found.Children.FirstOrDefault(child => child.Name == name);
            if (found == null)
                return null;
        }

        return found;
    }

    internal static void Collect<T>(SceneObject sceneObject, bool includeInactive, List<T> found) where T : class
    {
        if (!includeInactive && !sceneObject.ActiveInHierarchy)
            return;

        foreach (var component in sceneObject.Components)
            if (component is T match)
                found.Add(match);
        foreach (var child in sceneObject.Children)
            Collect(child, includeInactive, found);
    }
}
