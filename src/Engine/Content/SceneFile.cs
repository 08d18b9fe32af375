namespace Engine2D;

/// <summary>A parsed scene file, ready to be built.</summary>
internal sealed class SceneFile
{
    private static readonly string[] Names = ["map", "parts", "objects"];

    private readonly ContentNode _node;

    private SceneFile(ContentNode node)
    {
        foreach (var value in node.AsObject())
            if (!Names.Contains(value.Key))
                throw value.Error($"A scene has no \"{value.Key}\"{Spelling.Suggest(value.Key, Names)}");

        _node = node;
    }

    /// <summary>Distinguishes a scene from a template.</summary>
    public static bool IsScene(ContentNode node) => node["objects"] != null || node["map"] != null;

    /// <summary>Reads the file and preloads its map and textures, so that building the scene loads nothing. Safe on any thread.</summary>
    public static SceneFile Read(string path)
    {
        if (!ContentFolder.Has(path + ".json"))
            throw new ContentException(Missing(path));

        var scene = new SceneFile(ContentReader.Read(path + ".json"));
        if (scene._node["map"] is { IsText: true } map)
            Assets.Find<TileMap>(map.Text)?.LoadPictures();
        LoadPictures(scene._node, []);
        return scene;
    }

    public static string Missing(string path) =>
        $"There is no scene \"{path}\"{Spelling.Suggest(path, ContentFolder.Paths(".json"))}";

    /// <summary>Builds all objects of the file, without starting their components.</summary>
    public IReadOnlyList<SceneObject> Build() => ObjectBuilder.BuildScene(_node);

    /// <summary>Builds all objects of the file into the scene, without starting their components.</summary>
    public void Build(Scene scene)
    {
        foreach (var root in Build())
            root.MoveToScene(scene);
    }

    /// <summary>Loads every sprite that the node or a template in it names.</summary>
    private static void LoadPictures(ContentNode node, HashSet<string> templates)
    {
        foreach (var item in node.Items)
            LoadPictures(item, templates);
        if (!node.IsText || !node.Text.Contains('/'))
            return;

        if (node.Key != "use")
            _ = Assets.Find<Sprite>(node.Text)?.Texture.Pixels;
        else if (templates.Add(node.Text) && Assets.Find<Template>(node.Text) is { } template)
            LoadPictures(template.Node, templates);
    }
}
