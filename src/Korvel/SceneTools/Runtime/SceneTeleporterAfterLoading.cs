using Tools;

namespace SceneTools;

/// <summary>
/// Lets whoever turns round in a doorway leave as soon as the scene has appeared. Until then the teleporter on its object
/// does nothing.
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
