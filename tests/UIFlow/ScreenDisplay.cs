/*
 * Checks how open screens appear on a canvas: when their objects are made, how they fade, and what
 * the crash reports hear. OpenCanvas writes templates for A and B and builds a canvas whose
 * factory makes them on demand; the tests then open and close screens, let time pass and read the
 * result through State.
 */
using Analytics;

namespace Tests.UIFlowTests;

public sealed class ScreenDisplay : ScreenTest
{
    private SceneObject OpenCanvas()
    {
        // The templates must be written before the scene opens, as its factory names them. T gets
        // none, so it can be open without anything to show.
        foreach (var name in (string[])["A", "B"])
            Write($"{name}Template.json", $$"""
                { "name": "{{name}}", "rect": "stretch", "UIScreenDisplayer": { "screen": "{{name}}", "content": "#Content", "animators": ["#Content"] },
                  "children": [ { "name": "Content", "rect": "stretch", "CanvasGroup": {}, "FadeAnimator": { "showDuration": 0.3, "hideDuration": 0.2 } } ] }
                """);
        var canvas = OpenScene("""
            { "name": "Canvas", "rect": {}, "Canvas": {}, "ScreenKeySetter": { "stack": "Stack" },
              "ScreenFactory": { "stack": "Stack", "screenPrefabs": ["ATemplate", "BTemplate"] } }
            """).Roots[0];
        Frames();
        return canvas;
    }

    /// <summary>
    /// Works only once the screen has been opened, as its object doesn't exist before. Alpha is
    /// rounded to one decimal, so that a frame more or less doesn't matter.
    /// </summary>
    private static (bool IsShown, float Alpha) State(SceneObject canvas, string name)
    {
        var content = canvas.Child(name + "/Content")!;
        return (content.ActiveSelf, MathF.Round(content.Get<CanvasGroup>()!.Alpha, 1));
    }

    [Fact]
    public void A_screen_is_made_when_it_first_opens_and_fades_in_and_out()
    {
        var canvas = OpenCanvas();
        Assert.Empty(canvas.Children);

        // With game time stopped, the fades below must still run.
        Time.Scale = 0;
        Screen("A").Open();
        Assert.Equal((true, 0), State(canvas, "A"));
        Seconds(0.3);
        Assert.Equal((true, 1), State(canvas, "A"));

        Screen("A").Close();
        // Half of the 0.2 seconds for hiding gives an alpha of 0.5; the next 0.15 seconds go past
        // the end, and the content is switched off.
        Seconds(0.1);
        Assert.Equal((true, 0.5f), State(canvas, "A"));
        Seconds(0.15);
        Assert.Equal((false, 0), State(canvas, "A"));

        // Opening it again must use the object already there, not add a second one.
        Screen("A").Open();
        Assert.Single(canvas.Children);
    }

    [Fact]
    public void A_screen_opened_again_while_it_closes_stays()
    {
        var canvas = OpenCanvas();
        Screen("A").Open();
        Seconds(0.5);

        Screen("A").Close();
        Seconds(0.1);
        Screen("A").Open();
        Seconds(0.5);
        Assert.Equal((true, 1), State(canvas, "A"));
    }

    [Fact]
    public void A_covered_screen_hides_at_once_and_comes_back()
    {
        var canvas = OpenCanvas();
        Screen("A").Open();
        Seconds(0.5);

        Screen("B").Open();
        // Two frames stand against a fade of 0.2 seconds: A must vanish without fading, and later
        // return at full alpha while B is still fading out.
        Frames(2);
        Assert.False(State(canvas, "A").IsShown);

        Screen("B").Close();
        Frames(2);
        Assert.Equal((true, 1), State(canvas, "A"));
        Assert.True(State(canvas, "B").IsShown);
    }

    [Fact]
    public void Screens_close_with_the_scene_that_shows_them()
    {
        var canvas = OpenCanvas();
        Screen("A").Open();
        Screen("T").Open();

        canvas.DestroyNow();
        Assert.Equal("", Shown);
    }

    [Fact]
    public void Crash_reports_know_the_top_screen()
    {
        var platform = new NotingPlatform();
        AnalyticsManager.Instance.Init(platform);
        OpenCanvas();

        Screen("A").Open();
        Screen("T").Open();
        Stack.CloseAll();
        // The second "UIScreen A" shows that CloseAll takes screens off from the top and reports
        // the one beneath each time.
        Assert.Equal(["UIScreen A", "UIScreen T", "UIScreen A", "UIScreen none"], platform.Keys);
    }
}
