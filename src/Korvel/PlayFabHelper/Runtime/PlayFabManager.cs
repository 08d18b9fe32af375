using Tools;

namespace PlayFabHelper;

/// <summary>
/// The game's only access to the backend. Every operation logs in first if necessary, and emits one value or fails. While online
/// features are off it sends nothing and emits null.
/// </summary>
public sealed class PlayFabManager : LazySingleton<PlayFabManager>
{
    private readonly PlayFabLoginService _login = new();
    private readonly PlayFabLeaderboardService _leaderboard = new();
    private readonly PlayFabPlayerDataService _playerData = new();
    private readonly PlayFabAccountInfoService _accountInfo = new();
    private string? _customId;

    /// <summary>True when "online.json" names a backend.</summary>
    public static bool IsSetUp => OnlineSettings.Instance.Backend != null;

    public bool IsEnabled => IsSetUp && PlayFabOptions.Instance.PlayFabIsEnabled.Value;

    public bool IsLoggedIn => _login.IsLoggedIn;

    /// <summary>Empty while logged out or switched off.</summary>
    public string PlayerId => IsLoggedIn && IsEnabled ? _login.PlayerId : "";

    /// <summary>Emits when a login has made an empty account for the loaded slot: its first one, or the next after a deletion.</summary>
    public Observable<Unit> OnAccountCreated => _login.OnAccountCreated;

    public Observable<EmptyResult> OnLeaderboardUpdateSuccess => _leaderboard.OnLeaderboardUpdateSuccess;

    public Observable<PlayFabError> OnLeaderboardUpdatedError => _leaderboard.OnLeaderboardUpdatedError;

    /// <summary>Sets the account of the loaded slot. A different or empty id logs out.</summary>
    public void SetCustomId(string? customId)
    {
        if (customId != _customId || string.IsNullOrEmpty(customId))
            Logout();
        _customId = customId;
    }

    public void Logout() => _login.Logout();

    public Observable<LoginResult?> Login() => IfEnabled(() => LoginAs(_customId));

    public Observable<LoginResult?> LoginIfNeeded() => IsLoggedIn ? Observable.Return<LoginResult?>(null) : Login();

    public Observable<LoginResult?> LoginWithEmail(string? email, string? password) =>
        string.IsNullOrEmpty(email) || string.IsNullOrEmpty(password)
            ? Observable.Return<LoginResult?>(null)
            : IfEnabled(() => _login.LoginWithEmailObservable(email, password));

    /// <summary>Needs no login, so it also works on a new device that has no slot yet.</summary>
    public Observable<EmptyResult?> SendAccountRecoveryEmail(string email) => IfEnabled(() => PlayFabRecoveryEmailService.SendAccountRecoveryEmail(email));

    /// <summary>The only operation that also uses an e-mail login; all others log in as the loaded slot.</summary>
    public Observable<GetAccountInfoResult?> GetAccountInfo() =>
        _login is { IsByEmail: true, Current: { } login } ? IfEnabled(() => _accountInfo.GetAccountInfo(login)) : LoggedIn(_accountInfo.GetAccountInfo);

    public Observable<EmptyResult?> AddEmailAndPassword(string email, string password, string? username) =>
        LoggedIn(login => PlayFabEmailCredentialsService.AddEmailAndPasswordObservable(login, email, password, username));

    public Observable<ExecuteScriptResult?> DeletePlayerObservable() => Delete(PlayFabDeleteAccountService.DeleteAccountObservable);

    public Observable<ExecuteScriptResult?> DeleteMasterPlayerObservable() => Delete(PlayFabDeleteAccountService.DeleteMasterAccountObservable);

    public Observable<EmptyResult?> SetDisplayName(string displayName) => LoggedIn(login => PlayFabDisplayNameService.SetDisplayNameObservable(login, displayName));

    public Observable<string?> GetPlayerData(string playerId, string key, float cacheRefreshSec) =>
        LoggedIn(login => _playerData.GetPlayerData(login, playerId, key, cacheRefreshSec));

    public Observable<EmptyResult?> UpdatePlayerData(string key, string value, bool isPublic) =>
        LoggedIn(login => _playerData.UpdatePlayerData(login, key, value, isPublic));

    public Observable<GetFilesResult?> UploadFile(string localFilePath, int profileVersion) =>
        LoggedIn(login => PlayFabUploadFileService.UploadFile(login, localFilePath, profileVersion));

    public Observable<GetFilesResult?> GetCloudFilesMetadata() => LoggedIn(PlayFabDownloadFileService.GetFilesObservable);

    public Observable<byte[]?> DownloadFile(string url) => LoggedIn(_ => PlayFabDownloadFileService.DownloadFileObservable(url));

    public Observable<EmptyResult?> SendLeaderboardScore(LeaderboardData leaderboard, int score) =>
        LoggedIn(login => _leaderboard.SendLeaderboardScore(login, leaderboard, score));

    public Observable<GetLeaderboardResult?> GetLeaderboard(string key, int maxResults, int startPosition) =>
        LoggedIn(login => _leaderboard.GetLeaderboard(login, key, maxResults, startPosition));

    public Observable<GetLeaderboardResult?> GetLeaderboardAroundPlayer(string key, int maxResults) =>
        LoggedIn(login => PlayFabLeaderboardService.GetLeaderboardAroundPlayer(login, key, maxResults));

    public void MarkLeaderboardDirty(string key) => _leaderboard.MarkAsDirty(key);

    public void MarkAllLeadboardsAsDirty() => _leaderboard.MarkAsDirty();

    private Observable<T?> IfEnabled<T>(Func<Observable<T>> operation) =>
        IsEnabled ? operation().Select(static T? (result) => result).OnErrorResumeAsFailure() : Observable.Return<T?>(default);

    /// <summary>Sends the request with the login of the currently loaded slot. If the ticket is refused, logs in again and retries once.</summary>
    private Observable<T?> LoggedIn<T>(Func<LoginResult, Observable<T>> request)
    {
        var customId = _customId;
        return IfEnabled(() => LoginAs(customId).ContinueWith(login => request(login).Recover((PlayFabCustomError failure) =>
        {
            if (!PlayFabClient.IsTicketRefused(failure))
                return Observable.Throw<T>(failure);

            _login.Expire(login);
            return LoginAs(customId).ContinueWith(request);
        })));
    }

    /// <summary>A dropped login is repeated while the slot is the same, and fails once another slot is loaded.</summary>
    private Observable<LoginResult> LoginAs(string? customId) => Observable.Defer(() =>
        string.IsNullOrEmpty(customId) ? throw new InvalidOperationException("Cannot connect to PlayFab, no Custom id set.")
        : customId != _customId || !IsEnabled ? throw new LoginDroppedException()
        : _login.LoginWithCustomIDObservable(customId).Recover((LoginDroppedException _) => LoginAs(customId)));

    private Observable<ExecuteScriptResult?> Delete(Func<LoginResult, Observable<ExecuteScriptResult>> request) =>
        LoggedIn(login => request(login).Do(_ =>
        {
            MarkAllLeadboardsAsDirty();
            Logout();
        }));
}
