namespace Engine2D;

/// <summary>A scene as it stands in its content file, ready to be built.</summary>
internal sealed class SceneFile
{
    /// <summary>Reads and parses the file; safe on any thread.</summary>
    public static SceneFile Read(string path) => throw new NotImplementedException();

    /// <summary>Adds all objects of the file to the scene, not yet alive.</summary>
    public void Build(Scene scene) => throw new NotImplementedException();
}
