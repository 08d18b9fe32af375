namespace PlayFabHelper;

/// <summary>Logs in by custom id or by e-mail address, one login at a time, and keeps the current login.</summary>
internal sealed class PlayFabLoginService
{
    private const double PollSec = 2;

    private readonly Subject<Unit> _onAccountCreated = new();
    private bool _isLogging;
    private int _logouts;

    /// <summary>Null while logged out.</summary>
    public LoginResult? Current { get; private set; }

    /// <summary>True when the current login was made with an e-mail address, so it may be another slot's account.</summary>
    public bool IsByEmail { get; private set; }

    public bool IsLoggedIn => Current != null;

    public Observable<Unit> OnAccountCreated => _onAccountCreated;

    public string PlayerId => Current?.PlayFabId ?? "";

    /// <summary>Also drops the logins that are running or waiting; they fail with <see cref="LoginDroppedException"/>.</summary>
    public void Logout()
    {
        Current = null;
        _logouts++;
    }

    /// <summary>Forgets a login whose ticket the backend has refused, unless a newer one has replaced it.</summary>
    public void Expire(LoginResult login)
    {
        if (ReferenceEquals(Current, login))
            Current = null;
    }

    public Observable<LoginResult> LoginWithCustomIDObservable(string customId)
    {
        var logouts = _logouts;
        return WhenNoLoginRuns(() =>
            logouts != _logouts ? throw new LoginDroppedException()
            : Current != null && !IsByEmail ? Observable.Return(Current)
            : Send("/Client/LoginWithCustomID", new { PlayFabClient.TitleId, CustomId = customId, CreateAccount = true }, isByEmail: false));
    }

    /// <summary>Always sends its own request instead of sharing a running login, so that the password is really checked.</summary>
    public Observable<LoginResult> LoginWithEmailObservable(string email, string password) => WhenNoLoginRuns(() =>
    {
        Logout();
        return Send("/Client/LoginWithEmailAddress", new { PlayFabClient.TitleId, Email = email, Password = password }, isByEmail: true);
    });

    private Observable<LoginResult> WhenNoLoginRuns(Func<Observable<LoginResult>> login) =>
        Observable.Defer(() => _isLogging ? After.Seconds(PollSec, Time.UnscaledClock).ContinueWith(_ => WhenNoLoginRuns(login)) : login());

    private Observable<LoginResult> Send(string path, object request, bool isByEmail)
    {
        var logouts = _logouts;
        var isRunning = _isLogging = true;
        return PlayFabClient.Call<LoginResult>(path, request)
            .Do(onNext: _ => End(), onCompleted: _ => End(), onDispose: End)
            .Select(result =>
            {
                if (logouts != _logouts)
                    throw new LoginDroppedException();

                (Current, IsByEmail) = (result, isByEmail);
                if (result.NewlyCreated)
                    _onAccountCreated.OnNext(default);
                return result;
            })
            .OnErrorResumeAsFailure();

        // Only once: by the time this stream is disposed, the next login may be running.
        void End()
        {
            if (isRunning)
                isRunning = _isLogging = false;
        }
    }
}

internal sealed class LoginDroppedException() : Exception("The login was interrupted.");
