namespace Engine2D;

/// <summary>
/// Resolves references such as "#Door/Leaf" among the objects of one content file. Of several objects with that name the nearest
/// wins: first a descendant of the referring object, then one of its parent, and so on. A template that is copied into a scene
/// may also name objects of that scene: "@Player".
/// </summary>
internal sealed class ObjectScope(ObjectScope.Tree tree, SceneObject own)
{
    /// <summary>True for field types that are resolved here: scene objects, components, transforms and interfaces.</summary>
    public static bool Finds(Type type) =>
        type == typeof(SceneObject) || type.IsInterface
        || type.IsAssignableTo(typeof(Component)) || type.IsAssignableTo(typeof(Transform));

    /// <summary>Returns null only for scene references during the content check, when templates are not in a scene.</summary>
    public object? Find(Type type, ContentNode reference)
    {
        if (reference.AsText().StartsWith('@') && ContentCheck.IsRunning)
            return null;

        var found = Find(reference);
        if (type == typeof(SceneObject))
            return found;
        if (type.IsInstanceOfType(found.Transform))
            return found.Transform;

        foreach (var component in found.Components)
            if (type.IsInstanceOfType(component))
                return component;

        throw reference.Error($"\"{found.Path()}\" has no {type.Name}.");
    }

    public SceneObject Find(ContentNode reference)
    {
        var path = reference.AsText();
        if (path.StartsWith('@'))
            return Scenes.FindNamed(path[1..]) ?? throw reference.Error($"There is no object \"{path[1..]}\" in the scene.");
        if (!path.StartsWith('#'))
            throw reference.Error($"An object of the same file is named with a number sign: \"#{path}\".");
        if (path == "#")
            return own;

        var steps = path[1..].Split('/');
        var (best, rival) = ((SceneObject?)null, (SceneObject?)null);
        foreach (var candidate in tree.Named(steps[^1]))
        {
            if (!IsAt(candidate, steps))
                continue;

            var order = best == null ? 1 : Nearness(candidate).CompareTo(Nearness(best));
            if (order > 0)
                (best, rival) = (candidate, null);
            else if (order == 0)
                rival = candidate;
        }

        if (rival != null)
            throw reference.Error($"\"{path}\" may be \"{best!.Path()}\" or \"{rival.Path()}\"; write more of the path.");

        return best ?? throw reference.Error($"There is no object \"{path}\"{Spelling.Suggest(path, tree.Names.Select(name => '#' + name))}");
    }

    private static bool IsAt(SceneObject candidate, string[] path)
    {
        var at = candidate;
        for (var i = path.Length - 1; i >= 0; i--, at = at.Parent)
            if (at == null || at.Name != path[i])
                return false;

        return true;
    }

    /// <summary>More shared ancestors means nearer; ties go to the object higher in the tree.</summary>
    private (int Shared, int Height) Nearness(SceneObject candidate)
    {
        var (ownDepth, depth) = (Depth(own), Depth(candidate));
        var (a, b) = (own, candidate);
        for (var i = ownDepth; i > depth; i--)
            a = a.Parent!;
        for (var i = depth; i > ownDepth; i--)
            b = b.Parent!;

        var shared = Math.Min(ownDepth, depth);
        for (; a != b && shared > 0; shared--)
            (a, b) = (a.Parent!, b.Parent!);
        return (shared, -depth);
    }

    private static int Depth(SceneObject sceneObject)
    {
        var depth = 0;
        for (var above = sceneObject; above != null; above = above.Parent)
            depth++;
        return depth;
    }

    /// <summary>The objects by name, indexed when the first reference is resolved.</summary>
    internal sealed class Tree
    {
        private Dictionary<string, List<SceneObject>>? _byName;

        public List<SceneObject> Roots { get; } = [];

        public IEnumerable<string> Names => ByName.Keys;

        private Dictionary<string, List<SceneObject>> ByName
        {
            get
            {
                if (_byName != null)
                    return _byName;

                _byName = [];
                Add(Roots);
                return _byName;
            }
        }

        public IReadOnlyList<SceneObject> Named(string name) => ByName.TryGetValue(name, out var objects) ? objects : [];

        private void Add(IReadOnlyList<SceneObject> objects)
        {
            foreach (var sceneObject in objects)
            {
                if (_byName!.TryGetValue(sceneObject.Name, out var namesakes))
                    namesakes.Add(sceneObject);
                else
                    _byName[sceneObject.Name] = [sceneObject];
                Add(sceneObject.Children);
            }
        }
    }
}
