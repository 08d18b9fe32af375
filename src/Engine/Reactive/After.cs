namespace Engine2D;

/// <summary>Streams that emit once after a delay.</summary>
public static class After
{
    /// <summary>Emits at the start of the frame <paramref name="count"/> frames from now.</summary>
    public static Observable<Unit> Frames(int count) => Observable.TimerFrame(count, Timers.FrameStarts);

    public static Observable<Unit> Seconds(double seconds, TimeProvider? clock = null) =>
        Observable.Timer(TimeSpan.FromSeconds(seconds), clock ?? Time.GameClock);
}
