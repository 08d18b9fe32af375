namespace Engine2D;

/// <summary>An object, with all below it, that is copied as often as needed.</summary>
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

    /// <summary>Adds a copy below the parent, or to the active scene; it is alive when the call returns.</summary>
    public SceneObject Copy(SceneObject? parent = null)
    {
        var copy = ObjectBuilder.Build(this, isInterface: parent?.Transform is RectTransform);
        if (parent == null)
            return Scenes.Add(copy);

        copy.SetParent(parent, keepWorldPlacement: false);
        return copy;
    }

    /// <summary>Adds a copy and gives its component of a class.</summary>
    public T Copy<T>(SceneObject? parent = null) where T : class =>
        Copy(parent).GetBelow<T>(includeInactive: true) ?? throw Node.Error($"The template has no {typeof(T).Name}.");

    /// <summary>The asset that a component of the object itself refers to, known without making a copy; none when it names none.</summary>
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
