using System.Globalization;

namespace SaveSystem;

/// <summary>
/// Knows which version of the game loaded a slot last, and brings older slots up to date before they load.
/// </summary>
public abstract class BaseVersioning : DataAsset
{
    [Authored] private string _versionFileName = "version.data";

    public static string GetApplicationVersion() => App.Version;

    public static int GetApplicationVersionNumber() => ConvertToVersionNumber(GetApplicationVersion());

    /// <summary>
    /// The digits of the version without its dots: 1.07.09 is 10709. Numbers compare rightly while every version
    /// has the same number of digits in each part. Anything else is 0.
    /// </summary>
    public static int ConvertToVersionNumber(string saveVersion) =>
        int.TryParse(saveVersion.Replace(".", ""), NumberStyles.Integer, CultureInfo.InvariantCulture, out var number) ? number : 0;

    public string GetVersionFilePath(string fullDirectory) => $"{fullDirectory}/{_versionFileName}";

    /// <summary>The version that loaded the slot last; a slot that does not tell counts as current, a file that can't be opened as empty.</summary>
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

    /// <summary>Lets the game change the files of an existing slot, also when it is current.</summary>
    public void VersioningCheck(string saveDirectory)
    {
        var found = false;
        VersioningProcess(GetVersionNumber(saveDirectory, ref found), GetApplicationVersionNumber(), saveDirectory);
    }

    /// <summary>Marks the slot as loaded by this version just now, so that it is the one played last.</summary>
    public void RefreshVersionFile(string fullDirectory)
    {
        var found = false;
        var path = GetVersionFilePath(fullDirectory);
        if (GetSaveVersion(fullDirectory, ref found) == GetApplicationVersion() && found)
            File.SetLastWriteTimeUtc(path, Time.UtcNow);
        else
            Files.Write(path, GetApplicationVersion());
    }

    /// <summary>Changes the files of the slot from one version to the other. A file that is missing needs no change.</summary>
    protected abstract void VersioningProcess(int version, int applicationVersion, string saveDirectory);
}
