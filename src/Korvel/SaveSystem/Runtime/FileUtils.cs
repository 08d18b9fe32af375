using Tools;

namespace SaveSystem;

/// <summary>File and folder helpers for the save system.</summary>
public static class FileUtils
{
    /// <summary>The latest write time, in local time, of the folder or any file in it, including subfolders.</summary>
    public static DateTime GetMostRecentFileTime(string directory)
    {
        var latest = Directory.GetLastWriteTimeUtc(directory);
        try
        {
            foreach (var file in Directory.EnumerateFiles(directory, "*", SearchOption.AllDirectories))
                latest = Later(latest, File.GetLastWriteTimeUtc(file));
        }
        catch (UnauthorizedAccessException)
        {
            // Return the best result so far.
        }

        return latest.ToLocalTimeZone();
    }

    /// <summary>The most recently written subfolder, or null. If <paramref name="recursive"/>, nested subfolders are candidates too.</summary>
    public static string? GetMostRecentlyEditedSubdirectory(string parentDirectory, bool recursive)
    {
        string? best = null;
        var bestTime = DateTime.MinValue;
        try
        {
            foreach (var directory in Directory.EnumerateDirectories(parentDirectory))
            {
                Compete(directory);
                if (recursive && GetMostRecentlyEditedSubdirectory(directory, recursive) is { } deeper)
                    Compete(deeper);
            }
        }
        catch (UnauthorizedAccessException)
        {
            // Return the best result so far.
        }

        return best;

        void Compete(string directory)
        {
            var time = GetMostRecentFileTime(directory);
            if (best == null || time > bestTime)
                (best, bestTime) = (Files.Normalise(directory), time);
        }
    }

    /// <summary>Copies all files and subfolders, overwriting existing ones.</summary>
    public static void CopyDirectoryContent(string sourceDir, string destDir, bool deleteDestinationDirectoryContent)
    {
        if (deleteDestinationDirectoryContent)
            DeleteFolderAndItsContentIfExisting(destDir);
        Directory.CreateDirectory(destDir);
        foreach (var file in Directory.GetFiles(sourceDir))
            File.Copy(file, Path.Combine(destDir, Path.GetFileName(file)), overwrite: true);
        foreach (var directory in Directory.GetDirectories(sourceDir))
            CopyDirectoryContent(directory, Path.Combine(destDir, Path.GetFileName(directory)), deleteDestinationDirectoryContent: false);
    }

    public static void DeleteFolderAndItsContentIfExisting(string directory)
    {
        if (Directory.Exists(directory))
            Directory.Delete(directory, recursive: true);
    }

    /// <summary>Empties the folder and its sub-folders, and removes them.</summary>
    public static void DeleteAllFilesInFolder(string folderPath) => DeleteFolderAndItsContentIfExisting(folderPath);

    public static void DeleteFileIfExisting(string filePath)
    {
        if (File.Exists(filePath))
            File.Delete(filePath);
    }

    /// <summary>The full path of the parent folder, or null for a root.</summary>
    public static string? GetParentDirectory(string directoryPath)
    {
        if (string.IsNullOrWhiteSpace(directoryPath))
            throw new ArgumentException("Directory path cannot be null or empty.", nameof(directoryPath));

        return Path.GetDirectoryName(Files.Normalise(directoryPath))?.Replace('\\', '/');
    }

    public static string? GetFirstFolderInside(string directoryPath) =>
        Directory.Exists(directoryPath) && Directory.EnumerateDirectories(directoryPath).FirstOrDefault() is { } first
            ? Files.Normalise(first)
            : null;

    /// <summary>The files with an extension such as "data" by name, or null when there is no such folder.</summary>
    public static string[]? GetFilesInFolderWithExtension(string folderPath, string extension) =>
        Directory.Exists(folderPath) ? [.. Directory.GetFiles(folderPath, $"*.{extension}").Order(StringComparer.Ordinal)] : null;

    public static string GetDirectory(string filePath) => Path.GetDirectoryName(filePath) ?? "";

    /// <summary>The part after the last slash.</summary>
    public static string GetLastDirectoryName(string fullDirectory) => fullDirectory[(fullDirectory.LastIndexOf('/') + 1)..];

    public static long GetFileSize(string filePath) =>
        File.Exists(filePath)
            ? new FileInfo(filePath).Length
            : throw new FileNotFoundException("The specified file does not exist.", filePath);

    /// <summary>A path that no file has yet; the extension begins with its dot.</summary>
    public static string GenerateTempFileName(string extension)
    {
        if (string.IsNullOrWhiteSpace(extension) || !extension.StartsWith('.'))
            throw new ArgumentException("Invalid file extension. It must start with a '.'", nameof(extension));

        return $"{Files.DataFolder}/{Guid.NewGuid()}{extension}";
    }

    private static DateTime Later(DateTime one, DateTime other) => one > other ? one : other;
}
