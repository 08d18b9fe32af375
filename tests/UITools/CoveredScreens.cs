/*
 * Tests what covers the screen during a change, and a list that must wait for its panel. The fader
 * and the doors are reached through their shared instances and measured by alpha or position after
 * a set time. The list sits on a panel that pops up, and its scroll view has to stay off until the
 * scaling is over.
 */
using Tests.EngineTests;
using UITools;

namespace Tests.UIToolsTests;

/// <summary>The screen while something changes behind it.</summary>
public sealed class CoveredScreens : GameTest
{
    private static float Darkness => ScreenFader.Instance.Get<CanvasGroup>()!.Alpha;

    [Fact]
    public void The_screen_darkens_and_comes_back_in_the_time_that_is_asked_for()
    {
        // The darkness grows evenly: half of the 0.5 s gives about 0.5.
        ScreenFader.Instance.FadeOut(0.5f);
        Seconds(0.25);
        Assert.InRange(Darkness, 0.45, 0.55);
        Seconds(0.25);
        Assert.Equal(1, Darkness);

        ScreenFader.Instance.FadeIn();
        Seconds(ScreenFader.Instance.FadeInDuration);
        Assert.Equal(0, Darkness);

        ScreenFader.Instance.FadeOut(0);
        Frames();
        Assert.Equal(1, Darkness);
    }

    [Fact]
    public void A_moment_of_darkness_can_be_given_up()
    {
        var moment = new SceneObject("Moment").AddComponent<ScreenFaderTriggerable>();
        Scenes.Add(moment.Object);
        moment.Trigger();
        Seconds(0.2);
        // A second trigger during the first has no effect: after 0.2 s the darkness is already at
        // about two thirds and isn't started over.
        moment.Trigger();
        Assert.InRange(Darkness, 0.6, 0.7);
        Assert.True(moment.HasNoEffect());

        // Cancelling doesn't stop the darkening, which still runs to 1; what is given up is the
        // return of the light. The object can then be triggered again.
        moment.Cancel();
        Seconds(1);
        Assert.Equal((1, false), (Darkness, moment.HasNoEffect()));

        // This run starts from full darkness and must still end in light.
        moment.Trigger();
        Seconds(0.8);
        Assert.Equal((0, false), (Darkness, moment.HasNoEffect()));
    }

    [Fact]
    public void Doors_close_over_the_screen_and_are_gone_when_they_have_opened()
    {
        var doors = ScreenTransitionAnimator.Instance;
        var panel = doors.Object.Children[0];
        doors.FadeOut();
        // The panel waits 2400 units to the left and is switched on as the closing begins; at 0 it
        // has arrived.
        Assert.Equal((true, -2400), (panel.ActiveSelf, panel.Rect.AnchoredPosition.X));
        Seconds(doors.Duration);
        Assert.Equal(0, panel.Rect.AnchoredPosition.X);

        doors.FadeIn();
        Seconds(doors.Duration);
        // After opening, the panel is switched off, not merely moved out of sight.
        Assert.False(panel.ActiveSelf);
    }
}

/// <summary>A list whose panel pops up.</summary>
public sealed class ListsOnMovingPanels : InterfaceTest
{
    [Fact]
    public void Cannot_be_scrolled_before_the_panel_stands_still()
    {
        var panel = OpenScreen("""
            { "name": "Panel", "rect": { "size": [200, 200] }, "ScaleAnimator": {}, "children": [
                { "name": "List", "rect": "stretch", "ScrollView": { "content": "#Content" }, "ScrollViewDisablerDuringScaleAnimation": {},
                  "RecyclingList": { "row": { "name": "Row", "rect": { "size": [0, 50] } } },
                  "children": [{ "name": "Content", "rect": "stretchTop" }] }
            ] }
            """).Children[0];
        var filled = 0;
        var list = panel.Children[0];
        list.Get<RecyclingList>()!.FillRow = (_, _) => filled++;
        list.Get<RecyclingList>()!.RowCount = 2;
        Frames();
        // The first filling of the rows is forgotten here, so a count above 0 at the end proves
        // that the rows were filled again after this point.
        filled = 0;

        var animator = panel.Get<ScaleAnimator>()!;
        animator.Animate();
        Frames(2);
        Assert.False(list.Get<ScrollView>()!.Enabled);
        // Two frames of the animation have already run, so waiting for its full duration reaches
        // past its end.
        Seconds(animator.ShowDuration);
        Assert.True(list.Get<ScrollView>()!.Enabled);
        Assert.True(filled > 0);
    }
}
