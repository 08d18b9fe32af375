namespace PlayFabHelper;

// What the game reads of the backend's answers. The names are those of the protocol; a member without a default must be there.

/// <summary>The answer to a request of which only the success matters.</summary>
public sealed record EmptyResult;

public sealed record LoginResult(string PlayFabId, string SessionTicket, EntityLogin EntityToken)
{
    /// <summary>Leaves the tickets out.</summary>
    public override string ToString() => PlayFabId;
}

public sealed record EntityLogin(string EntityToken, EntityKey Entity);

public sealed record EntityKey(string Id, string Type);

public sealed record GetAccountInfoResult(UserAccountInfo AccountInfo);

public sealed record UserAccountInfo(UserPrivateInfo? PrivateInfo = null, UserCustomIdInfo? CustomIdInfo = null);

public sealed record UserPrivateInfo(string? Email = null);

public sealed record UserCustomIdInfo(string CustomId);

public sealed record ExecuteScriptResult(ScriptError? Error = null);

public sealed record ScriptError(string? Error = null, string? Message = null);

public sealed record GetUserDataResult(Dictionary<string, UserDataRecord?>? Data = null);

public sealed record UserDataRecord(string? Value = null);

public sealed record GetLeaderboardResult(PlayerLeaderboardEntry[]? Leaderboard = null);

/// <param name="Position">From 0.</param>
public sealed record PlayerLeaderboardEntry(string PlayFabId, int StatValue, int Position, string? DisplayName = null);

public sealed record GetFilesResult(int ProfileVersion, Dictionary<string, EntityFileMetadata?>? Metadata = null);

public sealed record EntityFileMetadata(string FileName, int Size, DateTimeOffset LastModified, string? Checksum = null, string? DownloadUrl = null);

public sealed record InitiateFileUploadsResult(int ProfileVersion, UploadDetail?[] UploadDetails);

public sealed record UploadDetail(string UploadUrl);
