using System.Runtime.InteropServices;

namespace Engine2D;

/// <summary>
/// Keeps all renderers sorted in draw order. Characters move all the time but rarely pass each other, so the previous frame's
/// order is only adjusted.
/// </summary>
internal static class WorldOrder
{
    private static readonly List<Renderer> Sorted = [];
    private static int _knownStructure = -1;

    /// <summary>All running renderers, from the back to the front, with their areas up to date.</summary>
    public static ReadOnlySpan<Renderer> Refresh()
    {
        if (_knownStructure != Steps.WorldVersion)
        {
            _knownStructure = Steps.WorldVersion;
            CollectAll();
            Sorted.Sort(static (a, b) => a.Key.CompareTo(b.Key));
        }

        var sorted = CollectionsMarshal.AsSpan(Sorted);
        var moved = false;
        foreach (var renderer in sorted)
            moved |= renderer.Refresh(renderer.Key.Place);
        if (moved)
            Repair(sorted);
        return sorted;
    }

    private static void CollectAll()
    {
        Sorted.Clear();
        Collect(Scenes.Surviving.RootList);
        foreach (var scene in Scenes.Loaded)
            Collect(scene.RootList);
        for (var i = 0; i < Sorted.Count; i++)
            Sorted[i].Refresh(i);
    }

    private static void Collect(List<SceneObject> objects)
    {
        foreach (var sceneObject in objects)
        {
            if (!sceneObject.ActiveInHierarchy)
                continue;

            var components = sceneObject.Components;
            for (var i = 0; i < components.Count; i++)
                if (components[i] is Renderer { IsRunning: true } renderer)
                    Sorted.Add(renderer);
            Collect(sceneObject.ChildList);
        }
    }

    private static void Repair(Span<Renderer> sorted)
    {
        for (var i = 1; i < sorted.Length; i++)
        {
            var renderer = sorted[i];
            var key = renderer.Key;
            var place = i;
            for (; place > 0 && key.CompareTo(sorted[place - 1].Key) < 0; place--)
                sorted[place] = sorted[place - 1];
            sorted[place] = renderer;
        }
    }
}
