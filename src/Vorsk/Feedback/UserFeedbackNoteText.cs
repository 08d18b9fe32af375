using TextTools;
using Tools;

/// <summary>Tells what is sent with the feedback, or, before the player writes, that "online.json" names no form.</summary>
public sealed class UserFeedbackNoteText : BasicText
{
    [Authored] private GameText _connectedText = new(), _notConnectedText = new();

    protected override void OnEnabled() => SetText(OnlineSettings.Instance.Form == null ? _notConnectedText : _connectedText);
}
