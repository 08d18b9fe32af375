/*
 * Reacts to the container announcing a send, not to its result, so the mail does not depend on the
 * request succeeding.
 */
using SaveSystem;
using Tools;

namespace Survey;

/// <summary>Opens the mail program with a copy of the answers, if the player asked for it.</summary>
public sealed class UserFeedbackEmailSender : Component
{
    public const double OpenDelaySec = 0.3;

    [Authored] private UserFeedbackEmailToggle _toggle = null!;
    [Authored] private StringDataHolder _supportEmail = null!;
    [Authored] private GameText _emailText = null!;
    [Authored] private PlayerIdSavedData _playerId = null!;

    /// <summary>
    /// The toggle is read after the delay, so its state at that moment decides.
    /// </summary>
    protected override void OnCreated() =>
        this.Get<SurveyDataContainer>()!.SurveySentObservable.Delay(OpenDelaySec).Where(_ => _toggle.IsOn).Subscribe(OpenMail).AddTo(this);

    private void OpenMail(SurveyResponse response)
    {
        var line = new string('-', 32);
        // Answers stand in the order first given, without their questions: "good" and "5" become
        // good;5.
        var body = $"{_emailText}\n\n\n\n\n{line}\nMetadata:\n{string.Join(';', response.Responses.Values)}\n{line}\n";
        Utils.SendEmail(_supportEmail.Value, $"Feedback [{_playerId.Id}]", body);
    }
}
