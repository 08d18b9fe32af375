using Tools;

namespace TextTools;

/// <summary>Shows the validation error of the password.</summary>
public sealed class PasswordErrorText : BasicText
{
    protected override void OnEnabled() => this.GetAbove<IPasswordInputHandler>()!.PasswordError.Subscribe(SetText).AddToEnabled(this);
}
