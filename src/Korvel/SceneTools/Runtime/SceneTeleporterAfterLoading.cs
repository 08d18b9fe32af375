using Tools;

namespace SceneTools;

/// <summary>
/// Defers the teleporter on its object until the scene has appeared, so that a player who turns round in a doorway leaves as soon
/// as loading ends.
/// </summary>
public sealed class SceneTeleporterAfterLoading : Component, ITriggerable
{
    public void Trigger(SceneObject? source = null)
    {
        if (SceneLoader.Instance.IsBusy && this.Get<SceneTeleporter>() is { } teleporter)
            StartRoutine(LoadWhenFree(teleporter));
    }

    private static IEnumerator<Wait> LoadWhenFree(SceneTeleporter teleporter)
    {
        yield return Wait.Until(static () => !SceneLoader.Instance.IsBusy);
        teleporter.LoadScene();
    }
}
