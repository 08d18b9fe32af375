namespace PlayFabHelper;

/// <summary>The backend has refused a request.</summary>
public sealed class PlayFabCustomError(PlayFabError error) : Exception(FormattableString.Invariant($"{error.ErrorMessage} - Code {(int)error.Error}"))
{
    public readonly PlayFabError PlayFabError = error;

    /// <summary>The backend's error code, or null if the exception is not a <see cref="PlayFabCustomError"/>.</summary>
    public static PlayFabErrorCode? CodeOf(Exception failure) => (failure as PlayFabCustomError)?.PlayFabError.Error;
}

/// <param name="Name">The code's name as received, also for codes that <see cref="PlayFabErrorCode"/> lacks.</param>
public sealed record PlayFabError(PlayFabErrorCode Error, string Name, string ErrorMessage, int HttpStatus = 400);

/// <summary>The codes on which the game acts.</summary>
public enum PlayFabErrorCode
{
    InvalidParams = 1000,
    AccountNotFound = 1001,
    InvalidEmailAddress = 1005,
    EmailAddressNotAvailable = 1006,
    InvalidPassword = 1008,
    AccountAlreadyLinked = 1011,
    InvalidEmailOrPassword = 1142,
    CloudScriptAPIRequestError = 1210,
    EntityFileOperationPending = 1350,
}
