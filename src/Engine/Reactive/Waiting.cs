namespace Engine2D;

/// <summary>
/// Operators for streams that wait. Seconds are game time unless another clock of <see cref="Time"/> is given.
/// What counts ends of frames arrives there, after everything else of the frame and before it is drawn.
/// </summary>
public static class Waiting
{
    /// <summary>Every value, so many seconds later.</summary>
    public static Observable<T> Delay<T>(this Observable<T> source, double seconds, TimeProvider? clock = null) =>
        source.Delay(TimeSpan.FromSeconds(seconds), clock ?? Time.GameClock);

    /// <summary>Every value, so many frames later, when that frame starts.</summary>
    public static Observable<T> DelayFrames<T>(this Observable<T> source, int frames) => source.DelayFrame(frames, Timers.FrameStarts);

    /// <summary>The last value, once so many seconds have passed without a newer one.</summary>
    public static Observable<T> Quiet<T>(this Observable<T> source, double seconds, TimeProvider? clock = null) =>
        new QuietTime<T>(source, TimeSpan.FromSeconds(seconds), clock ?? Time.GameClock);

    /// <summary>The last value, at the end of the frame that completes so many whole frames without a newer one.</summary>
    public static Observable<T> QuietFrames<T>(this Observable<T> source, int frames) => new QuietFrames<T>(source, frames);

    /// <summary>The last value of each frame, at its end.</summary>
    public static Observable<T> OncePerFrame<T>(this Observable<T> source) => new QuietFrames<T>(source, 0);

    /// <summary>All values together, at the end of the frame after the first.</summary>
    public static Observable<T[]> Batch<T>(this Observable<T> source) => new Batch<T>(source);

    /// <summary>Fails with a <see cref="TimeoutException"/> when nothing has come so many seconds after the subscription.</summary>
    public static Observable<T> Within<T>(this Observable<T> source, double seconds, TimeProvider? clock = null) =>
        new Within<T>(source, TimeSpan.FromSeconds(seconds), clock ?? Time.GameClock);
}

/// <summary>Streams of one value that comes later.</summary>
public static class After
{
    /// <summary>When the frame starts that is so many frames away.</summary>
    public static Observable<Unit> Frames(int count) => Observable.TimerFrame(count, Timers.FrameStarts);

    public static Observable<Unit> Seconds(double seconds, TimeProvider? clock = null) =>
        Observable.Timer(TimeSpan.FromSeconds(seconds), clock ?? Time.GameClock);
}
