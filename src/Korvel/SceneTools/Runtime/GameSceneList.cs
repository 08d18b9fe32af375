using Tools;

namespace SceneTools;

/// <summary>All scenes of the game. If tags or paths are duplicated, the first entry wins.</summary>
public sealed class GameSceneList : StaticDataHolder<SceneReferenceHolder[]>
{
    public bool Exists(string? tag) => GetScene(tag) != null;

    public SceneReferenceHolder? GetScene(string? tag) => Array.Find(Value, scene => scene.Tag == tag);

    public string? GetPath(string? tag) => GetScene(tag)?.Path;

    public string? GetTag(string path) => Array.Find(Value, scene => scene.Path == path)?.Tag;
}
