/*
 * Opens small scenes written as JSON, lets time run and checks what the trigger components fired.
 * Bellman is the thing to be triggered in most of them, and Rings reads the count of the single
 * one that is loaded. The lookups go to the loaded scenes, so OpenScene has to come first, and
 * Seconds or Frames must pass wherever an effect needs time. The last two tests have no Bellman
 * and look at a sound source and at the active state of objects.
 */
using Tests.EngineTests.Content;
using Tools;

namespace Tests.ToolsTests;

/// <summary>Counts how often it was triggered.</summary>
public sealed class Bellman : Component, ITriggerable
{
    /// <summary>
    /// Only Trigger raises it and nothing resets it, so the tests compare running totals.
    /// </summary>
    public int Rings { get; private set; }

    public void Trigger(SceneObject? source = null) => Rings++;
}

public sealed class Triggers : ContentTest
{
    /// <summary>
    /// Inactive objects are included because some tests switch off the very object that carries the
    /// Bellman. Single throws if there is none or more than one.
    /// </summary>
    private static int Rings => Scenes.FindAll<Bellman>(includeInactive: true).Single().Rings;

    private static T The<T>() where T : Component => Scenes.FindAll<T>(includeInactive: true).Single();

    [Fact]
    public void A_trigger_fires_what_stands_beside_it_or_above()
    {
        // Own has no Bellman beside it and does not look further, while Above looks in its parent,
        // so House rings once and not twice.
        OpenScene("""
            { "name": "House", "Bellman": {}, "children": [
                { "name": "Own", "TriggerOnEnable": {} },
                { "name": "Above", "TriggerOnEnable": { "_triggerableIsInParent": true } }
            ] }
            """);

        Assert.Equal(1, Rings);
        // The indexes rely on the order in the scene text: Own is 0, Above is 1.
        Assert.True(Scenes.FindAll<TriggerOnEnable>()[0].HasNoEffect());
        Assert.False(Scenes.FindAll<TriggerOnEnable>()[1].HasNoEffect());
    }

    /// <summary>
    /// The flag is passed as text because it is pasted into JSON, where a formatted bool would read
    /// True with a capital.
    /// </summary>
    [Theory]
    [InlineData("false", 0)]
    [InlineData("true", 2)]
    public void A_trigger_that_is_switched_off_only_fires_when_forced(string isForced, int rings)
    {
        // No time passes in this test, so the start trigger with its delay of 9 seconds cannot
        // ring by itself, and the count comes from the two calls below.
        OpenScene($$"""{ "name": "House", "TriggerOnStart": { "_forceTriggerEvenIfDisabled": {{isForced}}, "_delaySec": 9 }, "Bellman": {} }""");
        var trigger = The<TriggerOnStart>();

        trigger.Enabled = false;
        trigger.Trigger();
        // Enabled again first, so that the second call meets only an inactive object. Forced, the
        // two calls give 2 rings, otherwise 0.
        trigger.Enabled = true;
        trigger.Object.SetActive(false);
        trigger.Trigger();

        Assert.Equal(rings, Rings);
    }

    [Fact]
    public void An_interval_rings_until_it_is_muted_or_switched_off()
    {
        OpenScene("""{ "name": "Tower", "IntervalAutoTrigger": { "_intervalInSec": 2, "_startDirectly": true }, "Bellman": {} }""");
        var trigger = The<IntervalAutoTrigger>();
        // It rings at 0, 2 and 4 seconds, which makes 3.
        Seconds(4.5);
        Assert.Equal(3, Rings);

        trigger.Mute();
        Seconds(5);
        Assert.Equal(3, Rings);

        // Switching the object off and on ends the muting and starts the interval afresh: one ring
        // at once and one after 2 seconds, so 3 becomes 5.
        trigger.Object.SetActive(false);
        trigger.Object.SetActive(true);
        Seconds(2.5);
        Assert.Equal(5, Rings);

        trigger.Enabled = false;
        Seconds(5);
        Assert.Equal(5, Rings);
    }

    [Theory]
    [InlineData(-1, false)]
    [InlineData(0.5f, false)]
    [InlineData(0.05f, true)]
    public void A_low_battery_is_told_once_to_those_who_want_to_know(float charge, bool isTold)
    {
        Device.BatteryMeter = () => charge;
        OpenScene("""{ "name": "Phone", "LowBatteryTrigger": {}, "Bellman": {} }""");
        // The warning option has not been turned on yet, so even a charge of 0.05 must stay
        // silent.
        Seconds(10);
        Assert.Equal(0, Rings);

        BatteryOptions.Instance.LowBatteryWarning.Value = true;
        Seconds(10);

        // Ten seconds leave time for repeated checks, yet a low charge rings once. A charge of -1
        // is not taken for a low one.
        Assert.Equal(isTold ? 1 : 0, Rings);
    }

    [Fact]
    public void An_area_fires_whenever_the_last_of_its_bodies_enters()
    {
        OpenScene("""
            { "name": "Gate", "BoxCollider": { "size": [4, 4], "isTrigger": true },
              "TriggerWhenAllAreInside2DArea": { "_rigibodies": ["#Aki", "#Ben"] }, "Bellman": {} },
            { "name": "Aki", "at": [10, 0], "Body": {}, "CircleCollider": { "radius": 0.3 } },
            { "name": "Ben", "at": [20, 0], "Body": {}, "CircleCollider": { "radius": 0.3 } }
            """);
        var bodies = Scenes.FindAll<Body>();

        // Puts one body at x and gives the engine five frames to notice. Body 0 is Aki and 1 is
        // Ben, as in the scene text.
        int RingsAfter(int body, float x)
        {
            bodies[body].Transform.Position = new Vector2(x, 0);
            Frames(5);
            return Rings;
        }

        // The gate reaches from x = -2 to 2. Aki alone gives 0, Ben joining gives 1, Aki leaving
        // adds nothing, and his return gives 2. The calls run from left to right, so their order
        // matters.
        Assert.Equal([0, 1, 1, 2], [RingsAfter(0, 1), RingsAfter(1, -1), RingsAfter(0, 10), RingsAfter(0, 1)]);
    }

    [Theory]
    [InlineData("false", 2)]
    [InlineData("true", 1)]
    public void Objects_near_their_targets_fire_once_for_each_approach(string onlyOnce, int rings)
    {
        OpenScene($$"""
            { "name": "Stone", "at": [5, 0] },
            { "name": "Hole" },
            { "name": "Riddle", "TriggerWhenObjectsAreNearTarget": { "_objects": [{ "object": "#Stone", "target": "#Hole" }], "_triggerOnlyOnce": {{onlyOnce}} }, "Bellman": {} }
            """);
        // The stone has no component to search for, so it is found by name among the roots.
        var stone = Scenes.Active.Roots.Concat(Scenes.Loaded[^1].Roots).First(root => root.Name == "Stone").Transform;
        // The steps from 5 to 0.1 are the two approaches; going on from 0.1 to 0 stays near and
        // must not fire again.
        foreach (var x in (float[])[5, 0.1f, 0, 5, 0.1f])
        {
            stone.Position = new Vector2(x, 0);
            Seconds(0.5);
        }

        Assert.Equal(rings, Rings);
    }

    [Fact]
    public void A_sound_that_still_waits_is_dropped_with_its_interval()
    {
        File.Copy(Path.Combine(ContentFolder.Find(), "Sounds/ui_click.ogg"), PathOf("click.ogg"));
        Write("Sounds/Click.json", """{ "type": "GameSound", "_value": "click" }""");
        OpenScene("""
            { "name": "Clock", "AudioSource": {}, "IntervalAutoTrigger": { "_startDirectly": true },
              "GameSoundPlayer": { "_clip": "Sounds/Click", "_triggerDelaySec": 0.2 } }
            """);
        var source = The<AudioSource>();
        Seconds(0.25);
        Assert.True(source.IsPlaying);

        // The first sound is stopped by hand, then the interval is started and ended at once,
        // which leaves a new sound waiting for its 0.2 seconds. The following second is long
        // enough for it to begin if it were not dropped.
        The<IntervalAutoTrigger>().Enabled = false;
        source.Stop();
        The<IntervalAutoTrigger>().Enabled = true;
        The<IntervalAutoTrigger>().Enabled = false;
        Seconds(1);

        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void Objects_are_shown_hidden_and_put_back()
    {
        OpenScene("""
            { "name": "Lever", "TriggerOnEnable": {},
              "ObjectSwitcher": { "_before": "#Closed", "_after": "#Open" },
              "ObjectDisabler": { "_gameObject": "#Later", "_delayFrame": true },
              "PrefabInstantier": { "_prefab": { "name": "Spark" } } },
            { "name": "Closed" }, { "name": "Open", "active": false }, { "name": "Later" },
            { "name": "Reset", "active": false, "TriggerOnEnable": {}, "ObjectPositionReseter": { "_object": "#Closed" } }
            """);
        var roots = Scenes.Loaded[^1].Roots;
        // Closed and Open have changed places at once, but Later is still active because its
        // disabler waits a frame.
        Assert.Equal([true, false, true, true, false], roots.Select(root => root.ActiveSelf));
        Assert.Equal("Spark", roots[0].Children.Single().Name);

        Frames();

        Assert.False(roots[3].ActiveSelf);
    }
}
