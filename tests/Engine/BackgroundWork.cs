/*
 * Checks how RunInBackground and Post bring work back to the main thread through frames. A test
 * starts work, runs Frames() and then looks at what the callbacks recorded. WorksInline is static,
 * so Dispose sets it back to true before the base is disposed.
 */
namespace Tests.EngineTests;

public sealed class BackgroundWork : GameTest
{
    public override void Dispose()
    {
        MainThread.WorksInline = true;
        base.Dispose();
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Results_and_faults_arrive_on_the_main_thread_in_a_later_frame(bool inline)
    {
        MainThread.WorksInline = inline;
        var mainThread = Environment.CurrentManagedThreadId;
        var heard = new List<string>();
        MainThread.RunInBackground(
            () => Environment.CurrentManagedThreadId,
            worker => heard.Add($"{worker == mainThread} {Environment.CurrentManagedThreadId == mainThread}"),
            _ => { });
        MainThread.RunInBackground<int>(
            () => throw new IOException("no disk"),
            _ => { },
            exception => heard.Add(exception.Message));
        // Even inline work, which is finished by now, must hold its callbacks back until a frame
        // runs.
        Assert.Empty(heard);

        // A worker ends at an unknown time, so frames run until both callbacks are heard. After
        // five seconds the wait gives up and the checks below fail.
        SpinWait.SpinUntil(() =>
        {
            Frames();
            return heard.Count == 2;
        }, 5000);
        Assert.Contains($"{inline} True", heard);
        Assert.Contains("no disk", heard);
    }

    [Fact]
    public void What_is_posted_during_a_frame_waits_for_the_next()
    {
        var frames = new List<long>();
        // Frame 1 runs the outer action, which posts the inner one; frame 2 runs that and records
        // 2.
        MainThread.Post(() => MainThread.Post(() => frames.Add(Time.Frame)));
        Frames();
        Assert.Empty(frames);
        Frames();
        Assert.Equal([2], frames);
    }

    [Fact]
    public void Work_from_before_a_reset_delivers_nothing()
    {
        MainThread.WorksInline = false;
        using var gate = new ManualResetEventSlim();
        using var done = new ManualResetEventSlim();
        var delivered = false;
        MainThread.RunInBackground(
            () =>
            {
                gate.Wait();
                // Work that outlived the reset may still start more work. If this call threw, done
                // would stay unset and the test would hang.
                MainThread.RunInBackground(() => 0, _ => { }, _ => { });
                done.Set();
                return 0;
            },
            _ => delivered = true,
            _ => delivered = true);

        Engine.Reset();
        gate.Set();
        done.Wait();
        // The result can only come after done is set, so several frames give a late delivery time
        // to show itself.
        for (var i = 0; i < 20; i++)
        {
            Thread.Yield();
            Frames();
        }

        Assert.False(delivered);
    }
}
