namespace Server;

/// <summary>Files that only their owner may read.</summary>
internal static class PrivateFiles
{
    /// <summary>Opens a file for reading and writing, and creates it when it is missing.</summary>
    public static FileStream Open(string path, FileShare share, FileOptions options = FileOptions.None)
    {
        var access = new FileStreamOptions { Mode = FileMode.OpenOrCreate, Access = FileAccess.ReadWrite, Share = share, Options = options };
        if (!OperatingSystem.IsWindows())
            access.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        return new FileStream(path, access);
    }
}
