using System.Globalization;
using Tools;

namespace Changelog;

/// <summary>What one version of the game has changed.</summary>
public sealed class ChangelogData : DataAsset
{
    [Authored] private string _version = "";
    [Authored] private GameText _gameText = new();
    [Authored] private bool _hide;
    [Authored] private int _day = 1;
    [Authored] private int _month = 1;
    [Authored] private int _year = 1;

    public string Key => _version;

    public string VersionString => _version;

    public string ContentText => _gameText;

    /// <summary>Leaves the note out of the popup.</summary>
    public bool Hide => _hide;

    public DateTime GetDate() => new(_year, _month, _day);

    /// <summary>The digits of the version without its dots, or -1 if they don't parse as a number.</summary>
    public int GetIntVersion() => int.TryParse(_version.Replace(".", ""), CultureInfo.InvariantCulture, out var number) ? number : -1;
}

public sealed class ChangelogDataArrayHolder : StaticDataHolder<ChangelogData[]>
{
    public ChangelogData? GetChangelogFromVersion(int version) => version < 0 ? null : Array.Find(Value, note => note.GetIntVersion() == version);
}
