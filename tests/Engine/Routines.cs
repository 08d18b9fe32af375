/*
 * Checks when routines go on, how long their waits last and what ends them. Typer is a component
 * that notes its update steps and what its routines say, with the frame number added. Tests start
 * routines on it, step frames and compare the notes. Said leaves out the update steps and empties
 * the list, while tests about order within a frame read the list itself.
 */
namespace Tests.EngineTests;

public sealed class Routines : GameTest
{
    private sealed class Typer : Component
    {
        public readonly List<string> Said = [];

        public void Say(string what) => Said.Add($"{what} {Time.Frame}");

        protected override void OnUpdate() => Said.Add("update");
        protected override void OnLateUpdate() => Said.Add("late");

        public IEnumerator<Wait> Type(Wait wait)
        {
            Say("begun");
            yield return wait;
            Say("done");
        }

        public IEnumerator<Wait> Outer(Wait wait)
        {
            // Yielding a started routine waits for its end, so "outer" can only follow the inner
            // "done".
            yield return StartRoutine(Type(wait));
            Say("outer");
        }
    }

    private readonly Typer _typer;

    public Routines() => _typer = Scenes.Add(new SceneObject("typer")).AddComponent<Typer>();

    private string Said()
    {
        var said = string.Join(", ", _typer.Said.Where(what => what is not ("update" or "late")));
        _typer.Said.Clear();
        return said;
    }

    [Fact]
    public void A_routine_goes_on_between_frame_steps_and_late_steps()
    {
        _typer.StartRoutine(_typer.Type(Wait.Frame));
        // The first part runs inside StartRoutine itself, before any frame has passed.
        Assert.Equal(["begun 0"], _typer.Said);
        _typer.Said.Clear();
        Frames();
        Assert.Equal(["update", "done 1", "late"], _typer.Said);

        _typer.Said.Clear();
        _typer.StartRoutine(_typer.Type(Wait.EndOfFrame));
        Frames();
        // A wait for the end of the frame goes on after the late step, where a wait for the next
        // frame went on before it.
        Assert.Equal(["begun 1", "update", "late", "done 2"], _typer.Said);
    }

    [Fact]
    public void Each_wait_lasts_as_long_as_it_says()
    {
        var isReady = false;
        _typer.StartRoutine(_typer.Type(Wait.Seconds(0.5)));
        _typer.StartRoutine(_typer.Outer(Wait.Frames(3)));
        _typer.StartRoutine(_typer.Type(Wait.Until(() => isReady)));
        // Drops the three "begun" notes, so that the later checks show only how the waits end.
        Said();
        Frames(10);
        // The outer routine goes on in the same frame in which the inner one ends, without losing
        // one.
        Assert.Equal("done 3, outer 3", Said());
        isReady = true;
        Frames();
        Time.Scale = 0;
        Frames(100);
        // The condition became true after frame 10 and is seen in frame 11. The half second makes
        // no progress in the 100 frames with game time halted.
        Assert.Equal("done 11", Said());
        _typer.StartRoutine(_typer.Type(Wait.UnscaledSeconds(0.1)));
        Frames(6);
        // A tenth of a second is 6 frames, and unscaled time runs on while the scale is 0.
        Assert.Equal("begun 111, done 117", Said());
        Time.Scale = 1;
        // Half a second is 30 frames, of which 11 had passed before the halt. The remaining 19 end
        // in frame 136, so after 18 nothing may be heard.
        Frames(18);
        Assert.Equal("", Said());
        Frames();
        Assert.Equal("done 136", Said());
    }

    [Fact]
    public void A_routine_ends_with_its_object_but_not_with_the_enabled_flag()
    {
        var routine = _typer.StartRoutine(_typer.Type(Wait.Frames(5)));
        _typer.Enabled = false;
        Frames();
        Assert.True(routine.IsRunning);

        _typer.Object.SetActive(false);
        Assert.False(routine.IsRunning);
        _typer.Object.SetActive(true);
        Frames(10);
        // Switching the object on again does not revive the routine: its "done" never comes.
        Assert.Equal("begun 0", Said());

        _typer.Object.SetActive(false);
        Assert.False(_typer.StartRoutine(_typer.Type(Wait.Frame)).IsRunning);
        // On an inactive object not even the first part of the routine is run.
        Assert.Equal("", Said());
    }

    [Fact]
    public void Stopping_runs_what_the_routine_must_always_do()
    {
        IEnumerator<Wait> Locked(Action? stop)
        {
            try
            {
                stop?.Invoke();
                yield return Wait.Frame;
                _typer.Say("never");
            }
            finally
            {
                _typer.Say("unlocked");
            }
        }

        _typer.StartRoutine(Locked(null)).Stop();
        Assert.Equal("unlocked 0", Said());
        // Here the routine asks for its own stop during its first step. The finally block must
        // still run once, and "never" must not follow in the later frames.
        _typer.StartRoutine(Locked(_typer.StopRoutines));
        Assert.Equal("unlocked 0", Said());
        Frames(3);
        Assert.Equal("", Said());
    }

    [Fact]
    public void A_fault_ends_only_its_own_routine()
    {
        IEnumerator<Wait> Faulty()
        {
            yield return Wait.Frame;
            throw new InvalidOperationException("broken");
        }

        // This routine belongs to no component. Its fault comes in the same frame in which the
        // other one is due.
        var faulty = Routine.Start(Faulty());
        _typer.StartRoutine(_typer.Type(Wait.Frame));
        Frames();
        Assert.False(faulty.IsRunning);
        Assert.Equal("begun 0, done 1", Said());
    }

    [Fact]
    public void Steady_waiting_allocates_nothing()
    {
        static IEnumerator<Wait> Tick(Func<bool> isOver)
        {
            while (true)
            {
                yield return Wait.Frame;
                yield return Wait.Seconds(0.05);
                yield return Wait.EndOfFrame;
                yield return Wait.Until(isOver);
            }
        }

        // Ten routines go through all four kinds of wait again and again. The condition is true at
        // once, so they keep moving.
        for (var i = 0; i < 10; i++)
            Routine.Start(Tick(() => true));
        Observable.Interval(TimeSpan.FromSeconds(0.05)).Subscribe();
        Observable.EveryUpdate().Subscribe();
        // The typer adds notes in every frame, and its growing list would spoil the measurement.
        // The routines started above do not depend on it.
        _typer.Destroy();
        // The first hundred frames let buffers and pools reach their size before counting begins.
        Frames(100);

        var before = GC.GetAllocatedBytesForCurrentThread();
        Frames(100);
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }
}
