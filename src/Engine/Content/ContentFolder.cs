namespace Engine2D;

/// <summary>The files in the "content" folder. Paths use forward slashes.</summary>
internal static class ContentFolder
{
    /// <summary>The folder next to the program or, during development, the nearest one in a parent directory.</summary>
    public static string Find()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
            if (Directory.Exists(Path.Combine(folder.FullName, "content")))
                return Path.Combine(folder.FullName, "content");

        throw new ContentException($"There is no folder \"content\" in or above {AppContext.BaseDirectory}.");
    }

    public static bool Has(string file) => !file.Contains("..") && File.Exists(FullPath(file));

    public static byte[] Read(string file)
    {
        try
        {
            return File.ReadAllBytes(FullPath(file));
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            throw new ContentException($"content/{file} can't be read: {fault.Message}", fault);
        }
    }

    public static string FullPath(string file) =>
        Assets.ExtraRoot is { } extra && File.Exists(Path.Combine(extra, file)) ? Path.Combine(extra, file) : Path.Combine(Assets.Root, file);

    /// <summary>The content paths, without extension, of all files with this extension.</summary>
    public static IEnumerable<string> Paths(string ending) =>
        from file in Directory.EnumerateFiles(Assets.Root, "*" + ending, SearchOption.AllDirectories)
        let path = Path.GetRelativePath(Assets.Root, file).Replace('\\', '/')
        orderby path
        select path[..^ending.Length];
}
