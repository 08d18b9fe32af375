using Tools;

namespace SceneTools;

/// <summary>
/// When triggered during a scene load, which the teleporter on its object would ignore, runs that teleporter once the load has ended.
/// So a player who turns round in a doorway still leaves.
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
