/*
 * Runs one survey for its child widgets. Each answer goes into a shared response, which is
 * published again together with a status that tells whether the compulsory questions are answered.
 * Sending announces the response first, then passes it to the survey, and turns the outcome into a
 * success or a failure event. Enabling publishes a fresh response, and SendSurvey relies on one
 * being there.
 */
using Tools;

namespace Survey;

/// <summary>Collects the answers of its child widgets, and sends them. The answers are cleared each time it is enabled.</summary>
public sealed class SurveyDataContainer : Component
{
    [Authored] private SurveyData _data = null!;
    [Authored] private SurveyData? _devData;

    private readonly Subject<SurveyResponse> _surveySent = new();
    private readonly Subject<SurveyRequestResult> _surveySentSuccess = new();
    private readonly Subject<Exception> _surveySentFailed = new();
    private readonly ReactiveValue<SurveyStatus> _status = new();
    private readonly ReactiveValue<SurveyResponse?> _surveyResponse = new();
    private readonly SerialDisposable _sending = new();
    private Survey? _survey;

    /// <summary>
    /// Created on first use and then kept. In development _devData wins if it is assigned, else
    /// _data is used.
    /// </summary>
    public Survey SurveyLazy => _survey ??= (Utils.IsDev() ? _devData ?? _data : _data).GetSurvey();

    public Observable<SurveyResponse> SurveySentObservable => _surveySent;

    public Observable<SurveyRequestResult> SurveySentSuccess => _surveySentSuccess;

    public Observable<Exception> SurveySentFailed => _surveySentFailed;

    public ReadOnlyReactiveValue<SurveyStatus> Status => _status;

    /// <summary>The answers so far; it notifies after each one.</summary>
    public ReadOnlyReactiveValue<SurveyResponse?> Response => _surveyResponse;

    public SurveyQuestion GetQuestion(int index) => SurveyLazy.GetQuestion(index);

    public SurveyQuestion? GetQuestion(string label) => SurveyLazy.GetQuestion(label);

    public void StartSurvey() => Publish(new SurveyResponse(SurveyLazy));

    public void AnswerQuestion(SurveyQuestion question, string value)
    {
        var response = _surveyResponse.Value ?? new SurveyResponse(SurveyLazy);
        response.Add(question, value);
        Publish(response);
    }

    public void AnswerQuestion(string label, string value)
    {
        // A label that matches no question is ignored.
        if (GetQuestion(label) is { } question)
            AnswerQuestion(question, value);
    }

    public void SendSurvey()
    {
        var response = _surveyResponse.Value!;
        _surveySent.OnNext(response);
        // Drops the previous request before Send starts the next one, so that a late result of the
        // old one is not reported.
        _sending.Disposable = null;
        _sending.Disposable = SurveyLazy.Send(response).Subscribe(Report, end =>
        {
            // Covers a stream that ends with an exception; a response with a status other than 200
            // fails in Report instead.
            if (end.IsFailure)
                _surveySentFailed.OnNext(end.Exception);
        });
    }

    protected override void OnCreated() => _sending.AddTo(this);

    protected override void OnEnabled() => StartSurvey();

    private void Publish(SurveyResponse response)
    {
        // AnswerQuestion changes the same response object in place, so without forceNotify the
        // unchanged reference would not count as a new value.
        _surveyResponse.SetValue(response, forceNotify: true);
        _status.Value = response.IsEverythingFilled() ? SurveyStatus.OK : SurveyStatus.FillMissing;
    }

    private void Report(SurveyRequestResult result)
    {
        if (result.IsSuccess)
            _surveySentSuccess.OnNext(result);
        else
            _surveySentFailed.OnNext(result.Exception);
    }
}
