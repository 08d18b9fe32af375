namespace PlayFabHelper;

// The parts of the backend's responses that the game reads. Names follow the protocol; a member without a default is required.

/// <summary>The response to a request where only success matters.</summary>
public sealed record EmptyResult;

public sealed record LoginResult(string PlayFabId, string SessionTicket, EntityLogin EntityToken, bool NewlyCreated = false)
{
    /// <summary>Omits the session tickets.</summary>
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

/// <param name="Position">Zero-based.</param>
public sealed record PlayerLeaderboardEntry(string PlayFabId, int StatValue, int Position, string? DisplayName = null);

public sealed record GetFilesResult(int ProfileVersion, Dictionary<string, EntityFileMetadata?>? Metadata = null);

public sealed record EntityFileMetadata(string FileName, int Size, DateTimeOffset LastModified, string? Checksum = null, string? DownloadUrl = null);

public sealed record InitiateFileUploadsResult(int ProfileVersion, UploadDetail?[] UploadDetails);

public sealed record UploadDetail(string UploadUrl);
