/*
 * Checks tweens and sequences against a kite whose position is read after a known stretch of time.
 * Time moves only when a test calls Frames, Seconds or Engine.Advance, at 60 frames a second for
 * the first two, so expected values can be worked out by hand. Callbacks made by Hear write to a
 * shared list, and Heard returns and empties it, so that an assertion sees just what was called
 * since the last one. Building a tween changes nothing yet; its first effect comes with a later
 * update.
 */
namespace Tests.EngineTests;

public sealed class Tweens : GameTest
{
    private sealed class Owner : Component;

    private readonly SceneObject _kite;
    private readonly List<string> _heard = [];

    public Tweens() => _kite = Scenes.Add(new SceneObject("kite"));

    private float X => _kite.Transform.LocalPosition.X;

    /// <summary>
    /// Reading empties the list, so a second call without new events gives an empty text.
    /// </summary>
    private string Heard()
    {
        var heard = string.Join(", ", _heard);
        _heard.Clear();
        return heard;
    }

    /// <summary>
    /// Returns an action and records nothing itself; the name is added when the action runs.
    /// </summary>
    private Action Hear(string what) => () => _heard.Add(what);

    /// <summary>
    /// Linear easing makes half the time equal half the way. Without it the default easing would
    /// apply, which is ahead at half time.
    /// </summary>
    private Tween MoveTo(float x, double seconds) => _kite.Transform.MoveLocalXTo(x, seconds).Ease(Easing.Linear);

    /// <summary>
    /// The last two columns are the values at a quarter and at half of the time, to three decimals;
    /// InQuad, for example, gives 0.25 * 0.25 = 0.0625.
    /// </summary>
    [Theory]
    [InlineData(Easing.Linear, 0.25, 0.5)]
    [InlineData(Easing.InSine, 0.0761, 0.2929)]
    [InlineData(Easing.OutSine, 0.3827, 0.7071)]
    [InlineData(Easing.InOutSine, 0.1464, 0.5)]
    [InlineData(Easing.InQuad, 0.0625, 0.25)]
    [InlineData(Easing.OutQuad, 0.4375, 0.75)]
    [InlineData(Easing.InOutQuad, 0.125, 0.5)]
    [InlineData(Easing.InCubic, 0.0156, 0.125)]
    [InlineData(Easing.OutCubic, 0.5781, 0.875)]
    [InlineData(Easing.InOutCubic, 0.0625, 0.5)]
    [InlineData(Easing.InQuint, 0.001, 0.0313)]
    [InlineData(Easing.OutQuint, 0.7627, 0.9688)]
    [InlineData(Easing.InOutQuint, 0.0156, 0.5)]
    [InlineData(Easing.InExponential, 0.0055, 0.0313)]
    [InlineData(Easing.OutExponential, 0.8232, 0.9688)]
    [InlineData(Easing.InOutExponential, 0.0156, 0.5)]
    [InlineData(Easing.OutBounce, 0.4727, 0.7656)]
    public void Each_easing_has_its_curve(Easing easing, double quarter, double half)
    {
        Assert.Equal(0, easing.Apply(0), 3);
        Assert.Equal(quarter, easing.Apply(0.25), 3);
        Assert.Equal(half, easing.Apply(0.5), 3);
        Assert.Equal(1, easing.Apply(1), 3);
    }

    [Fact]
    public void A_tween_waits_moves_and_completes_once()
    {
        _kite.Transform.MoveLocalXTo(8, 1).Delay(0.5).OnCompleted(Hear("there"));
        Seconds(0.5);
        Assert.Equal(0, X, 3);
        Seconds(0.5);
        // After the delay, half of the duration has passed. The default easing has then covered
        // three quarters, 0.75 * 8 = 6.
        Assert.Equal(6, X, 3);
        Assert.Equal("", Heard());
        Seconds(0.5);
        Assert.Equal(8, X);
        // Moving the kite back by hand shows that a completed tween writes no more.
        _kite.Transform.LocalPosition = default;
        Seconds(1);
        Assert.Equal(0, X);
        Assert.Equal("there", Heard());
    }

    [Fact]
    public void No_duration_acts_on_the_next_update_and_not_inside_the_call()
    {
        MoveTo(3, 0).OnCompleted(Hear("there"));
        Assert.Equal((0, ""), (X, Heard()));
        Frames();
        Assert.Equal((3, "there"), (X, Heard()));
    }

    [Fact]
    public void Killing_does_not_complete_and_a_second_tween_does_not_stop_the_first()
    {
        var first = MoveTo(4, 1).OnCompleted(Hear("first"));
        var second = _kite.Transform.MoveLocalYTo(4, 1).OnCompleted(Hear("second"));
        // Killing ends the stream without a value, so "end" is heard but neither "value" nor
        // "first".
        first.Completed.Subscribe(_ => Hear("value")(), _ => Hear("end")());
        Seconds(0.5);
        first.Kill();
        Seconds(1);
        Assert.Equal(2, X, 3);
        Assert.Equal("end, second", Heard());
        Assert.False(second.IsRunning);
    }

    [Fact]
    public void Unscaled_tweens_and_those_of_the_interface_move_while_the_game_is_paused()
    {
        Time.Scale = 0;
        MoveTo(4, 1);
        var card = Scenes.Add(new SceneObject("card", isInterface: true));
        // At 0.5 seconds the wait has taken 0.25, which leaves half of the move's duration and so
        // half of its way, 2.
        new Sequence().Wait(0.25).Append(card.Rect.MoveAnchoredXTo(4, 0.5).Ease(Easing.Linear));
        _kite.Transform.MoveLocalYTo(4, 1).Ease(Easing.Linear).Unscaled();
        Seconds(0.5);
        Assert.Equal(0, X);
        Assert.Equal(2, _kite.Transform.LocalPosition.Y, 3);
        Assert.Equal(2, card.Rect.AnchoredPosition.X, 3);
    }

    [Fact]
    public void A_tween_ends_with_what_it_moves_and_with_the_component_that_it_is_tied_to()
    {
        var owner = Scenes.Add(new SceneObject("owner"));
        var value = 0f;
        var tied = Tween.To(() => value, next => value = next, 1, 1).AddTo(owner.AddComponent<Owner>()).OnCompleted(Hear("tied"));
        var flight = MoveTo(4, 1).OnCompleted(Hear("flight"));
        // The first step moves the kite and the second the owner. When the kite is destroyed the
        // sequence goes on past the dead step and still makes its call.
        var both = new Sequence().Append(MoveTo(2, 0.1)).Append(owner.Transform.ScaleTo(2, 0.2)).Call(Hear("sequence"));
        Frames();
        _kite.DestroyNow();
        Frames();
        Assert.Equal((false, true, true), (flight.IsRunning, tied.IsRunning, both.IsRunning));
        Seconds(0.5);
        Assert.Equal("sequence", Heard());
        owner.DestroyNow();
        Seconds(1);
        Assert.Equal("", Heard());
        Assert.False(tied.IsRunning);
    }

    [Fact]
    public void A_sequence_plays_its_steps_in_order()
    {
        // Join runs beside the step before it, and the next call waits for the longer of the two.
        // The times are: start at 0, there at 1, the wait until 1.5, and the way back until 2.5.
        new Sequence()
            .Call(Hear("start"))
            .Append(MoveTo(4, 1))
            .Join(_kite.Transform.MoveLocalYTo(2, 0.5))
            .Call(Hear("there"))
            .Wait(0.5)
            .Append(MoveTo(0, 1).OnCompleted(Hear("back")))
            .Call(Hear("over"))
            .OnCompleted(Hear("completed"));
        Seconds(0.5);
        Assert.Equal(new Vector2(2, 2), _kite.Transform.LocalPosition);
        Assert.Equal("start", Heard());
        Seconds(1);
        Assert.Equal(4, X);
        Assert.Equal("there", Heard());
        Seconds(0.5);
        Assert.Equal(2, X, 3);
        Seconds(0.5);
        Assert.Equal("back, over, completed", Heard());
    }

    [Fact]
    public void What_a_call_sets_stays_when_the_step_before_it_ends_with_a_frame()
    {
        // A move of 0.4 seconds ends exactly on a frame, after 24 of them. If the finished move
        // wrote once more during the wait, it would overwrite the 9.
        new Sequence().Append(MoveTo(4, 0.4)).Append(MoveTo(0, 0.4)).Call(() => _kite.Transform.LocalPosition = new Vector2(9, 0)).Wait(1);
        Seconds(1);
        Assert.Equal(9, X);
    }

    [Fact]
    public void One_long_frame_leaves_nothing_out()
    {
        new Sequence().Append(MoveTo(4, 1)).Call(Hear("a")).Append(MoveTo(6, 1)).Call(Hear("b")).Loop(2).OnCompleted(Hear("c"));
        Frames();
        // One step of 10 seconds covers both rounds of 2 seconds, and the calls still come singly
        // and in order. Loop(2) means two rounds in all.
        Engine.Advance(10);
        Assert.Equal("a, b, a, b, c", Heard());
        Assert.Equal(6, X);
    }

    [Fact]
    public void Loops_start_again_or_turn_round()
    {
        var loop = new Sequence().Append(MoveTo(4, 1)).Call(Hear("end")).Loop();
        // Two rounds are over and a quarter of the third, so the kite has gone 1 of 4; a new round
        // starts from 0 again.
        Seconds(2.25);
        Assert.Equal(1, X, 3);
        Assert.Equal("end, end", Heard());
        loop.Kill();

        _kite.Transform.LocalPosition = default;
        new Sequence().Append(MoveTo(4, 1)).Call(Hear("middle")).Append(MoveTo(8, 1)).LoopBackAndForth();
        Seconds(2.5);
        Assert.Equal(6, X, 3);
        // After 2 seconds the way back begins at 8, so at 3.5 it has reached 2. It passed the call
        // in the middle a second time on the way.
        Seconds(1);
        Assert.Equal(2, X, 3);
        Assert.Equal("middle, middle", Heard());
        Seconds(1);
        Assert.Equal(2, X, 3);
    }

    [Fact]
    public void A_paused_sequence_starts_again_with_its_delay()
    {
        var sequence = new Sequence().Append(MoveTo(4, 1)).Call(Hear("there")).Loop().Delay(1);
        Seconds(1.5);
        Assert.Equal(2, X, 3);
        sequence.Pause();
        Seconds(3);
        Assert.Equal(2, X, 3);
        // Restarting puts the kite back at once and ends the pause, but then the delay of one
        // second runs again before it moves.
        sequence.Restart();
        Assert.Equal(0, X);
        Seconds(1);
        Assert.Equal(0, X, 3);
        Seconds(1);
        Assert.Equal("there", Heard());
    }

    [Fact]
    public void One_easing_bends_the_whole_sequence_with_its_calls()
    {
        // The easing bends the time of the whole sequence. After 1 of 2 seconds, 0.5 squared gives
        // a quarter, which is half of the first move. The call at the midpoint comes after 2 *
        // 0.707 = 1.414 seconds, between the two checks.
        new Sequence().Append(MoveTo(4, 1)).Call(Hear("middle")).Append(MoveTo(8, 1)).Ease(Easing.InQuad);
        Seconds(1);
        Assert.Equal(2, X, 3);
        Seconds(0.4);
        Assert.Equal("", Heard());
        Seconds(0.05);
        Assert.Equal("middle", Heard());
    }

    [Fact]
    public void A_call_may_end_or_restart_its_own_sequence()
    {
        // The callbacks capture the variable and not its value, and they run in a later update,
        // when it has been assigned.
        Tween sequence = null!;
        sequence = new Sequence().Wait(0.1).Call(() => sequence.Kill()).Call(Hear("never")).OnCompleted(Hear("never"));
        Seconds(1);
        Assert.Equal("", Heard());

        sequence = new Sequence().Append(MoveTo(4, 1)).Call(Hear("again")).Call(() => sequence.Restart()).OnCompleted(Hear("never"));
        Seconds(2.5);
        Assert.Equal("again, again", Heard());
        // A restart may shift the round by a frame, in which the kite moves 4 / 60 = 0.067; the
        // tolerance allows for that.
        Assert.Equal(2, X, 0.1f);
    }

    [Fact]
    public void A_shake_keeps_to_its_axis_fades_and_comes_to_rest()
    {
        _kite.Transform.LocalPosition = new Vector2(1, 1);
        _kite.Transform.Shake(new Vector2(9, 0), 1, vibrato: 15);
        var (early, late) = (0f, 0f);
        // Sixty frames are exactly the one second of the shake. The largest swings of the two
        // halves show the fading, and the last frame has to land on the start exactly.
        for (var frame = 0; frame < 60; frame++)
        {
            Frames();
            Assert.Equal(1, _kite.Transform.LocalPosition.Y);
            if (frame < 30)
                early = Math.Max(early, Math.Abs(X - 1));
            else
                late = Math.Max(late, Math.Abs(X - 1));
        }

        Assert.InRange(early, 4, 9);
        Assert.InRange(late, 0.1f, 5);
        Assert.Equal(1, X);
    }

    [Fact]
    public void A_punch_swells_first_and_ends_at_the_old_size()
    {
        _kite.Transform.PunchScale(0.5f, 1);
        var sizes = new List<float>();
        for (var frame = 0; frame < 60; frame++)
        {
            Frames();
            sizes.Add(_kite.Transform.LocalScale.Y);
        }

        Assert.InRange(sizes.Max(), 1.4f, 1.5f);
        Assert.InRange(sizes.Min(), 0.5f, 0.7f);
        // The order matters: the swelling comes before the shrinking.
        Assert.True(sizes.IndexOf(sizes.Max()) < sizes.IndexOf(sizes.Min()));
        Assert.Equal(1, sizes[^1]);
    }

    [Fact]
    public void Moving_allocates_nothing()
    {
        for (var i = 0; i < 20; i++)
        {
            _kite.Transform.MoveTo(Vector2.One, 0.2).Ease(Easing.InOutExponential).LoopBackAndForth();
            new Sequence().Append(MoveTo(4, 0.1)).Wait(0.1).Call(static () => { }).Loop();
        }

        // The first hundred frames take the loops through several rounds, so one-time allocations
        // are over before the count starts.
        Frames(100);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Frames(100);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }
}
