using System.Globalization;

namespace SaveSystem;

/// <summary>Records which game version last loaded a slot, and migrates older slots before they load.</summary>
public abstract class BaseVersioning : DataAsset
{
    [Authored] private string _versionFileName = "version.data";

    public static string GetApplicationVersion() => App.Version;

    public static int GetApplicationVersionNumber() => ConvertToVersionNumber(GetApplicationVersion());

    /// <summary>
    /// The digits of the version without its dots: 1.07.09 is 10709. Numbers compare correctly as long as every version has the
    /// same number of digits in each part. An invalid version gives 0.
    /// </summary>
    public static int ConvertToVersionNumber(string saveVersion) =>
        int.TryParse(saveVersion.Replace(".", ""), NumberStyles.Integer, CultureInfo.InvariantCulture, out var number) ? number : 0;

    public string GetVersionFilePath(string fullDirectory) => $"{fullDirectory}/{_versionFileName}";

    /// <summary>The version that last loaded the slot: the current version if there is no version file, empty if the file can't be opened.</summary>
    public string GetSaveVersion(string fullDirectory, ref bool found)
    {
        var path = GetVersionFilePath(fullDirectory);
        found = File.Exists(path);
        try
        {
            return found ? File.ReadAllText(path) : GetApplicationVersion();
        }
        catch (Exception fault) when (Files.IsDeviceFault(fault))
        {
            return "";
        }
    }

    public int GetVersionNumber(string saveDirectory, ref bool found) => ConvertToVersionNumber(GetSaveVersion(saveDirectory, ref found));

    /// <summary>Runs the migration on an existing slot, even if it has the current version.</summary>
    public void VersioningCheck(string saveDirectory)
    {
        var found = false;
        VersioningProcess(GetVersionNumber(saveDirectory, ref found), GetApplicationVersionNumber(), saveDirectory);
    }

    /// <summary>Writes or touches the version file, which also makes this the most recently played slot.</summary>
    public void RefreshVersionFile(string fullDirectory)
    {
        var found = false;
        var path = GetVersionFilePath(fullDirectory);
        if (GetSaveVersion(fullDirectory, ref found) == GetApplicationVersion() && found)
            File.SetLastWriteTimeUtc(path, Time.UtcNow);
        else
            Files.Write(path, GetApplicationVersion());
    }

    /// <summary>Migrates the slot's files between the two versions. Missing files need no migration.</summary>
    protected abstract void VersioningProcess(int version, int applicationVersion, string saveDirectory);
}
