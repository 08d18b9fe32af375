/*
 * Checks in which frame waits counted in frames end: delays, quiet times, batches, once-per-frame
 * values and routines. Act plants an action that runs in a chosen step of the next frame, because
 * a wait may begin anywhere in a frame and its length must not depend on that. Handlers note
 * Time.Frame with what they received, and the tests compare these notes after running a number of
 * frames.
 */
namespace Tests.EngineTests;

public sealed class WaitingForFrames : GameTest
{
    /// <summary>Lets a test run code in a given step of a frame.</summary>
    private sealed class Moments : Component
    {
        public readonly Dictionary<string, Action> Actions = [];

        /// <summary>
        /// The action is removed before it runs, so it runs once even though the step comes round
        /// every frame.
        /// </summary>
        public void Reach(string moment)
        {
            if (Actions.Remove(moment, out var action))
                action();
        }

        protected override void OnUpdate() => Reach("update");
        protected override void OnLateUpdate() => Reach("late update");
        protected override void OnDestroyed() => Reach("destroyed");
    }

    /// <summary>
    /// Update and late update reach the action through the component itself. The other steps need a
    /// push: a timer of one frame, a routine that waits for the end of the frame, or the
    /// destruction of the object.
    /// </summary>
    private static void Act(string moment, Action action)
    {
        var moments = Scenes.Add(new SceneObject("moments")).AddComponent<Moments>();
        moments.Actions[moment] = action;
        if (moment == "frame start")
            After.Frames(1).Subscribe(_ => moments.Reach(moment));
        if (moment == "end of frame")
            moments.StartRoutine(AtEnd(moments));
        if (moment == "destroyed")
            moments.Object.Destroy();
    }

    private static IEnumerator<Wait> AtEnd(Moments moments)
    {
        yield return Wait.EndOfFrame;
        moments.Reach("end of frame");
    }

    public static TheoryData<string> AllMoments => ["frame start", "update", "late update", "end of frame", "destroyed"];

    [Theory]
    [MemberData(nameof(AllMoments))]
    public void A_wait_of_two_frames_ends_two_frames_later_wherever_it_begins(string moment)
    {
        var begun = 0L;
        var ended = new List<long>();
        var values = new Subject<int>();
        values.DelayFrames(2).Subscribe(_ => ended.Add(Time.Frame));
        values.QuietFrames(2).Subscribe(_ => ended.Add(Time.Frame));
        // Frame waits are tried as a routine as well as through streams and a timer, hence four
        // entries in the list.
        IEnumerator<Wait> Routine()
        {
            yield return Wait.Frames(2);
            ended.Add(Time.Frame);
        }

        // With the game paused the waits must still end, since they count frames and not time.
        Time.Scale = 0;
        Frames(3);
        Act(moment, () =>
        {
            begun = Time.Frame;
            values.OnNext(1);
            After.Frames(2).Subscribe(_ => ended.Add(Time.Frame));
            // The full name is needed because the local function hides the type Routine.
            Engine2D.Routine.Start(Routine());
        });
        Frames(6);

        // Three frames have passed, so whichever step is chosen, the action runs in frame 4 and a
        // wait of two ends in frame 6.
        Assert.Equal(4, begun);
        Assert.Equal([6, 6, 6, 6], ended);
    }

    [Fact]
    public void Quiet_frames_bring_the_last_value_after_a_whole_quiet_frame()
    {
        var heard = new List<(int Value, long Frame)>();
        var values = new Subject<int>();
        values.QuietFrames(1).Subscribe(value => heard.Add((value, Time.Frame)));

        Act("update", () => values.OnNext(1));
        Frames();
        Act("late update", () => values.OnNext(2));
        Frames(2);
        // The 1 from frame 1 is replaced late in frame 2, before its quiet frame is over. The 2
        // then has frame 3 to itself and is brought there.
        Assert.Equal([(2, 3)], heard);

        Act("update", () => values.OnNext(3));
        Frames(2);
        Assert.Equal([(2, 3), (3, 5)], heard);
    }

    [Fact]
    public void Once_per_frame_brings_the_last_value_at_the_end_of_the_same_frame()
    {
        var heard = new List<(int Value, long Frame)>();
        var values = new ReactiveValue<int>();
        var followers = new ReactiveValue<int>();
        values.OncePerFrame().Subscribe(value => followers.Value = value);
        followers.OncePerFrame().Subscribe(value => heard.Add((value, Time.Frame)));

        Act("update", () =>
        {
            values.Value = 1;
            values.Value = 2;
        });
        Frames();
        // Set between two frames, this value belongs to the next one and is heard in frame 2. The
        // chained follower adds no frame of delay.
        values.Value = 3;
        Assert.Equal([(2, 1)], heard);
        Frames(3);
        Assert.Equal([(2, 1), (3, 2)], heard);
    }

    [Fact]
    public void A_batch_holds_all_values_up_to_the_end_of_the_next_frame()
    {
        var heard = new List<(string Values, long Frame)>();
        var values = new Subject<int>();
        values.Batch().Subscribe(batch => heard.Add((string.Join(' ', batch), Time.Frame)));

        Act("update", () => values.OnNext(1));
        Frames();
        Act("update", () => values.OnNext(2));
        Frames();
        Act("update", () => values.OnNext(3));
        Frames(2);
        // The first value opens a batch that closes at the end of the following frame: 1 and 2
        // fall into frames 1 and 2, while 3 opens a new batch in frame 3.
        Assert.Equal([("1 2", 2), ("3", 4)], heard);
    }

    [Fact]
    public void What_still_waits_comes_before_the_stream_ends()
    {
        var heard = new List<string>();
        var values = new Subject<int>();
        values.QuietFrames(2).Subscribe(value => heard.Add($"quiet {value}"), _ => heard.Add("quiet ended"));
        values.Batch().Subscribe(batch => heard.Add($"batch {batch.Length}"), _ => heard.Add("batch ended"));
        values.OnNext(1);
        values.OnNext(2);
        // Completing hands out the pending value or batch first and then the end; the frames that
        // follow must not bring it again.
        values.OnCompleted();
        Frames(5);
        Assert.Equal(["quiet 2", "quiet ended", "batch 2", "batch ended"], heard);
    }
}
