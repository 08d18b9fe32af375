namespace SaveSystem;

/// <summary>
/// Tracks slot files that exist but can't be parsed. Before such a file is overwritten, it is copied to the folder "Unreadable"
/// for manual recovery.
/// </summary>
public static class UnreadableFiles
{
    private static readonly HashSet<string> Found = [];

    static UnreadableFiles() => Engine.OnReset(Found.Clear);

    /// <summary>Remembers a file that could not be read.</summary>
    public static void Add(string path) => Found.Add(Files.Normalise(path));

    public static bool Contains(string path) => Found.Contains(Files.Normalise(path));

    /// <summary>Called before a file is written. When the copy fails, the exception keeps the file from being replaced.</summary>
    internal static void KeepAside(string path)
    {
        if (Found.Count == 0 || !Found.Contains(path = Files.Normalise(path)))
            return;

        if (Path.Exists(path))
            Copy(path);
        Found.Remove(path);
    }

    private static void Copy(string path)
    {
        var first = $"{Files.DataFolder}/Unreadable/{PathFromSlot(path)}";
        var copy = first;
        for (var number = 2; Path.Exists(copy); number++)
            copy = $"{first}.{number}";

        Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
        if (Files.TryRead(path) is { } content)
            Files.Write(copy, content);
        else
            // What the device can't read can still be moved.
            Directory.Move(path, copy);
    }

    /// <summary>The slot's name followed by the file's path within it.</summary>
    private static string PathFromSlot(string path)
    {
        var (saves, users) = ($"{SaveFolders.GetDefaultSaveFolder()}/", $"{SaveFolders.GetUserRootSaveFolder()}/");
        return path.StartsWith(saves, StringComparison.Ordinal) ? path[saves.Length..]
            : path.StartsWith(users, StringComparison.Ordinal) ? path[(path.IndexOf('/', users.Length) + 1)..]
            : $"{Path.GetFileName(Path.GetDirectoryName(path))}/{Path.GetFileName(path)}";
    }
}
