using System.Reflection;

namespace Tools;

/// <summary>Like <see cref="MonoSingleton{T}"/>, but instantiated from the template named by its <see cref="AssetPathAttribute"/>.</summary>
public abstract class SingletonFromAsset<T> : Component where T : SingletonFromAsset<T>
{
    private static readonly OnDemand<T> _onDemand = new(static () =>
    {
        if (AssetPathAttribute.GetPathFromAttribute<T>() is not { } path || Assets.Find<Template>(path) is not { } template)
            return null;

        var made = template.Copy<T>();
        made.Object.Root.Name = $"{typeof(T).Name} (Singleton)";
        made.Object.SurviveSceneLoads();
        return made;
    });

    /// <summary>Null while the game quits or if the template is missing. Not declared nullable, because it is never null during play.</summary>
    public static T Instance => _onDemand.Instance!;

    protected override void OnDestroyed() => _onDemand.ShutDown();
}

/// <summary>Names the template from which a singleton is made.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class AssetPathAttribute(string path) : Attribute
{
    public string Path { get; } = path;

    public static string? GetPathFromAttribute<T>() => typeof(T).GetCustomAttribute<AssetPathAttribute>()?.Path;
}
