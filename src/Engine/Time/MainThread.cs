namespace Engine2D;

/// <summary>All game code runs on one thread; work done elsewhere comes back here at the start of a frame.</summary>
public static class MainThread
{
    private static readonly Lock Gate = new();
    private static readonly List<(Action Action, long Frame)> Posted = [];
    private static readonly List<Action> Delivering = [];
    private static int _run;

    /// <summary>
    /// True to run background work inside the call, so that it always takes the same number of frames.
    /// The window switches it off to keep frames short.
    /// </summary>
    public static bool WorksInline { get; set; } = true;

    /// <summary>Runs an action when the next frame starts; may be called from any thread.</summary>
    public static void Post(Action action) => Post(action, Volatile.Read(ref _run));

    /// <summary>Does the work on another thread and delivers its result, or its exception, at the start of a later frame.</summary>
    public static void RunInBackground<T>(Func<T> work, Action<T> deliver, Action<Exception> fail)
    {
        var run = _run;
        if (WorksInline)
            Work();
        else
            Task.Run(Work);

        void Work()
        {
            try
            {
                var result = work();
                Post(() => deliver(result), run);
            }
            catch (Exception exception)
            {
                Post(() => fail(exception), run);
            }
        }
    }

    /// <summary>Starts the work on another thread on subscription, and emits its result or fails. Unsubscribing cancels the token.</summary>
    public static Observable<T> InBackground<T>(Func<CancellationToken, T> work) => Observable.Create<T>(observer =>
    {
        var cancellation = new CancellationTokenSource();
        RunInBackground(
            () => work(cancellation.Token),
            result =>
            {
                observer.OnNext(result);
                observer.OnCompleted();
            },
            failure => observer.OnCompleted(failure));
        return Disposable.Create(() => cancellation.CancelAsync());
    }, rawObserver: true);

    internal static void Deliver()
    {
        lock (Gate)
        {
            var due = 0;
            while (due < Posted.Count && Posted[due].Frame < Time.Frame)
                Delivering.Add(Posted[due++].Action);
            Posted.RemoveRange(0, due);
        }

        foreach (var action in Delivering)
            Run(action);
        Delivering.Clear();
    }

    /// <summary>Discards the posted actions, and any that running background work will post later.</summary>
    internal static void Reset()
    {
        lock (Gate)
        {
            _run++;
            Posted.Clear();
        }
    }

    private static void Post(Action action, int run)
    {
        lock (Gate)
            if (run == _run)
                Posted.Add((action, Time.Frame));
    }

    private static void Run(Action action)
    {
        try
        {
            action();
        }
        catch (Exception exception)
        {
            Log.Exception(exception, "delivery to the main thread");
        }
    }
}
