using Tools;

namespace UITools;

/// <summary>Opens a new message in the device's mail program.</summary>
public sealed class SendEmailButton : BasicButton
{
    [Authored] private string _destinationEmail = "";
    [Authored] private string _defaultSubject = "";
    [Authored] private string _defaultBody = "";

    public override void ClickAction() => OpenMailApp();

    public void OpenMailApp() => Utils.SendEmail(_destinationEmail, _defaultSubject, _defaultBody);
}
