/*
 * Checks waits measured in seconds, on the game clock, which obeys Time.Scale, and on the unscaled
 * clock, which does not. Handlers call Hear, which notes the current frame, so at 60 frames a
 * second a wait of 0.5 seconds shows up as frame 30. The tests move time with Frames, Seconds or
 * Engine.Advance and then compare the notes in order.
 */
namespace Tests.EngineTests;

public sealed class WaitingForSeconds : GameTest
{
    private readonly List<(string What, long Frame)> _heard = [];

    private void Hear(string what) => _heard.Add((what, Time.Frame));

    [Fact]
    public void Game_time_stands_still_in_a_pause_and_unscaled_time_does_not()
    {
        After.Seconds(0.5).Subscribe(_ => Hear("game"));
        Observable.Timer(TimeSpan.FromSeconds(0.5)).Subscribe(_ => Hear("stream"));
        After.Seconds(0.5, Time.UnscaledClock).Subscribe(_ => Hear("unscaled"));
        Seconds(0.25);
        Time.Scale = 0;
        Seconds(1);
        Assert.Equal([("unscaled", 30)], _heard);

        Time.Scale = 0.5f;
        Seconds(0.5);
        // Before the pause 0.25 seconds had passed, and the pause lasted until frame 75. At half
        // speed the remaining 0.25 seconds take 30 frames, which gives 105.
        Assert.Equal([("unscaled", 30), ("game", 105), ("stream", 105)], _heard);
    }

    [Fact]
    public void No_delay_at_all_fires_on_a_later_turn_even_in_a_pause()
    {
        Time.Scale = 0;
        After.Seconds(0).Subscribe(_ =>
        {
            Hear("first");
            After.Seconds(0).Subscribe(_ => Hear("second"));
        });
        Assert.Empty(_heard);
        Frames(3);
        // The timer started inside the handler waits for the next frame; it does not fire within
        // the same turn.
        Assert.Equal([("first", 1), ("second", 2)], _heard);
    }

    [Fact]
    public void An_interval_catches_up_in_a_long_frame_in_the_right_order()
    {
        using var interval = Observable.Interval(TimeSpan.FromSeconds(0.2)).Subscribe(_ => Hear("tick"));
        After.Seconds(0.5).Subscribe(_ => Hear("timer"));
        // One step covers ticks at 0.2, 0.4 and 0.6 and the timer at 0.5, which must be sorted by
        // their due time.
        Engine.Advance(0.7);
        Assert.Equal(["tick", "tick", "timer", "tick"], _heard.Select(heard => heard.What));
    }

    [Fact]
    public void Quiet_time_brings_the_last_value_also_when_its_handler_sets_another()
    {
        var value = new ReactiveValue<int>(1);
        value.Quiet(0.2).Subscribe(heard =>
        {
            Hear($"{heard}");
            // This raises 2 to 5, which is heard 12 frames later. Setting 5 again changes nothing,
            // so no further wait begins.
            value.Value = Math.Max(heard, 5);
        });
        Frames(6);
        value.Value = 2;
        Frames(40);
        Assert.Equal([("2", 18), ("5", 30)], _heard);
    }

    [Fact]
    public void Delay_keeps_the_distances()
    {
        var values = new Subject<int>();
        values.Delay(0.1).Subscribe(value => Hear($"{value}"));
        values.OnNext(1);
        Frames(3);
        values.OnNext(2);
        Frames(10);
        // The delay of 0.1 seconds is 6 frames, so values sent 3 frames apart arrive 3 frames
        // apart.
        Assert.Equal([("1", 6), ("2", 9)], _heard);
    }

    [Fact]
    public void A_time_out_counts_from_the_subscription_and_stops_the_work_behind()
    {
        var isStopped = false;
        var silent = Observable.Create<int>(_ => Disposable.Create(() => isStopped = true));
        silent.Within(0.5).Subscribe(_ => Hear("value"), result => Hear(result.Exception!.GetType().Name));
        var inTime = new Subject<int>();
        inTime.Within(0.5).Subscribe(value => Hear($"{value}"), result => Hear($"{result.IsSuccess}"));

        Seconds(0.25);
        inTime.OnNext(1);
        // The gap is longer than the limit but does no harm, since the limit applies to the first
        // value only.
        Seconds(1);
        inTime.OnNext(2);
        inTime.OnCompleted();
        Assert.Equal([("1", 15), (nameof(TimeoutException), 30), ("2", 75), ("True", 75)], _heard);
        Assert.True(isStopped);
    }

    [Fact]
    public void A_reset_leaves_nothing_waiting()
    {
        var values = new Subject<int>();
        After.Seconds(0.1).Subscribe(_ => Hear("seconds"));
        After.Seconds(0.1, Time.UnscaledClock).Subscribe(_ => Hear("unscaled"));
        After.Frames(2).Subscribe(_ => Hear("frames"));
        values.QuietFrames(1).Subscribe(_ => Hear("quiet"));
        values.OnNext(1);
        Observable.EveryUpdate().Subscribe(_ => Hear("every frame"));
        MainThread.Post(() => Hear("posted"));
        // Timers, streams and posted work were all begun before the reset, so none of them may be
        // heard afterwards.
        Engine.Reset();
        Seconds(1);
        Assert.Empty(_heard);
    }

    [Fact]
    public void The_unscaled_time_of_physics_goes_on_in_a_pause()
    {
        Engine.Advance(0.03);
        Engine.Advance(0.005);
        // The second, short step is not counted here, so the value stays where the first left it.
        // In the pause it goes on to 0.035 + 1, while game time stands still.
        Assert.Equal(0.03, Time.UnscaledAtPhysicsStep, 6);
        Time.Scale = 0;
        Seconds(1);
        Assert.Equal(1.035, Time.UnscaledAtPhysicsStep, 6);
        Assert.Equal(0.035, Time.Now, 6);
    }

    [Fact]
    public void No_frames_at_all_still_end_on_a_later_turn()
    {
        After.Frames(0).Subscribe(_ => Hear("timer"));
        Observable.Return("delay").DelayFrames(0).Subscribe(Hear);
        // Even a wait of zero frames must not call its handler while the subscription is being
        // made.
        Assert.Empty(_heard);
        Frames(3);
        Assert.Equal([("timer", 1), ("delay", 1)], _heard);
    }
}
