using TextTools;
using Tools;

namespace SaveSystem;

/// <summary>Shows when one side of the conflict was saved.</summary>
public sealed class CloudConflictLastModifiedDateText : BasicText
{
    [Authored] private bool _isLocalFiles;
    /// <summary>"#VALUE" is replaced by the date.</summary>
    [Authored] private GameText _lastModifiedText = new();
    [Authored] private BaseCloudSaveData _cloudSaveData = null!;

    protected override void OnEnabled()
    {
        if (_cloudSaveData.CurrentConflict is { } conflict)
            SetText(_lastModifiedText.Replace("#VALUE", (_isLocalFiles ? conflict.LocalFile.LastEdited : conflict.CloudFile.LastUploaded).ToString("G", Culture.Device).Bold()));
    }
}
