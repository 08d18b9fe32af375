/*
 * Checks how a canvas turns the pixel size of the screen into its own units. The tests resize the
 * shared screen through SetScreen, run Frames so that the canvas adapts, and then compare unit
 * sizes, drawn pixels or the width of a text. Dispose puts the screen back to 1280 x 720, because
 * its size outlives the test.
 */
namespace Tests.EngineTests;

public sealed class CanvasSize : InterfaceTest
{
    public override void Dispose()
    {
        SetScreen(1280, 720);
        base.Dispose();
    }

    private static void SetScreen(int width, int height) => Screen.Resize(width, height);

    /// <summary>
    /// In these rows the scale is the smaller of width / 1280 and height / 720, cut down to a
    /// quarter: 1024 x 768 gives 0.8, hence 0.75, and 1024 / 0.75 = 1365.33 units.
    /// </summary>
    [Theory]
    [InlineData(1280, 720, 1, 1280, 720)]
    [InlineData(1920, 1080, 1.5, 1280, 720)]
    [InlineData(1366, 768, 1, 1366, 768)]
    [InlineData(1024, 768, 0.75, 1365.3334, 1024)]
    [InlineData(1600, 900, 1.25, 1280, 720)]
    [InlineData(2560, 1080, 1.5, 1706.6667, 720)]
    public void Two_dots_are_always_a_whole_number_of_pixels(int width, int height, float scale, float unitsWide, float unitsHigh)
    {
        SetScreen(width, height);
        Frames();

        Assert.Equal(scale, Root.Get<Canvas>()!.Scale);
        Assert.Equal(unitsWide, Root.Rect.Size.X, 0.001f);
        Assert.Equal(unitsHigh, Root.Rect.Size.Y, 0.001f);
        Assert.Equal(new Vector2(width, height), Root.Rect.ToWorld(Root.Rect.Area.Max));
    }

    [PictureFact]
    public void Dots_of_a_pixel_and_a_half_look_equally_large()
    {
        SetScreen(960, 540);
        var stripes = new Texture(4, 1, [Color.White, Color.Black, Color.White, Color.Black]);
        // At a scale of 0.75 the 8 units are 6 pixels, so a stripe covers 1.5 of them: one full
        // pixel and half of a gray one that it shares with its neighbor.
        Picture("stripes", 0, 0, 8, 2).Get<Image>()!.Sprite = new Sprite { Name = "stripes", Texture = stripes, Source = new Rectangle(0, 0, 4, 1) };
        Frames();

        var picture = Engine2D.Picture.Take();
        // The picture stands at the lower left and pixel rows run from the top, hence the last
        // row.
        var row = picture.Pixels.AsSpan((picture.Height - 1) * picture.Width, 6).ToArray();
        Assert.Equal([255, 128, 0, 255, 128, 0], row.Select(static pixel => (int)pixel.R));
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

        // 1600 / 1280 = 1.25, and 900 / 1.25 = 720.
        Assert.Equal(new Vector2(1280, 720), Root.Rect.Size);
    }
}
