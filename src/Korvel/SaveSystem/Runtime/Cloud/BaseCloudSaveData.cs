namespace SaveSystem;

/// <summary>
/// The copy of a slot in the player's account. As a holder it remembers in the slot with which state of the account this
/// is in step; what is transferred and how is up to the service.
/// </summary>
public abstract class BaseCloudSaveData : JsonBasedSaveData<CloudSaveDataSerializable>
{
    /// <summary>Both the slot and its copy were changed since they were in step, and the player has to choose.</summary>
    public abstract Observable<CloudConflictData> OnConflictSpotted { get; }

    public abstract Observable<Unit> OnConflictResolved { get; }

    /// <summary>The player goes on with the local slot.</summary>
    public abstract Observable<Unit> OnConflictIgnored { get; }

    public abstract Observable<Unit> OnSaveDataUploaded { get; }

    /// <summary>
    /// Replaces the files of a slot by its copy when that is newer. One result, a failure, or no value at all
    /// when there is a conflict; forced, the copy wins.
    /// </summary>
    public abstract Observable<CloudSaveDownloadResult> DownloadFromTheCloud(string saveDirectory, bool force);
}
