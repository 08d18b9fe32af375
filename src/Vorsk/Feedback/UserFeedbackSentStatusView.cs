using ErrorSystem;
using Localization;
using MicroMessage;
using Survey;
using Tools;
using UIFlow;

/// <summary>Shows toasts while the feedback is being sent, and on success or failure.</summary>
public sealed class UserFeedbackSentStatusView : Component
{
    public const string SendingKey = "Survey/FeedbackSending";
    public const string SentSuccessKey = "Survey/FeedbackSuccess";
    public const string SentFailedKey = "Survey/FeedbackError";
    public const string NoInternetKey = "Basic/NoInternet";

    /// <summary>The three toasts differ in their colour.</summary>
    [Authored] private MicroMessageBlueprint _microMessage = null!, _successMessage = null!, _failureMessage = null!;
    [Authored] private GameSound? _successSound, _thankYouSound;
    /// <summary>Closed after a success, so that the same message is not sent twice.</summary>
    [Authored] private UIScreen _screen = null!;

    protected override void OnCreated()
    {
        var survey = this.Get<SurveyDataContainer>()!;
        survey.SurveySentObservable.Subscribe(_ => Toast(_microMessage, new LocalizedString(SendingKey)).Show(0.75f)).AddTo(this);
        survey.SurveySentSuccess.Subscribe(_ => ShowSuccess()).AddTo(this);
        // The e-mail must open first, because closing ends this object.
        survey.SurveySentSuccess.Delay(2 * UserFeedbackEmailSender.OpenDelaySec).Subscribe(_ => _screen.Close()).AddTo(this);
        survey.SurveySentFailed.Subscribe(ShowFailure).AddTo(this);
    }

    private static MicroMessageBuilder Toast(MicroMessageBlueprint blueprint, string text) => MicroMessageManager.Instance.Create(blueprint).SetText(text);

    private void ShowSuccess() => Toast(_successMessage, new LocalizedString(SentSuccessKey)).SetSound(_thankYouSound).SetSecondarySound(_successSound).Show(1.5f);

    private void ShowFailure(Exception failure)
    {
        Toast(_failureMessage, new LocalizedString(SentFailedKey)).Show(1.5f);
        Toast(_failureMessage, failure is NoInternetException ? new LocalizedString(NoInternetKey) : failure.Message).Show(2);
    }
}
