using ZipTools;

namespace SaveSystem;

/// <summary>The temporary folder in which a cloud copy is unpacked, and in which a slot is backed up while the copy replaces it.</summary>
internal static class CloudDownloadArea
{
    /// <summary>Unpacking that was cancelled may still be running.</summary>
    private static readonly Lock Unpacking = new();

    public static string Folder => $"{Files.DataFolder}/Temp/Save";

    private static string Backup => $"{Folder}/SaveBackup";

    /// <summary>Holds the path of the slot to which the backup belongs.</summary>
    private static string BackupOrigin => $"{Backup}.txt";

    /// <summary>Empties the area and unpacks the archive in the background. Emits the slot's folder within it, or null.</summary>
    public static Observable<string?> Unpack(byte[] archive, string fileName) => Observable.Defer(() =>
    {
        RestoreBackup();
        var folder = Folder;
        return MainThread.InBackground(cancellation =>
        {
            lock (Unpacking)
            {
                cancellation.ThrowIfCancellationRequested();
                FileUtils.DeleteFolderAndItsContentIfExisting(folder);
                Directory.CreateDirectory(folder);
                File.WriteAllBytes($"{folder}/{fileName}", archive);
                FileCompressor.DecompressGzipToFolder($"{folder}/{fileName}", $"{folder}/SaveContent");
                return FileUtils.GetFirstFolderInside($"{folder}/SaveContent");
            }
        });
    });

    /// <summary>Swaps the folders by renaming, so that the slot is never a mix of both.</summary>
    public static void Replace(string slot, string copy)
    {
        Files.Write(BackupOrigin, slot);
        Directory.Move(slot, Backup);
        try
        {
            Directory.Move(copy, slot);
        }
        catch
        {
            RestoreBackup();
            throw;
        }
    }

    /// <summary>Restores the backed-up slot if a failure or a shutdown interrupted its replacement.</summary>
    public static void RestoreBackup()
    {
        if (Directory.Exists(Backup) && File.Exists(BackupOrigin) && File.ReadAllText(BackupOrigin) is var slot && !Directory.Exists(slot))
            Directory.Move(Backup, slot);
    }

    /// <summary>What can't be deleted now is deleted before the next archive is unpacked.</summary>
    public static void Delete()
    {
        try
        {
            RestoreBackup();
            // Delete the origin file first, so that a leftover backup can't restore a slot that the player deletes later.
            FileUtils.DeleteFileIfExisting(BackupOrigin);
            FileUtils.DeleteFolderAndItsContentIfExisting(Folder);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"{Folder} stays: {fault.Message}");
        }
    }
}
