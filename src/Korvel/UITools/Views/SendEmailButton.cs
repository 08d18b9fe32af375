using Tools;

namespace UITools;

// Buttons that do one fixed thing.

/// <summary>Opens a letter in the device's mail program.</summary>
public sealed class SendEmailButton : BasicButton
{
    [Authored] private string _destinationEmail = "";
    [Authored] private string _defaultSubject = "";
    [Authored] private string _defaultBody = "";

    public override void ClickAction() => OpenMailApp();

    public void OpenMailApp() => Utils.SendEmail(_destinationEmail, _defaultSubject, _defaultBody);
}
