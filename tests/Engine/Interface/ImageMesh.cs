/*
 * Checks the mesh that an image builds for sliced, tiled, filled, aspect-keeping and covering
 * sprites. Show puts a sprite on an image at the lower left of the canvas, and a test then sets
 * the drawing mode. PlacesOf finds where a chosen sprite pixel ended up, while Shown measures the
 * outline of the whole mesh. In the sliced and tiled cases a sprite pixel takes 2 units.
 */
namespace Tests.EngineTests;

public sealed class ImageMesh : InterfaceTest
{
    private static readonly Texture Sheet = new(32, 32);

    /// <summary>
    /// The cuts lie 4 pixels inside the source, except for the lower one at 6, so that a mix-up of
    /// top and bottom shows.
    /// </summary>
    private static readonly Sprite Frame = new()
    {
        Name = "frame",
        Texture = Sheet,
        Source = new Rectangle(8, 8, 16, 16),
        Slice = new Slice(4, 4, 4, 6),
    };

    private static readonly Sprite Plain = new() { Name = "plain", Texture = Sheet, Source = new Rectangle(0, 0, 16, 8) };

    private Image Show(Sprite sprite, float width, float height)
    {
        var image = Picture("image", 0, 0, width, height).Get<Image>()!;
        image.Sprite = sprite;
        return image;
    }

    /// <summary>The screen positions of a point of the sprite, given in its pixels from the top left.</summary>
    private static Vector2[] PlacesOf(Image image, int x, int y)
    {
        // Neighboring quads repeat the vertices on their common edge, so the set keeps one of each
        // position.
        var places = new HashSet<Vector2>();
        foreach (var vertex in image.GetMesh().Vertices)
            if (vertex.Uv == new Vector2(x, y) / 32)
                places.Add(vertex.Position);
        return [.. places.OrderBy(place => place.Y).ThenBy(place => place.X)];
    }

    private static Area Shown(Image image)
    {
        // Starts from an inverted box, so the first vertex sets both corners.
        var (min, max) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        foreach (var vertex in image.GetMesh().Vertices)
            (min, max) = (Vector2.Min(min, vertex.Position), Vector2.Max(max, vertex.Position));
        return Area.Between(min, max);
    }

    [Fact]
    public void The_corners_of_a_frame_keep_their_size()
    {
        var image = Show(Frame, 200, 100);

        // Sheet pixel (12, 12) is 4 pixels inside the upper left corner of the source: 4 * 2 = 8
        // from the left and 100 - 8 = 92 up.
        Assert.Equal([new Vector2(8, 92)], PlacesOf(image, 12, 12));
        // The lower cut is 24 - 18 = 6 pixels from the edge, so 12 units.
        Assert.Equal([new Vector2(192, 12)], PlacesOf(image, 20, 18));
        Assert.Equal(new Area(Vector2.Zero, new Vector2(200, 100)), Shown(image));

        // Only the stretched middle takes up the extra width: 300 - 8 = 292.
        image.Rect.Size = new Vector2(300, 100);
        Assert.Equal([new Vector2(292, 12)], PlacesOf(image, 20, 18));
    }

    [Fact]
    public void A_tiled_sprite_repeats_in_its_own_size()
    {
        // A tile is 32 x 16 units, so 72 holds two and 8 units of a third.
        var image = Show(Plain, 72, 16);
        image.IsTiled = true;

        Assert.Equal([new Vector2(0, 16), new Vector2(32, 16), new Vector2(64, 16)], PlacesOf(image, 0, 0));
        // The third tile is cut after 8 units, which is 4 sprite pixels; this column appears only
        // at that cut.
        Assert.Equal([new Vector2(72, 16)], PlacesOf(image, 4, 0));
    }

    [Fact]
    public void A_tiled_frame_without_a_middle_stretches()
    {
        // The cuts of 8 + 8 use up all 16 pixels, which leaves a middle of no size that could not
        // be repeated.
        var corners = new Sprite { Name = "corners", Texture = Sheet, Source = new Rectangle(0, 0, 16, 16), Slice = new Slice(8, 8, 8, 8) };
        var image = Show(corners, 100, 60);
        image.IsTiled = true;

        Assert.Equal(new Area(Vector2.Zero, new Vector2(100, 60)), Shown(image));
    }

    /// <summary>
    /// A quarter of 100 x 40 remains, at the side where the filling starts: Left keeps the right
    /// end, from 75, and Down keeps the top, from 30.
    /// </summary>
    [Theory]
    [InlineData(FillDirection.Right, 0, 0, 25, 40)]
    [InlineData(FillDirection.Left, 75, 0, 25, 40)]
    [InlineData(FillDirection.Up, 0, 0, 100, 10)]
    [InlineData(FillDirection.Down, 0, 30, 100, 10)]
    public void A_fill_cuts_the_picture_off(FillDirection direction, float x, float y, float width, float height)
    {
        var image = Show(Frame, 100, 40);
        (image.FillAmount, image.FillDirection) = (0.25f, direction);

        Assert.Equal(new Area(new Vector2(x, y), new Vector2(width, height)), Shown(image));
    }

    [Fact]
    public void A_kept_aspect_stands_in_the_middle()
    {
        // The sprite is 2 : 1, so a width of 100 gives a height of 50, with 25 left free above and
        // below.
        var image = Show(Plain, 100, 100);
        image.KeepsAspect = true;

        Assert.Equal(new Area(new Vector2(0, 25), new Vector2(100, 50)), Shown(image));
    }

    /// <summary>Each pixel of the sprite covers a square of <c>dot</c> screen pixels.</summary>
    [Theory]
    [InlineData(64, 32, 4)]
    [InlineData(65, 32, 5)]
    [InlineData(40, 40, 5)]
    public void A_backdrop_covers_its_place_in_whole_pixels(float width, float height, float dot)
    {
        // The dot is the larger of width / 16 and height / 8, rounded up: 65 / 16 = 4.06 gives 5,
        // and for 40 x 40 the height decides with 40 / 8 = 5.
        var image = Show(Plain, width, height);
        image.Covers = true;

        var corners = image.GetMesh().Vertices.ToArray();
        // The range of texture coordinates tells how much of the sprite is seen. For 65 x 32 with
        // a dot of 5 that is 13 x 6.4 of its 16 x 8 pixels.
        var seen = (corners.Max(static corner => corner.Uv.X) - corners.Min(static corner => corner.Uv.X),
            corners.Max(static corner => corner.Uv.Y) - corners.Min(static corner => corner.Uv.Y));
        Assert.Equal(new Area(Vector2.Zero, new Vector2(width, height)), Shown(image));
        Assert.Equal((width / dot, height / dot), (MathF.Round(seen.Item1 * 32, 3), MathF.Round(seen.Item2 * 32, 3)));
    }
}
