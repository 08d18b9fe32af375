namespace Engine2D;

/// <summary>A scene path in an authored field. A scene that doesn't exist is a content error.</summary>
public sealed record ScenePath(string Path)
{
    public static ScenePath Parse(string path) =>
        ContentFolder.Has(path + ".json") ? new ScenePath(path) : throw new ContentException(SceneFile.Missing(path));

    public static implicit operator string(ScenePath scene) => scene.Path;
}
