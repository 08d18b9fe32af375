namespace SceneTools;

/// <summary>A scene that can be travelled to.</summary>
public interface IScene
{
    string ScenePath { get; }
}
