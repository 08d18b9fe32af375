/*
 * Logs an analytics event for each outcome that the container on the same object reports:
 * "success", or "fail_" followed by the error message.
 */
using Analytics;

namespace Survey;

public sealed class SurveySentLogger : Component
{
    protected override void OnCreated()
    {
        var survey = this.Get<SurveyDataContainer>()!;
        survey.SurveySentSuccess.Select(static _ => "success")
            .Merge(survey.SurveySentFailed.Select(static failure => "fail_" + failure.Message))
            .Subscribe(static value => AnalyticsManager.CurrentPlatform.LogEvent("FeedbackSent", value))
            .AddTo(this);
    }
}
