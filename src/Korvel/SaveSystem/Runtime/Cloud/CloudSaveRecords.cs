using System.Text.Json.Serialization;
using Tools;

namespace SaveSystem;

public sealed class CloudSaveDataSerializable
{
    [Authored] public CloudSaveTransfertInfo? U;
}

/// <summary>The last transfer that synced a slot with its cloud copy.</summary>
public sealed record CloudSaveTransfertInfo
{
    /// <summary>The device.</summary>
    public string D = "";
    /// <summary>Whole seconds since the year 1, in UTC.</summary>
    public long T;
    /// <summary>The version of the game.</summary>
    public string V = "";
    /// <summary>The profile version, which the backend raises with each change of the account.</summary>
    [Authored] public int P;
    /// <summary>The checksum of the copy at the last confirmed transfer. Where it is known, it decides whether the copy has changed.</summary>
    [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)] public string? C;
    /// <summary>The checksum of the slot's progress at that transfer. Unknown in slots of older versions.</summary>
    [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)] public string? S;
    /// <summary>The checksum of what else was new in the slot, such as the player's position.</summary>
    [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)] public string? O;
}

/// <summary>The backend's metadata of the cloud copy, with its time in local time and its size in bytes.</summary>
public sealed record CloudFileMetadata(string FileName, int ProfileVersion, DateTime LastUploaded, int Size, string Url, string? Checksum = null);

public sealed record LocalSaveFileMetadata(string SaveFolder, DateTime LastEdited);

/// <summary>Both sides of a conflict; the folder holds the unpacked copy, and is empty when it was not downloaded.</summary>
public sealed record CloudConflictData(LocalSaveFileMetadata LocalFile, CloudFileMetadata CloudFile, string CloudFilesTemporaryLocalFolder);

public sealed record CloudSaveUploadResult(CloudSaveUploadStatus Status, int ProfileVersion = 0, string? Checksum = null)
{
    public bool Success => Status == CloudSaveUploadStatus.Ok;
}

/// <summary>The account of a slot was deleted on another device. The slot is no longer linked.</summary>
public sealed class AccountDeletedException() : Exception(GameText.Parse("Cloud/Error/AccountDeleted"));

public enum CloudSaveUploadStatus
{
    Ok = 0,
    CloudSaveDisabled = 1,
    AccountNotLinked = 2,
    OnlineFeatureDisabled = 3,
    ConflictSpotted = 4,
    UnknownError = 5,
}

public sealed record CloudSaveDownloadResult(CloudSaveDownloadStatus Status)
{
    public bool Success => Status == CloudSaveDownloadStatus.Ok;
}

public enum CloudSaveDownloadStatus
{
    Ok = 0,
    NothingNewToImport = 1,
    CloudSaveDisabled = 2,
    AccountNotLinked = 3,
    OnlineFeatureDisabled = 4,
    CloudSaveVersionMoreRecentThatDeviceSystemVersion = 5,
    CloudDataMalformed = 6,
    UnknownError = 7,
}
