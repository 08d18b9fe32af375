/*
 * Plays action sequences in small scenes and checks the order of their steps, the ways they end,
 * the cinema bars around them and the components that wait for them. Play builds a starter with
 * the tag Walk from JSON steps and triggers it at once. Each ToldAction notes its start and its
 * skip in a static list, while the finishes are collected from the global event. Tests move time
 * on with Seconds, so their waits follow from the durations of steps and bars.
 */
using ActionSequence;
using Tests.EngineTests.Content;
using Tools;

namespace Tests.ActionSequenceTests;

/// <summary>A step that logs its calls and lasts until the test ends it.</summary>
public sealed class ToldAction : BaseAction
{
    /// <summary>
    /// Shared by all steps, because they are created from JSON and the test holds no reference to
    /// them. The constructor of the tests clears it.
    /// </summary>
    public static readonly List<string> Told = [];

    [Authored] private string _says = "";
    [Authored] private double _seconds;
    [Authored] private string _end = "";

    public override Observable<Unit> PerformAction()
    {
        Told.Add(_says);
        var over = _seconds > 0 ? After.Seconds(_seconds) : Done;
        // Three ways to end badly: "nothing" completes without a value, "cancelled" fails with a
        // cancellation once the time is over, and "fault" throws at once, before there is anything
        // to wait for.
        return _end switch
        {
            "nothing" => over.IgnoreElements(),
            "cancelled" => over.Select(static _ => Observable.Throw<Unit>(new OperationCanceledException())).Switch(),
            "fault" => throw new InvalidOperationException("The step is broken."),
            _ => over,
        };
    }

    public override void SkipAction() => Told.Add("skip " + _says);
}

public sealed class PlayedSequences : ContentTest
{
    private const float BarsShow = 0.5f, BarsHide = 0.25f;

    private readonly List<string> _finishes = [];

    public PlayedSequences()
    {
        ToldAction.Told.Clear();
        // Replaces the bars with plain ones whose durations are known, so that the tests can wait
        // for exactly that long.
        Write("Singletons/CinemaMode.json", $$"""
            {
              "rect": "stretch", "Canvas": {}, "CinemaMode": { "top": "#Top", "bottom": "#Bottom" },
              "children": [
                { "name": "Top", "rect": {}, "ScaleAnimator": { "showDuration": {{BarsShow}}, "hideDuration": {{BarsHide}} } },
                { "name": "Bottom", "rect": {}, "ScaleAnimator": { "showDuration": {{BarsShow}}, "hideDuration": {{BarsHide}} } }
              ]
            }
            """);
        // Whether it was cancelled comes from the event, whether it was skipped from the sequence
        // itself, so both can appear together, as in "Walk cancelled skipped".
        ActionSequenceEvents.Instance.OnActionSequenceFinished.Subscribe(
            finished => _finishes.Add($"{finished.Sequence.Tag} {(finished.Canceled ? "cancelled" : "played")}{(finished.Sequence.LastSequenceWasSkipped ? " skipped" : "")}"));
    }

    private static string Told => string.Join(", ", ToldAction.Told);

    private static int Running => ActionSequenceEvents.Instance.CurrentActionSequences.Count;

    private static string Step(string says, double seconds = 0, string more = "") =>
        $$"""{ "type": "ToldAction", "says": "{{says}}", "seconds": {{seconds}}{{(more.Length > 0 ? ", " + more : "")}} }""";

    private ActionSequenceStarter Play(string fields, params string[] steps)
    {
        var starter = OpenScene($$"""{ "ActionSequenceStarter": { "tag": "Walk", {{fields}} "actions": [{{string.Join(", ", steps)}}] } }""").Roots[0].Get<ActionSequenceStarter>()!;
        starter.Trigger();
        return starter;
    }

    [Fact]
    public void Steps_follow_each_other_and_parallel_ones_begin_with_the_next()
    {
        // Here a runs beside b, c follows at 1 second and d ends at 1.5. The sequence is over by
        // 1.6 although a would last until 2, so parallel steps don't hold up the end.
        var starter = Play("\"cinemaMode\": false,", Step("a", 2, "\"runInParallel\": true"), Step("b", 1), Step("c"), Step("d", 0.5));
        Assert.Equal("a, b", Told);
        starter.Trigger();
        // A second trigger during the run starts nothing, hence still one running sequence.
        Assert.Equal((1, true), (Running, starter.HasNoEffect()));
        Assert.True(ActionSequenceEvents.Instance.ShouldPreventPlayerMovementInput);
        Assert.False(ActionSequenceEvents.Instance.ShouldHideUI);

        Seconds(1.1);
        Assert.Equal("a, b, c, d", Told);
        Seconds(0.5);
        Assert.Equal(["Walk played"], _finishes);
        Assert.Equal((0, false), (Running, starter.HasNoEffect()));
    }

    /// <summary>
    /// A step that ends without a value or throws stops the rest, yet the sequence counts as
    /// played. A cancelled step counts as a skip when there are bars, and then all steps are
    /// skipped; without bars it merely stops the rest.
    /// </summary>
    [Theory]
    [InlineData(true, "", "Walk played", "a, b, c")]
    [InlineData(true, "nothing", "Walk played", "a, b")]
    [InlineData(true, "fault", "Walk played", "a, b")]
    [InlineData(true, "cancelled", "Walk played skipped", "a, b, skip a, skip b, skip c")]
    [InlineData(false, "cancelled", "Walk played", "a, b")]
    public void The_way_in_which_a_step_ends_decides_about_the_rest(bool hasBars, string end, string finish, string told)
    {
        Play($"\"cinemaMode\": {(hasBars ? "true" : "false")},", Step("a"), Step("b", 1, $"\"end\": \"{end}\""), Step("c"));
        Seconds(2);
        Assert.Equal([finish], _finishes);
        Assert.Equal(told, Told);
    }

    [Fact]
    public void A_skip_puts_every_step_into_its_end_state_while_the_bars_go()
    {
        var starter = Play("", Step("a"), Step("b", 1), Step("c"));
        Seconds(0.5);
        starter.SkipCurrentSequence();
        // All steps are skipped, even a, which is over, and c, which never began, so that the
        // scene ends up as if everything had been played.
        Assert.Equal("a, b, skip a, skip b, skip c", Told);
        // The sequence counts as running until the bars have gone, and only then reports its
        // finish.
        Assert.Equal(1, Running);
        Assert.Empty(_finishes);

        Seconds(BarsHide + 0.05);
        Assert.Equal(["Walk cancelled skipped"], _finishes);
        // Waits past the time at which b would have ended, to show that c doesn't start late and
        // that a further skip has no effect.
        Seconds(2);
        starter.SkipCurrentSequence();
        Assert.Equal("a, b, skip a, skip b, skip c", Told);
    }

    [Fact]
    public void A_cancelled_sequence_can_begin_again_before_its_bars_have_gone()
    {
        var starter = Play("", Step("a", 1));
        starter.Cancel();
        starter.Trigger();
        Seconds(BarsHide + 0.05);
        Assert.Equal(["Walk cancelled"], _finishes);
        // The finish of the first run must not take the second one with it.
        Assert.Equal((1, true), (Running, starter.HasNoEffect()));

        Seconds(1.3);
        Assert.Equal(["Walk cancelled", "Walk played"], _finishes);
        Assert.Equal(0, Running);
    }

    [Fact]
    public void The_first_step_may_wait_for_the_bars_and_the_end_of_the_scene_ends_the_sequence()
    {
        var starter = Play("\"cinemaModeStartInParallel\": false,", Step("a", 5));
        // With bars that take 0.5 seconds, a must be silent at 0.4 and have begun at 0.6.
        Seconds(BarsShow - 0.1);
        Assert.Equal("", Told);
        Seconds(0.2);
        Assert.Equal("a", Told);

        // The step would last 5 seconds, but destroying the starter cancels the sequence. Its
        // finish is still reported after the bars have gone.
        starter.Object.Destroy();
        Seconds(BarsHide + 0.05);
        Assert.Equal(["Walk cancelled"], _finishes);
        Assert.Equal(0, Running);
    }

    [Fact]
    public void Others_react_to_the_end_of_certain_sequences()
    {
        var scene = OpenScene("""
            { "name": "A", "ActionSequenceStarter": { "tag": "a", "cinemaMode": false } },
            { "name": "B", "ActionSequenceStarter": { "tag": "b", "cinemaMode": false, "actions": [{ "type": "WaitAction", "waitSec": 1 }] } },
            { "name": "After", "TriggerAfterActionSequence": { "actionSequenceTag": "b" }, "ObjectEnabler": { "gameObject": "#One" } },
            { "name": "Late", "TriggerAfterActionSequence": { "actionSequenceTag": "b", "delaySec": 1 }, "ObjectEnabler": { "gameObject": "#Two" } },
            { "name": "All", "TriggerAfterAllActionSequences": { "actionSequenceTags": ["a", "b"] }, "ObjectEnabler": { "gameObject": "#Three" } },
            { "name": "One", "active": false }, { "name": "Two", "active": false }, { "name": "Three", "active": false },
            { "name": "Mouth", "IntervalAutoTrigger": {}, "MuterDuringActionSequence": { "sequenceTags": ["b"] } }
            """);
        Frames();
        // This sequence has no steps and is over at once, whereas B waits for a second. Nothing is
        // shown yet, because the object All needs both.
        Start("A");
        Start("B");
        Assert.Equal("", Shown());
        Assert.True(Find("Mouth").Get<IMutable>()!.IsMute);
        // A cancelled sequence doesn't count as an end for those who wait for it.
        Find("B").Get<ActionSequenceStarter>()!.Cancel();
        Assert.Equal("", Shown());

        Start("B");
        Seconds(1.1);
        // A was not started again, so its earlier end is remembered. Late still waits for its own
        // second after the end of B.
        Assert.Equal("One Three", Shown());
        Assert.False(Find("Mouth").Get<IMutable>()!.IsMute);
        Seconds(1);
        Assert.Equal("One Two Three", Shown());

        SceneObject Find(string name) => scene.Roots.First(root => root.Name == name);
        void Start(string name) => Find(name).Get<ActionSequenceStarter>()!.Trigger();
        string Shown() => string.Join(' ', ((string[])["One", "Two", "Three"]).Where(name => Find(name).ActiveSelf));
    }
}
