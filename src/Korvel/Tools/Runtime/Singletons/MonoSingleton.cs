namespace Tools;

/// <summary>
/// A manager that comes into being when it is first asked for. Once one was destroyed, or the game is ending,
/// there is none for the rest of the run, so that nothing rises again while everything closes.
/// </summary>
public abstract class MonoSingleton<T> : Component where T : MonoSingleton<T>, new()
{
    private static readonly OnDemand<T> _onDemand = new(static () =>
    {
        var sceneObject = new SceneObject($"{typeof(T).FullName} (Singleton)");
        sceneObject.SurviveSceneLoads();
        return sceneObject.AddComponent<T>();
    });

    /// <summary>None while the game ends. That is not marked in the type, because during play there always is one.</summary>
    public static T Instance => _onDemand.Instance!;

    protected override void OnDestroyed() => _onDemand.ShutDown();
}
