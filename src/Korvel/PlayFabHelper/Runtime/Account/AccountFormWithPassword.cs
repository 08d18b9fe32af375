using System.Globalization;
using Tools;

namespace PlayFabHelper;

/// <summary>An <see cref="AccountForm"/> that also asks for a password.</summary>
public abstract class AccountFormWithPassword : AccountForm, IPasswordInputHandler
{
    /// <summary>"#VALUE" is replaced by the shortest length.</summary>
    [Authored] private GameText _passwordNotValidErrorText = new();

    protected readonly ReactiveValue<string> _passwordError = new("");
    private readonly ReactiveValue<string> _password = new("");

    public string Password => _password.Value;

    public ReadOnlyReactiveValue<string> PasswordProperty => _password;

    public ReadOnlyReactiveValue<string> PasswordError => _passwordError;

    protected string PasswordNotValidText => _passwordNotValidErrorText.Replace("#VALUE", PlayFabConstants.MinPasswordLength.ToString(CultureInfo.InvariantCulture));

    public void SetPassword(string password)
    {
        _password.Value = password;
        _passwordError.Value = password.Length == 0 || IsPasswordValid(password) ? "" : PasswordNotValidText;
    }

    protected virtual bool IsPasswordValid(string password) => password.Length >= PlayFabConstants.MinPasswordLength;

    protected override ReadOnlyReactiveValue<bool> IsFilledIn() =>
        _email.Derive(_password, (email, password) => email.IsEmailAddress() && IsPasswordValid(password));
}
