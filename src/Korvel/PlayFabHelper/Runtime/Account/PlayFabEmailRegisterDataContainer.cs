using ErrorSystem;
using Tools;
using UIFlow;

namespace PlayFabHelper;

/// <summary>The form that links an e-mail address and a password to the account of the loaded slot.</summary>
public sealed class PlayFabEmailRegisterDataContainer : AccountFormWithPassword
{
    public const int ErrorCode = 300;

    [Authored] private bool _resetOnEnable;
    [Authored] private PlayFabCredentialSaveDataHolder _credentialSaveData = null!;
    [Authored] private UIScreen _registerPopup = null!;
    [Authored] private ErrorData _emailAlreadyUsedError = null!;
    [Authored] private ErrorData _onlineFeatureNotActivatedError = null!;
    [Authored] private ErrorData _unknownError = null!;
    /// <summary>"#ERROR" is replaced by what went wrong.</summary>
    [Authored] private GameText _errorText = new();

    public override void Process()
    {
        var (email, password) = (Email, Password);
        var request = WithOneRetry(() => PlayFabManager.Instance.AddEmailAndPassword(email, password, username: ""))
            .Recover((PlayFabCustomError failure) => failure.PlayFabError.Error == PlayFabErrorCode.AccountAlreadyLinked
                ? ConfirmEarlierLink(email, password, failure)
                : Observable.Throw<EmptyResult?>(failure));
        Send(request, result =>
        {
            if (result == null)
            {
                ErrorManager.Instance.NotifyError(PlayFabManager.Instance.IsEnabled ? _unknownError : _onlineFeatureNotActivatedError);
                return;
            }

            _credentialSaveData.SetEmailAndPassword(email, password);
            _successEvent.OnNext(default);
            _registerPopup.Close();
        });
    }

    protected override void OnEnabled()
    {
        if (!_resetOnEnable)
            return;

        SetEmail("");
        SetPassword("");
    }

    protected override bool IsPasswordValid(string password) => base.IsPasswordValid(password) && password.ContainsAtLeastOneSpecialCharacter();

    protected override void OnFailed(Exception failure)
    {
        switch (PlayFabCustomError.CodeOf(failure))
        {
            case PlayFabErrorCode.EmailAddressNotAvailable:
                _emailError.Value = _emailAlreadyUsedError.Text;
                break;
            case PlayFabErrorCode.InvalidPassword:
                _passwordError.Value = PasswordNotValidText;
                break;
            default:
                ErrorManager.Instance.NotifyError(new BasicError(ErrorCode, _errorText.WithFailure(failure), ShowContactSupport: true));
                break;
        }
    }

    /// <summary>
    /// The response to an earlier attempt may have been lost. Treats the link as done if this address and password log in to the
    /// same account.
    /// </summary>
    private static Observable<EmptyResult?> ConfirmEarlierLink(string email, string password, PlayFabCustomError failure)
    {
        var playerId = PlayFabManager.Instance.PlayerId;
        return PlayFabManager.Instance.LoginWithEmail(email, password)
            .Select(EmptyResult? (login) =>
            {
                PlayFabManager.Instance.Logout();
                return login?.PlayFabId == playerId ? new() : throw failure;
            })
            .Recover((PlayFabCustomError _) => Observable.Throw<EmptyResult?>(failure));
    }
}
