/*
 * Opens screens from JSON, moves bars, a scroll view and a touch field, and reads back fill,
 * padding, colour, position and sensitivity. Where something moves over time, Seconds lets it run
 * before the check; the other values must be right at once.
 */
using Tests.EngineTests;
using UITools;

namespace Tests.UIToolsTests;

public sealed class ScrollingAndBars : InterfaceTest
{
    [Fact]
    public void An_emptied_bar_is_empty_at_once()
    {
        var bar = OpenScreen("""{ "name": "Bar", "rect": {}, "Image": { "fillAmount": 0 }, "ProgressBarView": { "withAnimation": true } }""").Child("Bar")!;
        var view = bar.Get<ProgressBarView>()!;

        view.SetValue(0.8f);
        Seconds(0.2);
        Assert.Equal(0.4, bar.Get<Image>()!.FillAmount, 0.01);
        // Comes while the bar is still on its way to 0.8, half of it done. The second that follows
        // gives a surviving animation the chance to refill the bar.
        view.SetValue(0);
        Seconds(1);
        Assert.Equal(0, bar.Get<Image>()!.FillAmount);
    }

    [Fact]
    public void A_coloured_bar_hides_what_is_missing()
    {
        var bar = OpenScreen("""
            { "name": "Bar", "rect": { "size": [400, 10] }, "Mask": {}, "Image": {},
              "ProgressBarColoredWithMaskView": { "mask": "#Bar", "fillImage": "#Bar", "colorGradient": { "colors": ["#000000", "#C80000"] } } }
            """).Child("Bar")!;

        // A quarter of 400 leaves 300 to mask on the right. The colour is taken at the missing
        // share: 0.75 × 200 (hexadecimal C8) = 150.
        bar.Get<ProgressBarColoredWithMaskView>()!.SetValue(0.25f);
        Assert.Equal(new Padding(Right: 300), bar.Get<Mask>()!.Padding);
        Assert.Equal(new Color(150, 0, 0), bar.Get<Image>()!.Color);
    }

    /// <summary>
    /// Content of 400 in a view of 100 can scroll; content of 50 fits, so the button is hidden and
    /// stays disabled even at position 0.
    /// </summary>
    [Theory]
    [InlineData(400, true)]
    [InlineData(50, false)]
    public void A_way_back_to_the_top_shows_when_there_is_one(int height, bool isShown)
    {
        var screen = OpenScreen($$"""
            { "name": "View", "rect": { "size": [100, 100] }, "ScrollView": { "content": "#Content", "verticalBar": "#Bar", "sensitivity": 20 },
              "ScrollSensitivityApplier": { "isDynamic": true }, "children": [
                { "name": "Content", "rect": { "anchor": "stretchTop", "size": [0, {{height}}] } },
                { "name": "Bar", "rect": "stretchRight", "ScrollBar": { "thumb": "#Thumb" }, "children": [ { "name": "Thumb", "rect": "stretch" } ] } ] },
            { "name": "Up", "rect": {}, "Button": {}, "ScrollToValueButton": { "value": 1, "scroll": "#View" } }
            """);
        var (view, up) = (screen.Child("View")!.Get<ScrollView>()!, screen.Child("Up")!.Get<ScrollToValueButton>()!);
        Frames();
        Assert.Equal((isShown, true), (up.Object.ActiveSelf, up.IsDisabled));

        view.VerticalPosition = 0;
        Assert.Equal(!isShown, up.IsDisabled);
        up.TriggerAction();
        Seconds(0.3);
        Assert.Equal((1f, true), (view.VerticalPosition, up.IsDisabled));

        Assert.Equal(10, view.Sensitivity);
        // The sensitivity fits the view's 20 times the option: 10 before means a factor of 0.5,
        // and 2 gives 40.
        UIOptions.Instance.ScrollSensitivity.Value = 2;
        Assert.Equal(40, view.Sensitivity);
    }

    [Fact]
    public void A_field_tells_where_it_is_touched()
    {
        var field = OpenScreen("""{ "name": "Field", "rect": { "anchor": "bottomLeft", "size": [200, 100] }, "Image": {}, "GraphicCoordinateSelector": {} }""")
            .Child("Field")!.Get<GraphicCoordinateSelector>()!;

        PressPointer(100, 25);
        Assert.Equal(new Vector2(0.5f, 0.25f), field.RelativePosition.Value);
        MovePointer(150, 100);
        Assert.Equal(new Vector2(0.75f, 1), field.RelativePosition.Value);
        ReleasePointer();
        // After the release, movement is ignored and the last touched point stays.
        MovePointer(10, 10);
        Assert.Equal(new Vector2(0.75f, 1), field.RelativePosition.Value);
    }
}
