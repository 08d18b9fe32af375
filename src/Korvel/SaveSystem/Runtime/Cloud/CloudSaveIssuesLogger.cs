using Analytics;

namespace SaveSystem;

/// <summary>Reports every failed transfer of a cloud copy.</summary>
public sealed class CloudSaveIssuesLogger : Component
{
    [Authored] private BaseCloudSaveData _cloudSavedData = null!;

    protected override void OnStarted()
    {
        _cloudSavedData.OnUploadErrorObservable.Subscribe(static failure => Report("CloudUploadError", failure)).AddTo(this);
        _cloudSavedData.OnDownloadErrorObservable.Subscribe(static failure => Report("CloudDownloadError", failure)).AddTo(this);
    }

    /// <summary>The message of a file error holds a path of the player's device, so only its kind is sent.</summary>
    private static void Report(string eventName, Exception failure) =>
        AnalyticsManager.CurrentPlatform.LogEvent(eventName, failure is IOException or UnauthorizedAccessException ? failure.GetType().Name : failure.Message);
}
