namespace Engine2D;

/// <summary>An object and its descendants, as defined in content, from which copies are made.</summary>
public sealed class Template
{
    internal Template(string name, ContentNode node)
    {
        (Name, Node) = (name, node);
        ContentCheck.Note(this);
    }

    public string Name { get; }

    /// <summary>The layer of the object, known without making a copy.</summary>
    public int Layer =>
        Node["layer"] is { } layer ? Layers.Index(layer.AsText())
        : Node["use"] is { } use ? ((Template)Assets.Refer(typeof(Template), use)).Layer
        : 0;

    /// <summary>The object as content describes it.</summary>
    internal ContentNode Node { get; private set; }

    /// <summary>
    /// Adds a copy as a child of <paramref name="parent"/>, or to the active scene. Its components are created before the call
    /// returns.
    /// </summary>
    public SceneObject Copy(SceneObject? parent = null)
    {
        var copy = ObjectBuilder.Build(this, isInterface: parent?.Transform is RectTransform);
        if (parent == null)
            return Scenes.Add(copy);

        copy.SetParent(parent, keepWorldPlacement: false);
        return copy;
    }

    /// <summary>Adds a copy and returns its component of the given type.</summary>
    public T Copy<T>(SceneObject? parent = null) where T : class =>
        Copy(parent).GetBelow<T>(includeInactive: true) ?? throw Node.Error($"The template has no {typeof(T).Name}.");

    /// <summary>
    /// The asset that a field of a component on the root object references, read without making a copy; null if the field is not
    /// set.
    /// </summary>
    public TAsset? AssetOf<TComponent, TAsset>(string field) where TComponent : Component where TAsset : DataAsset
    {
        var values = Node[typeof(TComponent).Name];
        if ((values?[field] ?? values?[field.TrimStart('_')]) is { } reference)
            return (TAsset)Assets.Refer(typeof(TAsset), reference);

        return Node["use"] is { } use ? ((Template)Assets.Refer(typeof(Template), use)).AssetOf<TComponent, TAsset>(field) : null;
    }

    internal static Template Load(string path)
    {
        var template = new Template(path[(path.LastIndexOf('/') + 1)..], ContentReader.Read(path + ".json"));
        Assets.Watch(path + ".json", () => template.Node = ContentReader.Read(path + ".json"));
        return template;
    }
}
