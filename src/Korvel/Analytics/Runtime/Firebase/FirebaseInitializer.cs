/*
 * Owns the FirebaseApp and its lifetime. Follow replaces it whenever the player's option changes,
 * and leaves App null if the option is off or the settings name no service. While it exists,
 * updates send the queue every ten seconds, quitting sends the rest while blocking, and thrown
 * exceptions are reported once each.
 */
using Tools;

namespace Analytics;

/// <summary>Runs the analytics service while the player allows it and "online.json" names one.</summary>
public sealed class FirebaseInitializer : Component
{
    private const double SendingInterval = 10;

    private readonly Subject<Unit> _onInit = new();
    private readonly HashSet<string> _reportedFaults = [];
    private double _nextSending;

    public Observable<Unit> OnInitDone => _onInit;

    public bool IsInitialized => App != null;

    /// <summary>Null while the service is stopped.</summary>
    internal FirebaseApp? App { get; private set; }

    protected override void OnCreated()
    {
        AnalyticsOptions.Instance.AnalyticsEnabled.Property.Subscribe(Follow).AddTo(this);
        Engine2D.App.Quitting.Subscribe(_ => App?.SendAndWait()).AddTo(this);
        Log.ExceptionThrown += ReportOnce;
    }

    protected override void OnUpdate()
    {
        if (Time.Unscaled < _nextSending)
            return;

        _nextSending = Time.Unscaled + SendingInterval;
        App?.Send();
    }

    protected override void OnDestroyed()
    {
        Log.ExceptionThrown -= ReportOnce;
        Follow(isEnabled: false);
    }

    private void Follow(bool isEnabled)
    {
        // The old service goes first, and its unsent events go with it.
        App?.Dispose();
        App = isEnabled && OnlineSettings.Instance.Analytics is { } service ? new FirebaseApp(service, Device.Id) : null;
        if (App != null)
            _onInit.OnNext(default);
    }

    /// <summary>Skips repeats, because an exception in an update step recurs every frame.</summary>
    private void ReportOnce(Exception exception)
    {
        // App is checked first, so a fault that occurs while the service is stopped isn't marked
        // as reported and can still be sent later.
        if (App != null && _reportedFaults.Add(exception.GetType().Name + exception.StackTrace))
            App.LogException(exception);
    }
}
