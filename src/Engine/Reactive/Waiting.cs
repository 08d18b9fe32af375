namespace Engine2D;

/// <summary>
/// Time-based stream operators. Seconds are game time unless another clock of <see cref="Time"/> is given. Operators that emit at
/// the end of a frame do so after all its other steps and before drawing.
/// </summary>
public static class Waiting
{
    /// <summary>Delays every value by a number of seconds.</summary>
    public static Observable<T> Delay<T>(this Observable<T> source, double seconds, TimeProvider? clock = null) =>
        source.Delay(TimeSpan.FromSeconds(seconds), clock ?? Time.GameClock);

    /// <summary>Delays every value by a number of frames, to the start of that frame.</summary>
    public static Observable<T> DelayFrames<T>(this Observable<T> source, int frames) => source.DelayFrame(frames, Timers.FrameStarts);

    /// <summary>Debounces: emits the last value once <paramref name="seconds"/> have passed without a newer one.</summary>
    public static Observable<T> Quiet<T>(this Observable<T> source, double seconds, TimeProvider? clock = null) =>
        new QuietTime<T>(source, TimeSpan.FromSeconds(seconds), clock ?? Time.GameClock);

    /// <summary>
    /// Debounces by frames: emits the last value at the end of the frame that completes <paramref name="frames"/> whole frames
    /// without a newer one.
    /// </summary>
    public static Observable<T> QuietFrames<T>(this Observable<T> source, int frames) => new QuietFrames<T>(source, frames);

    /// <summary>The last value of each frame, at its end.</summary>
    public static Observable<T> OncePerFrame<T>(this Observable<T> source) => new QuietFrames<T>(source, 0);

    /// <summary>Collects values, and emits them together at the end of the frame after the first one arrived.</summary>
    public static Observable<T[]> Batch<T>(this Observable<T> source) => new Batch<T>(source);

    /// <summary>Fails with a <see cref="TimeoutException"/> if nothing is emitted within <paramref name="seconds"/> of the subscription.</summary>
    public static Observable<T> Within<T>(this Observable<T> source, double seconds, TimeProvider? clock = null) =>
        new Within<T>(source, TimeSpan.FromSeconds(seconds), clock ?? Time.GameClock);
}
