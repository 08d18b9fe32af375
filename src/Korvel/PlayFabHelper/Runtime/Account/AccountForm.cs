using ErrorSystem;
using Tools;

namespace PlayFabHelper;

/// <summary>A form with an e-mail address that sends one request at a time. Its child views show its values and errors.</summary>
public abstract class AccountForm : Component, IProcessor, IEmailInputHandler
{
    [Authored] private ErrorData _emailNotValidError = null!;

    protected readonly ReactiveValue<string> _email = new(""), _emailError = new("");
    protected readonly Subject<Unit> _successEvent = new();
    private readonly Subject<Unit> _refused = new();
    private readonly ReactiveValue<bool> _isProcessing = new();
    private readonly SerialDisposable _request = new();
    private ReadOnlyReactiveValue<bool>? _isProcessAvailable;

    public string Email => _email.Value;

    public ReadOnlyReactiveValue<string> EmailProperty => _email;

    public ReadOnlyReactiveValue<string> EmailError => _emailError;

    public ReadOnlyReactiveValue<bool> IsProcessAvailable =>
        _isProcessAvailable ??= IsFilledIn().Derive(_isProcessing, static (isFilledIn, isProcessing) => isFilledIn && !isProcessing);

    public Observable<Unit> SuccessEvent => _successEvent;

    /// <summary>Emits after each failed request, when the errors of the fields are up to date.</summary>
    public Observable<Unit> Refused => _refused;

    public void SetEmail(string email)
    {
        _email.Value = email;
        _emailError.Value = email.Length == 0 || email.IsEmailAddress() ? "" : _emailNotValidError.Text;
    }

    public abstract void Process();

    protected override void OnCreated() => _request.AddTo(this);

    protected static void Report(Exception failure) =>
        ErrorManager.Instance.NotifyError(new BasicError(ErrorManager.GenericErrorCode, failure.ToPlayerText(), ShowContactSupport: false));

    /// <summary>Sends the request again once when the backend refuses its parameters.</summary>
    protected static Observable<T> WithOneRetry<T>(Func<Observable<T>> request) => request().Recover((PlayFabCustomError failure) =>
        failure.PlayFabError.Error == PlayFabErrorCode.InvalidParams ? request() : Observable.Throw<T>(failure));

    protected virtual ReadOnlyReactiveValue<bool> IsFilledIn() => _email.Derive(static email => email.IsEmailAddress());

    /// <summary>Sends a request, replacing the running one. The form is busy until the response arrives.</summary>
    protected void Send<T>(Observable<T> request, Action<T> onAnswer)
    {
        _isProcessing.Value = true;
        _request.Disposable = request.OnOutcome(
            answer =>
            {
                _isProcessing.Value = false;
                onAnswer(answer);
            },
            failure =>
            {
                _isProcessing.Value = false;
                if (PlayFabCustomError.CodeOf(failure) == PlayFabErrorCode.InvalidEmailAddress)
                    _emailError.Value = _emailNotValidError.Text;
                else
                    OnFailed(failure);
                _refused.OnNext(default);
            });
    }

    protected abstract void OnFailed(Exception failure);
}
