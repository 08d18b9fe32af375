/*
 * Builds a survey from authored entries and the online settings, and posts its answers as form
 * fields. GoogleFormData creates the GoogleForm, whose Send gives a status and a message that is
 * null on success.
 */
using ErrorSystem;
using Localization;
using Tools;

namespace Survey;

/// <summary>A survey whose answers are posted to the web form that "online.json" names.</summary>
public sealed class GoogleForm(OnlineSettings.FormService? service, SurveyQuestion[] questions) : Survey(questions)
{
    public const int TimeOutSeconds = 30;

    public string? FormId => service?.Id;

    /// <summary>
    /// Defer runs the checks and builds a new call at each subscription, so subscribing again tries
    /// again.
    /// </summary>
    public override Observable<SurveyRequestResult> Send(SurveyResponse response) => Observable.Defer(() =>
    {
        if (service == null)
            return Observable.Return(new SurveyRequestResult(0, new LocalizedString("Survey/NotConnected")));
        // A missing connection ends the stream with an error, while a WebFailure below becomes a
        // result with status 0; subscribers meet both.
        if (!Web.CanReach(service.Address))
            return Observable.Throw<SurveyRequestResult>(new NoInternetException());

        // A question with the id 12 is posted as the field "entry.12".
        var call = WebCall.PostForm(
            $"{service.Address}/forms/d/{service.Id}/formResponse",
            [.. response.Responses.Select(static answer => KeyValuePair.Create("entry." + answer.Key.Id, answer.Value))]);
        call.TimeoutSec = TimeOutSeconds;
        // Only status 200 counts as success; 404 gives the message "HTTP 404".
        return Web.Send(call)
            .Select(static answer => new SurveyRequestResult(answer.Status, answer.Status == 200 ? null : $"HTTP {answer.Status}"))
            .Catch(static (WebFailure failure) => Observable.Return(new SurveyRequestResult(0, failure.Message)));
    });
}

public sealed class GoogleFormData : SurveyData
{
    [Authored] private GoogleFormEntry[] _entries = [];

    public override Survey GetSurvey() => ToGoogleForm();

    public GoogleForm ToGoogleForm() =>
        new(OnlineSettings.Instance.Form, [.. _entries.Select(static entry => new SurveyQuestion(entry.Id, entry.Label, entry.Compulsory, entry.CharacterLimit))]);
}

public sealed record GoogleFormEntry(string Label, string Id, int CharacterLimit = SurveyQuestion.NoLimit, bool Compulsory = false);
