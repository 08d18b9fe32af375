namespace Engine2D;

/// <summary>All game code runs on one thread; work done elsewhere comes back here at the start of a frame.</summary>
public static class MainThread
{
    /// <summary>
    /// True to run background work inside the call, so that it always takes the same number of frames.
    /// The window switches it off to keep frames short.
    /// </summary>
    public static bool WorksInline { get; set; } = true;

    /// <summary>Runs an action at the start of the next frame; may be called from any thread.</summary>
    public static void Post(Action action) => throw new NotImplementedException();

    /// <summary>Does the work on another thread and delivers its result, or its exception, at the start of a later frame.</summary>
    public static void RunInBackground<T>(Func<T> work, Action<T> deliver, Action<Exception> fail) => throw new NotImplementedException();

    internal static void Deliver() { }

    internal static void Reset() { }
}
