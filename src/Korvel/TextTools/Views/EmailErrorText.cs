using Tools;

namespace TextTools;

/// <summary>Shows the validation error of the e-mail address.</summary>
public sealed class EmailErrorText : BasicText
{
    protected override void OnEnabled() => this.GetAbove<IEmailInputHandler>()!.EmailError.Subscribe(SetText).AddToEnabled(this);
}
