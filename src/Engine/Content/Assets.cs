namespace Engine2D;

/// <summary>Loads content by path. The same path gives the same instance for the whole run.</summary>
public static class Assets
{
    private static readonly Dictionary<Type, (string Ending, Func<string, object?> Load)> Kinds = new()
    {
        [typeof(DataAsset)] = (".json", DataAssets.Load),
        [typeof(Template)] = (".json", Template.Load),
        [typeof(Table)] = (".tsv", Table.Load),
        [typeof(TileMap)] = (".tmx", TileMap.Load),
        [typeof(TileSet)] = (".tsx", TileSet.Load),
        [typeof(Texture)] = (".png", PictureFiles.LoadTexture),
        [typeof(SpriteSheet)] = (".sprites", SpriteSheet.Load),
        [typeof(Sprite)] = ("", SpriteSheet.LoadSprite),
        [typeof(AudioClip)] = (".ogg", AudioClip.Load),
    };

    /// <summary>Held while something is loaded, because scenes load their maps in the background.</summary>
    private static readonly Lock Gate = new();

    private static readonly Dictionary<(Type Kind, string Path), object?> Known = [];

    /// <summary>Keyed by file and, where several assets may read the same file, by each one's change callback.</summary>
    private static readonly Dictionary<(string File, Action? Changed), WatchedFile> Watched = [];

    private static string? _root;

    /// <summary>The "content" folder that paths are relative to. Setting it discards everything loaded.</summary>
    public static string Root
    {
        get => _root ??= ContentFolder.Find();
        set
        {
            Reset();
            _root = value;
        }
    }

    /// <summary>A second folder whose files count as content, such as the sample scenes of the tests. Setting <see cref="Root"/> clears it.</summary>
    public static string? ExtraRoot { get; set; }

    /// <summary>The asset, sprite, clip, template or table at a path; null if there is no such file. Misses are cached too.</summary>
    public static T? Find<T>(string path) where T : class => Find(typeof(T), path) switch
    {
        null => null,
        T found => found,
        var other => throw new ContentException(Unfit(typeof(T), path, other)),
    };

    /// <summary>The assets of a type that are loaded now.</summary>
    public static T[] Loaded<T>() where T : DataAsset
    {
        lock (Gate)
            return [.. Known.Values.OfType<T>()];
    }

    /// <summary>Like <see cref="Find{T}"/>, but a missing file is an error.</summary>
    public static T Load<T>(string path) where T : class =>
        Find<T>(path) ?? throw new ContentException(Unfit(typeof(T), path, null));

    /// <summary>
    /// Reloads the files that changed since they were loaded, into the same instances, and returns their number. An invalid file
    /// is logged and changes nothing.
    /// </summary>
    public static int ReloadChanged()
    {
        lock (Gate)
        {
            var changed = Watched.Values.Where(file => file.HasChanged).ToArray();
            foreach (var file in changed)
                file.Reload();
            return changed.DistinctBy(file => file.Name).Count();
        }
    }

    /// <summary>
    /// The full path of a file that an asset reads itself, given with its extension. <paramref name="changed"/> is called when
    /// the file changes.
    /// </summary>
    public static string FileOf(string file, Action changed)
    {
        if (!ContentFolder.Has(file))
            throw new ContentException($"There is no file \"content/{file}\"{Spelling.Suggest(file, ContentFolder.Paths(Path.GetExtension(file)).Select(path => path + Path.GetExtension(file)))}");

        lock (Gate)
            Watched[(file, changed)] = new WatchedFile(file, changed);
        return ContentFolder.FullPath(file);
    }

    internal static bool Loads(Type type) => type.IsAssignableTo(typeof(DataAsset)) || Kinds.ContainsKey(type);

    /// <summary>Resolves a reference in a content file. A template may also be written inline.</summary>
    internal static object Refer(Type type, ContentNode reference)
    {
        if (type == typeof(Template) && reference.IsObject)
            return new Template(reference.Key.TrimStart('_'), reference);

        var path = reference.AsText();
        var found = Find(type, path);
        return type.IsInstanceOfType(found) ? found : throw reference.Error(Unfit(type, path, found));
    }

    /// <summary>The error message for a path that doesn't exist.</summary>
    internal static string Missing(Type type, string path)
    {
        var paths = type == typeof(Sprite) ? SpriteSheet.AllSpritePaths() : ContentFolder.Paths(Kinds[KindOf(type)].Ending);
        return $"There is no {type.Name} \"{path}\"{Spelling.Suggest(path, paths)}";
    }

    /// <summary>Registers the callback that reloads a file.</summary>
    internal static void Watch(string file, Action reload) => Watched[(file, null)] = new WatchedFile(file, reload);

    internal static void Forget(DataAsset asset) => Known.Remove((typeof(DataAsset), asset.Id));

    internal static void Reset()
    {
        var known = Known.Values.ToArray();
        Known.Clear();
        Watched.Clear();
        _root = ExtraRoot = null;
        foreach (var asset in known)
            (asset as DataAsset)?.RunUnloaded();
    }

    private static Type KindOf(Type type) => Kinds.ContainsKey(type) ? type : typeof(DataAsset);

    private static object? Find(Type type, string path)
    {
        var kind = KindOf(type);
        path = path.Replace('\\', '/');
        lock (Gate)
        {
            if (Known.TryGetValue((kind, path), out var asset))
                return asset;

            var (ending, load) = Kinds[kind];
            Known[(kind, path)] = asset = ending.Length == 0 || ContentFolder.Has(path + ending) ? load(path) : null;
            DataAssets.FillNew();
            return asset;
        }
    }

    /// <summary>The error message for a path that is missing or has the wrong type.</summary>
    private static string Unfit(Type type, string path, object? found) =>
        found != null ? $"\"{path}\" is a {found.GetType().Name}, not a {type.Name}." : Missing(type, path);
}
