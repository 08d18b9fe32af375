namespace Engine2D;

/// <summary>Keeps a second game away from the data folder. The system releases the lock when the process ends, however it ends.</summary>
public sealed class DataFolderLock : IDisposable
{
    private const int HeldOnWindows = unchecked((int)0x80070020), HeldOnLinux = 11, HeldOnMac = 35;

    private readonly FileStream? _file;

    private DataFolderLock(FileStream? file) => _file = file;

    /// <summary>Null when another game holds the folder. A folder that can't be written needs no lock.</summary>
    public static DataFolderLock? Take()
    {
        try
        {
            return new DataFolderLock(new FileStream($"{Files.DataFolder}/lock", FileMode.OpenOrCreate, FileAccess.Read, FileShare.None));
        }
        catch (IOException fault) when (fault.HResult is HeldOnWindows or HeldOnLinux or HeldOnMac)
        {
            return null;
        }
        catch (Exception fault) when (Files.IsDeviceFault(fault))
        {
            return new DataFolderLock(null);
        }
    }

    public void Dispose() => _file?.Dispose();
}
