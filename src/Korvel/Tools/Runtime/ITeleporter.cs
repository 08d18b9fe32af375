namespace Tools;

/// <summary>Takes objects to another place.</summary>
public interface ITeleporter
{
    bool CanBeTeleported(SceneObject target);

    void Teleport(SceneObject target);
}
