namespace Tools;

/// <summary>
/// A singleton component that is created on first access. Once it has been destroyed, or the game is quitting, it is not created
/// again, so that shutdown code can't bring it back.
/// </summary>
public abstract class MonoSingleton<T> : Component where T : MonoSingleton<T>, new()
{
    private static readonly OnDemand<T> _onDemand = new(static () =>
    {
        var sceneObject = new SceneObject($"{typeof(T).FullName} (Singleton)");
        sceneObject.SurviveSceneLoads();
        return sceneObject.AddComponent<T>();
    });

    /// <summary>Null while the game quits. Not declared nullable, because it is never null during play.</summary>
    public static T Instance => _onDemand.Instance!;

    protected override void OnDestroyed() => _onDemand.ShutDown();
}
