using System.Text;

namespace Engine2D;

/// <summary>What the game keeps on the player's device.</summary>
public static class Files
{
    private static string? _dataFolder;
    private static bool _isThere;

    static Files() => Engine.OnReset(() => _dataFolder = null);

    /// <summary>The folder for persistent data, in the system's usual location. Tests use their own.</summary>
    public static string DataFolder
    {
        get
        {
            if (_dataFolder == null)
                DataFolder = Path.Combine(Environment.GetFolderPath(
                    Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), App.Name);
            _isThere = _isThere || TryCreate(_dataFolder!);
            return _dataFolder!;
        }
        set => (_dataFolder, _isThere) = (Normalise(value), false);
    }

    /// <summary>The full path with slashes only, so that equal places have equal paths.</summary>
    public static string Normalise(string path)
    {
        if (path.Length == 0)
            throw new ArgumentException("An empty path names no file.", nameof(path));

        return Path.TrimEndingDirectorySeparator(Path.GetFullPath(path.Replace('\\', '/'))).Replace('\\', '/');
    }

    /// <summary>
    /// Writes a whole file atomically into an existing folder: whenever the game or the machine stops, the file has either its
    /// old or its new content. Its write time comes from <see cref="Time.Calendar"/>.
    /// </summary>
    public static void Write(string path, ReadOnlySpan<byte> content)
    {
        var unfinished = path + ".new";
        try
        {
            using (var file = new FileStream(unfinished, FileMode.Create, FileAccess.Write, FileShare.None, bufferSize: 0))
            {
                file.Write(content);
                file.Flush(flushToDisk: true);
            }

            File.SetLastWriteTimeUtc(unfinished, Time.UtcNow);
            File.Move(unfinished, path, overwrite: true);
        }
        catch
        {
            File.Delete(unfinished);
            throw;
        }
    }

    /// <summary>Writes text as UTF-8, optionally with a byte order mark.</summary>
    public static void Write(string path, string text, bool withMark = false)
    {
        var encoding = new UTF8Encoding(withMark);
        Write(path, [.. encoding.Preamble, .. encoding.GetBytes(text)]);
    }

    /// <summary>The content of a file; null when the device can't read it.</summary>
    public static byte[]? TryRead(string path)
    {
        try
        {
            return File.ReadAllBytes(path);
        }
        catch (Exception fault) when (IsDeviceFault(fault))
        {
            return null;
        }
    }

    public static DateTime LastWrite(string path) => File.GetLastWriteTimeUtc(path);

    /// <summary>True for I/O and access errors, as opposed to bugs in the program.</summary>
    public static bool IsDeviceFault(Exception error) => error is IOException or UnauthorizedAccessException;

    /// <summary>True for the error of a device without free space.</summary>
    public static bool IsDiskFull(Exception error)
    {
        const int onWindows = unchecked((int)0x80070070), elsewhere = 28;
        return error is IOException && error.HResult is onWindows or elsewhere;
    }

    /// <summary>Returns false instead of throwing, so that the game still runs; later writes into the folder report the error.</summary>
    private static bool TryCreate(string folder)
    {
        try
        {
            Directory.CreateDirectory(folder);
            return true;
        }
        catch (Exception fault) when (IsDeviceFault(fault))
        {
            return false;
        }
    }
}
