namespace Tests.EngineTests;

public sealed class CanvasSize : InterfaceTest
{
    public override void Dispose()
    {
        SetScreen(1280, 720);
        base.Dispose();
    }

    private static void SetScreen(int width, int height) => Screen.Resize(width, height);

    [Theory]
    [InlineData(1280, 720, 1, 1280, 720)]
    [InlineData(1920, 1080, 1.5, 1280, 720)]
    [InlineData(1366, 768, 1, 1366, 768)]
    [InlineData(2560, 1080, 1.5, 1706.6667, 720)]
    public void One_dot_is_always_a_whole_number_of_pixels(int width, int height, float scale, float unitsWide, float unitsHigh)
    {
        SetScreen(width, height);
        Frames();

        Assert.Equal(scale, Root.Get<Canvas>()!.Scale);
        Assert.Equal(unitsWide, Root.Rect.Size.X, 0.001f);
        Assert.Equal(unitsHigh, Root.Rect.Size.Y, 0.001f);
        Assert.Equal(new Vector2(width, height), Root.Rect.ToWorld(Root.Rect.Area.Max));
    }

    [Fact]
    public void A_panel_follows_its_text_when_only_the_scale_changes()
    {
        OpenScreen("""
            { "name": "Panel", "rect": {}, "HorizontalLayout": { "fitsWidth": true }, "children": [ { "rect": {}, "Label": { "text": "small", "fontSize": 16, "wraps": false } } ] }
            """);
        Frames(2);
        var panel = Scenes.FindNamed("Panel")!;
        var width = panel.Rect.Size.X;

        SetScreen(640, 360);
        Frames(2);

        Assert.True(panel.Rect.Size.X > width * 1.5f);
    }

    [Fact]
    public void A_canvas_can_match_a_reference_width()
    {
        SetScreen(1600, 900);
        Root.Get<Canvas>()!.Scaling = CanvasScaling.MatchWidth;
        Frames();

        Assert.Equal(new Vector2(1280, 720), Root.Rect.Size);
    }
}
