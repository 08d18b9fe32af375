namespace Tools;

/// <summary>A class that is no component and has one object, made when it is first used and kept for the whole run.</summary>
public abstract class LazySingleton<T> where T : LazySingleton<T>, new()
{
    private static T? _instance;

    static LazySingleton() => Engine.OnReset(() => _instance = null);

    public static T Instance => _instance ??= new T();
}
