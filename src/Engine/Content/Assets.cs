namespace Engine2D;

/// <summary>Loads what content paths name. The same path gives the same instance for the whole run.</summary>
public static class Assets
{
    /// <summary>The folder "content" that paths start from.</summary>
    public static string Root { get; set; } = "";

    /// <summary>The asset, sprite, clip, template or table at a path; none, remembered as such, when there is no such file.</summary>
    public static T? Find<T>(string path) where T : class => throw new NotImplementedException();

    /// <summary>Like <see cref="Find{T}"/>, but a missing file is an error.</summary>
    public static T Load<T>(string path) where T : class =>
        Find<T>(path) ?? throw new ContentException($"There is no {typeof(T).Name} \"{path}\" in the content.");

    internal static void Reset() { }
}
