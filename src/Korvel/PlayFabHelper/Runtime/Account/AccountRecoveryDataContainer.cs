using ErrorSystem;
using UIFlow;

namespace PlayFabHelper;

/// <summary>The form that asks for an e-mail with which a forgotten password can be changed.</summary>
public sealed class AccountRecoveryDataContainer : AccountForm
{
    [Authored] private UIScreen _recoveryPopup = null!;
    [Authored] private ErrorData _emailNotLinkedError = null!;

    public override void Process() => Send(PlayFabManager.Instance.SendAccountRecoveryEmail(Email), result =>
    {
        if (result == null)
            return;

        _successEvent.OnNext(default);
        _recoveryPopup.Close();
    });

    protected override void OnFailed(Exception failure)
    {
        if (PlayFabCustomError.CodeOf(failure) == PlayFabErrorCode.AccountNotFound)
            _emailError.Value = _emailNotLinkedError.Text;
        else
            Report(failure);
    }
}
