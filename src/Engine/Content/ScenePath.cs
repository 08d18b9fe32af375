namespace Engine2D;

/// <summary>Names a scene in an authored field; naming one that does not exist is a fault of the content.</summary>
public sealed record ScenePath(string Path)
{
    public static ScenePath Parse(string path) =>
        ContentFolder.Has(path + ".json") ? new ScenePath(path) : throw new ContentException(SceneFile.Missing(path));

    public static implicit operator string(ScenePath scene) => scene.Path;
}
