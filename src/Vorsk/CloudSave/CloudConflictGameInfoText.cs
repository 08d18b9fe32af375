/*
 * On enabling, the text is built from the save data in one of the two folders of the current
 * conflict, the local one or the temporary copy of the cloud files, as _isLocalFiles decides.
 * Without a conflict the text is left as it is.
 */
using Localization;
using SaveSystem;
using SceneTools;
using TextTools;
using Tools;

/// <summary>Shows the location and the play time of one side of a cloud conflict.</summary>
public sealed class CloudConflictGameInfoText : BasicText
{
    [Authored] private bool _isLocalFiles;
    [Authored] private BaseCloudSaveData _cloudSaveData = null!;
    [Authored] private GameDurationSavedDataHolder _playedTimeSavedData = null!;
    [Authored] private SceneTagSaveData _sceneSavedData = null!;
    [Authored] private LocationDataList _locations = null!;
    [Authored] private GameText _gamePlayedTimeText = new();

    protected override void OnEnabled()
    {
        if (_cloudSaveData.CurrentConflict is { } conflict)
            SetText(Describe(_isLocalFiles ? conflict.LocalFile.SaveFolder : conflict.CloudFilesTemporaryLocalFolder));
    }

    private string Describe(string folder)
    {
        // A folder that is absent or holds no play time gives an empty text rather than a
        // half-filled description.
        if (!Directory.Exists(folder) || _playedTimeSavedData.FindData(folder) == null)
            return "";

        // Missing scene data is looked up as an empty tag, and a tag without a location becomes
        // "??". A location whose name is empty is different: the text then holds the time alone,
        // without a comma.
        var location = _locations.GetLocationFromSceneTag(_sceneSavedData.FindData(folder)?.Scene ?? "")?.GetLocationName(allowSuffix: true) ?? "??";
        var time = $"{_gamePlayedTimeText} ({_playedTimeSavedData.ReadDuration(folder).ToLocalizedString().Bold()})";
        return location.Length == 0 ? time : $"{location}, {time}";
    }
}
