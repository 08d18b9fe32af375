namespace Tools;

/// <summary>A singleton that is not a component, created on first use and kept for the whole run.</summary>
public abstract class LazySingleton<T> where T : LazySingleton<T>, new()
{
    private static T? _instance;

    static LazySingleton() => Engine.OnReset(() => _instance = null);

    public static T Instance => _instance ??= new T();
}
