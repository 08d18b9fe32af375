namespace SceneTools;

/// <summary>A scene that is played on the way to another one, and may be skipped.</summary>
public interface ITransitionScene
{
    IScene NextScene { get; }

    bool SkipAndGoDirectlyToNextScene { get; }
}
