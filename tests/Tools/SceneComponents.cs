/*
 * Opens small scenes from JSON, moves the clock by seconds or frames and looks at what the
 * components did to their objects. Times add up within a test, so the expected values depend on
 * the steps before them. The later tests replace time with a setting such as the platform, the
 * screen size or a chosen resolution.
 */
using Tests.EngineTests.Content;
using Tools;
using Tools.Pictures;

namespace Tests.ToolsTests;

public sealed class SceneComponents : ContentTest
{
    [Fact]
    public void An_oscillation_goes_to_its_amplitude_and_back_and_begins_anew_when_enabled()
    {
        var leaf = OpenScene("""{ "name": "Leaf", "at": [3, 0], "OscillationAnimator": { "_oscillationPeriod": 1, "_ease": "linear" } }""").Roots[0];
        var heights = new List<double>();
        // The times reached are 0.5, 1 and 1.75 s. The period is the way in one direction, so the
        // leaf is at 0.1 after 1 s and has come back by 0.075 at the end, which leaves 0.025.
        foreach (var seconds in (double[])[0.5, 0.5, 0.75])
        {
            Seconds(seconds);
            heights.Add(Math.Round(leaf.Transform.LocalPosition.Y, 3));
        }

        Assert.Equal([0.05, 0.1, 0.025], heights);

        leaf.SetActive(false);
        Seconds(1);
        Assert.Equal(0.025, leaf.Transform.LocalPosition.Y, 3);
        leaf.SetActive(true);
        Seconds(0.5);
        // A fresh start gives 0.05 after half a second; going on from where it stopped would give
        // 0.025.
        Assert.Equal(0.05, leaf.Transform.LocalPosition.Y, 3);
    }

    [Fact]
    public void Sprites_take_turns()
    {
        Write("Sprites/fire.sprites", "sprite low 0 0 1 1\nsprite high 0 0 1 1");
        Png.Write(PathOf("Sprites/fire.png"), 1, 1, [Color.White]);
        var renderer = OpenScene("""
            { "name": "Fire", "SpriteRenderer": {}, "SpriteContinuousAnimator": { "_sprites": ["fire/low", "fire/high"], "_animationSpeed": 2 } }
            """).Roots[0].Get<SpriteRenderer>()!;
        var shown = new List<string>();
        // A speed of 2 means two sprites a second, so steps of 0.5 s meet a new one each time, and
        // the third step wraps round to the first.
        for (var i = 0; i < 4; i++)
        {
            shown.Add(renderer.Sprite!.Name);
            Seconds(0.5);
        }

        Assert.Equal(["low", "high", "low", "high"], shown);
    }

    /// <summary>
    /// The rate is the number of seconds between two texts. Those that appear at 0 and 2 s last 3 s
    /// each, so one is visible at 1 s, two at 2.5 s and one again at 3.5 s.
    /// </summary>
    [Fact]
    public void Texts_appear_near_by_and_vanish()
    {
        Write("Values/Kanji.json", """{ "type": "StringArrayDataHolder", "_value": ["火"] }""");
        var cloud = OpenScene("""
            {
                "name": "Cloud",
                "PrefabBasedPoolHandler": { "_prefab": { "ReactiveStringDataContainer": {} }, "_container": "#Cloud" },
                "RandomStringSelectorFromArray": { "_data": "Values/Kanji" },
                "StringVanishingInstantier": { "_apparitionRate": 2, "_apparitionDuration": 3 }
            }
            """).Roots[0];
        string Shown() => string.Concat(cloud.Children.Where(child => child.ActiveSelf).Select(child => child.Get<ReactiveStringDataContainer>()!.Value));

        Seconds(1);
        Assert.Equal("火", Shown());
        Seconds(1.5);
        Assert.Equal("火火", Shown());
        Seconds(1);
        Assert.Equal("火", Shown());

        cloud.SetActive(false);
        // ActiveSelf ignores the parent, so an empty result means the copies themselves were
        // switched off. They remain children, ready to be used again.
        Assert.Equal("", Shown());
        Assert.Equal(2, cloud.Children.Count);
    }

    [Fact]
    public void A_copy_that_is_returned_twice_is_kept_once()
    {
        var pool = OpenScene("""{ "name": "Pool", "PrefabBasedPoolHandler": { "_prefab": {}, "_container": "#Pool" } }""").Roots[0].Get<PrefabBasedPoolHandler>()!;
        var copy = pool.Get();
        pool.Release(copy);
        pool.Release(copy);

        Assert.Same(copy, pool.Get());
        // Had the second return been stored as well, two callers would now share one copy.
        Assert.NotSame(copy, pool.Get());
    }

    [Fact]
    public void Objects_of_a_beta_are_gone_from_the_game()
    {
        var scene = OpenScene("""{ "name": "Survey", "BetaOnlyObject": {} }, { "name": "Door", "NonBetaOnlyDisplayer": {} }""");
        Frames();

        Assert.Equal("Door", Assert.Single(scene.Roots).Name);
    }

    [Fact]
    public void Test_exceptions_come_in_the_first_frame_and_every_61_frames()
    {
        var faults = 0;
        void Count(Exception _) => faults++;
        Log.ExceptionThrown += Count;
        OpenScene("""{ "name": "Fault", "ExceptionDebuger": {} }""");

        Frames();
        Assert.Equal(1, faults);
        // The fault came in frame 1, so frames 2 to 61 are quiet and the next one falls in frame
        // 62.
        Frames(60);
        Assert.Equal(1, faults);
        Frames();
        Log.ExceptionThrown -= Count;
        Assert.Equal(2, faults);
    }

    /// <summary>
    /// The screen starts 1280 wide, so that width means the choice was ignored: indexes 9 and -1
    /// lie outside the list, and Android disregards even a valid one.
    /// </summary>
    [Theory]
    [InlineData(Platform.Linux, 1, 1920)]
    [InlineData(Platform.Linux, 9, 1280)]
    [InlineData(Platform.Linux, -1, 1280)]
    [InlineData(Platform.Android, 1, 1280)]
    public void A_chosen_resolution_is_applied_if_the_display_has_it(Platform platform, int index, int width)
    {
        App.Platform = platform;
        OpenScene("""{ "name": "Display", "ScreenResolutionApplier": {} }""");
        Frames();

        DisplayOptions.Instance.Resolution.Value = index;

        Assert.Equal(width, Screen.Width);
    }

    [Fact]
    public void The_resolution_begins_as_the_screen_is_once_it_is_there()
    {
        // Reading another option creates the instance before the screen has its size, so the
        // resolution may not be settled at that moment.
        _ = DisplayOptions.Instance.Brightness;
        Screen.Resize(1920, 1080);

        Assert.Equal("1920x1080 60Hz", Screen.Resolutions[DisplayOptions.Instance.Resolution.Value].ToSimpleString());
    }
}
