using Tools;

namespace SceneTools;

/// <summary>The path of a scene that exists.</summary>
public sealed record SceneReference(string Path)
{
    public static SceneReference Parse(string path) => new(ScenePath.Parse(path).Path);
}

/// <summary>Gives a scene a short tag, by which other content and save slots refer to it.</summary>
public class SceneReferenceHolder : StaticDataHolder<SceneReference>, IScene
{
    [Authored] private string _tag = "";

    public string Tag => _tag;

    public string Path => Value.Path;

    public string ScenePath => Path;
}
