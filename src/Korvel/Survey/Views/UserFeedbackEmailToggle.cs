namespace Survey;

/// <summary>Asks whether a copy goes out by e-mail. It is off whenever it appears.</summary>
public sealed class UserFeedbackEmailToggle : Component
{
    public bool IsOn => this.Get<Toggle>()!.IsOn;

    protected override void OnEnabled() => this.Get<Toggle>()!.IsOn = false;
}
