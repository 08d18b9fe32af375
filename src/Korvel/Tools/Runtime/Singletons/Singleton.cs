namespace Tools;

/// <summary>
/// A manager that an author places in a scene. The first one counts; the object of any later one is removed at once,
/// so a persistent manager may stand in every scene.
/// </summary>
public abstract class Singleton<T> : Component where T : Singleton<T>
{
    [Authored] private bool _persistant;

    private static T? _instance;

    static Singleton() => Engine.OnReset(() => _instance = null);

    /// <summary>None before one has come to life. That is not marked in the type, because during play there always is one.</summary>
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

    /// <summary>In place of <see cref="Component.OnCreated"/>, and only for the one that counts.</summary>
    protected virtual void OnRegistered() { }
}
