namespace Tools;

/// <summary>
/// A singleton component that is placed in a scene. The first one registers; the object of any later one is destroyed at once, so
/// a persistent manager can be placed in every scene.
/// </summary>
public abstract class Singleton<T> : Component where T : Singleton<T>
{
    [Authored] private bool _persistant;

    private static T? _instance;

    static Singleton() => Engine.OnReset(() => _instance = null);

    /// <summary>Null until one has been created. Not declared nullable, because it is never null during play.</summary>
    public static T Instance => _instance.Exists() ? _instance : null!;

    protected sealed override void OnCreated()
    {
        if (Instance.Exists() && Instance != this)
        {
            Object.DestroyNow();
            return;
        }

        if (_persistant)
            Object.SurviveSceneLoads();
        _instance = (T)this;
        OnRegistered();
    }

    /// <summary>Replaces <see cref="Component.OnCreated"/>, and is only called on the registered instance.</summary>
    protected virtual void OnRegistered() { }
}
