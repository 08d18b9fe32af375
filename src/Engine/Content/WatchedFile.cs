namespace Engine2D;

/// <summary>A loaded content file, with the callback that reloads it after a change.</summary>
internal sealed class WatchedFile(string file, Action reload)
{
    private DateTime _written = WriteTime(file);

    public string Name => file;

    public bool HasChanged => WriteTime(file) != _written;

    public void Reload()
    {
        _written = WriteTime(file);
        try
        {
            reload();
            Log.Info($"content/{file} was read again.");
        }
        catch (ContentException fault)
        {
            Log.Error(fault.Message);
        }
    }

    private static DateTime WriteTime(string file) => File.GetLastWriteTimeUtc(ContentFolder.FullPath(file));
}
