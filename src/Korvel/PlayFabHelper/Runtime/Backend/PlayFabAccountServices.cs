using System.Security.Cryptography;

namespace PlayFabHelper;

// The backend's account calls. PlayFabManager decides whether to send them, and with which login.

internal sealed class PlayFabAccountInfoService
{
    private readonly Subject<(LoginResult Login, GetAccountInfoResult Result)> _onSuccess = new();

    /// <summary>Concurrent calls with the same login share the first response.</summary>
    public Observable<GetAccountInfoResult> GetAccountInfo(LoginResult login) => Observable.Race(
            _onSuccess.Where(answer => ReferenceEquals(answer.Login, login)).Select(static answer => answer.Result),
            PlayFabClient.Call<GetAccountInfoResult>("/Client/GetAccountInfo", new { }, login).Do(result => _onSuccess.OnNext((login, result))))
        .Take(1);
}

internal static class PlayFabRecoveryEmailService
{
    public static Observable<EmptyResult> SendAccountRecoveryEmail(string email) =>
        PlayFabClient.Call<EmptyResult>("/Client/SendAccountRecoveryEmail", new { PlayFabClient.TitleId, Email = email });
}

internal static class PlayFabEmailCredentialsService
{
    public static Observable<EmptyResult> AddEmailAndPasswordObservable(LoginResult login, string email, string password, string? username) =>
        PlayFabClient.Call<EmptyResult>("/Client/AddUsernamePassword", new
        {
            Email = email,
            Password = password,
            Username = string.IsNullOrEmpty(username) ? GenerateUsername() : username,
        }, login);

    /// <summary>Three random characters and the time. The backend takes only ASCII letters and digits.</summary>
    private static string GenerateUsername() =>
        RandomNumberGenerator.GetString("ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789", 3)
        + Tools.Utils.GenerateUniqueId(PlayFabConstants.MaxUsernameLength)[3..];
}

internal static class PlayFabDeleteAccountService
{
    public static Observable<ExecuteScriptResult> DeleteAccountObservable(LoginResult login) => Execute(login, "DeletePlayer");

    public static Observable<ExecuteScriptResult> DeleteMasterAccountObservable(LoginResult login) => Execute(login, "DeleteMasterPlayer");

    /// <summary>A failed script still gives a successful response, with the error in its result.</summary>
    private static Observable<ExecuteScriptResult> Execute(LoginResult login, string function) =>
        PlayFabClient.Call<ExecuteScriptResult>("/Client/ExecuteCloudScript", new { FunctionName = function }, login)
            .Select(static result => result.Error is { } error
                ? throw new PlayFabCustomError(new(PlayFabErrorCode.CloudScriptAPIRequestError, error.Error ?? "", error.Message ?? ""))
                : result);
}

internal static class PlayFabDisplayNameService
{
    public const int MaxCharacters = 25, MinCharacters = 3;

    public static string BasicNameCheck(string displayName) =>
        displayName.Length > MaxCharacters ? displayName[..(MaxCharacters - 1)] : displayName.PadRight(MinCharacters);

    public static Observable<EmptyResult> SetDisplayNameObservable(LoginResult login, string displayName) =>
        PlayFabClient.Call<EmptyResult>("/Client/UpdateUserTitleDisplayName", new { DisplayName = BasicNameCheck(displayName) }, login);
}
