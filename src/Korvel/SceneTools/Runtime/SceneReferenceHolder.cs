using Tools;

namespace SceneTools;

/// <summary>A scene that can be travelled to.</summary>
public interface IScene
{
    string ScenePath { get; }
}

/// <summary>A scene that is played on the way to another one, and may be skipped.</summary>
public interface ITransitionScene
{
    IScene NextScene { get; }

    bool SkipAndGoDirectlyToNextScene { get; }
}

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

/// <summary>All scenes of the game. If tags or paths are duplicated, the first entry wins.</summary>
public sealed class GameSceneList : StaticDataHolder<SceneReferenceHolder[]>
{
    public bool Exists(string? tag) => GetScene(tag) != null;

    public SceneReferenceHolder? GetScene(string? tag) => Array.Find(Value, scene => scene.Tag == tag);

    public string? GetPath(string? tag) => GetScene(tag)?.Path;

    public string? GetTag(string path) => Array.Find(Value, scene => scene.Path == path)?.Tag;
}
