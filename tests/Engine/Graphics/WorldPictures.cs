/*
 * Draws small scenes and compares single pixels of the picture with exact colours. The constructor
 * adds the camera that each test looks through, with the world's origin at pixel (640, 360). One
 * unit is 16 pixels of art or 64 of the screen, so expected places can be worked out by hand.
 * Helpers make plain sprites, place them and read pixels.
 */
namespace Tests.EngineTests;

public sealed class WorldPictures : GameTest
{
    private static readonly Color Red = new(200, 40, 40);
    private static readonly Color Blue = new(40, 40, 200);

    private readonly Camera _camera;

    public WorldPictures() => _camera = Scenes.Add(new SceneObject("camera")).AddComponent<Camera>();

    [PictureFact]
    public void A_sprite_stands_on_its_place_in_whole_pixels_of_art()
    {
        // 0.02 units are 1.28 screen pixels, under half of an art pixel's 4, so the sprite must
        // snap back to the origin. It stands there on the middle of its lower edge, covering
        // columns 608 to 671 and rows 296 to 359.
        Add(Plain(16, 16, Red), 0.02f, 0.02f);

        var picture = Picture.Take();

        AssertEdges(picture, new Rectangle(608, 296, 64, 64), Red, _camera.Background);
    }

    [PictureFact]
    public void Who_stands_lower_is_drawn_in_front()
    {
        // Red covers rows 232 to 359 and blue 200 to 327, so row 300 lies in both and shows the
        // one in front.
        var red = Add(Plain(16, 32, Red), 0, 0);
        var blue = Add(Plain(16, 32, Blue), 0, 0.5f);
        Assert.Equal(Red, At(Picture.Take(), 640, 300));

        // Raised by one unit, red now ends above row 296. Row 280 is still shared, and blue has
        // become the lower one.
        red.Transform.Position = new Vector2(0, 1);
        Assert.Equal(Blue, At(Picture.Take(), 640, 280));

        // Order outranks height: blue goes behind although it still stands lower.
        blue.Order = -1;
        Assert.Equal(Red, At(Picture.Take(), 640, 280));
    }

    [PictureFact]
    public void A_map_shows_tiles_that_turn_and_move()
    {
        var texture = new Texture(48, 16);
        Array.Fill(texture.Pixels, Blue);
        // Pixel 15 ends the top row of the first tile. This one red corner shows how a tile is
        // turned: top right as it is, top left after X, bottom left after Diagonal, which swaps
        // rows and columns.
        texture.Pixels[15] = Red;
        var (marked, plain) = (Cut(texture, 0), Cut(texture, 1));
        var map = Scenes.Add(new SceneObject("map")).AddComponent<TileLayerRenderer>();
        map.Place(0, 0, new Tile(marked));
        map.Place(-1, 0, new Tile(marked), TileFlips.X);
        map.Place(-1, -1, new Tile(marked), TileFlips.Diagonal);
        map.Place(0, -1, new Tile([new TileFrame(marked, 0.5f), new TileFrame(plain, 0.5f)]));

        var picture = Picture.Take();
        Assert.Equal([Red, Red, Red, Red], [At(picture, 702, 298), At(picture, 578, 298), At(picture, 578, 422), At(picture, 702, 362)]);

        // The first frame lasts 0.5 s, so after 0.6 s the plain one shows and the red corner is
        // gone.
        Seconds(0.6);
        Assert.Equal(Blue, At(Picture.Take(), 702, 362));
        // Placing null empties the cell.
        map.Place(0, 0, null);
        Assert.Equal(_camera.Background, At(Picture.Take(), 702, 298));
    }

    [PictureFact]
    public void A_lamp_brightens_the_night_for_what_lights_can_touch()
    {
        Add(Plain(160, 160, Color.White), 0, -5).Order = -1;
        // An unlit material must keep its pure white whatever the ambient light is.
        Add(Plain(16, 16, Color.White), 4, 0).Material = new Material(MaterialKind.Tint, lit: false);
        Scenes.Add(new SceneObject("night")).AddComponent<AmbientLight>().Color = new Color(50, 60, 100);
        // Light adds up within one unit of the lamp: 50+100, 60+100 and 100+0 give (150, 160,
        // 100). Row 570 lies 210 pixels or 3.3 units away, past the outer radius, and keeps the
        // ambient colour. At 128 pixels, two units, the lamp has partly faded.
        var lamp = Scenes.Add(new SceneObject("lamp")).AddComponent<PointLight>();
        (lamp.Color, lamp.InnerRadius, lamp.OuterRadius) = (new Color(100, 100, 0), 1, 3);

        var picture = Picture.Take();

        Assert.Equal([new Color(150, 160, 100), new Color(50, 60, 100), Color.White], [At(picture, 650, 370), At(picture, 640, 570), At(picture, 896, 340)]);
        Assert.InRange(At(picture, 640 + 128, 370).R, 60, 140);
    }

    [PictureFact]
    public void The_light_stays_in_the_frame_in_which_the_first_texture_page_is_replaced()
    {
        Scenes.Add(new SceneObject("night")).AddComponent<AmbientLight>().Color = Blue;
        // Each sprite is 3600 screen pixels wide and high and covers the whole view, so the centre
        // is white times the ambient blue.
        for (var i = 0; i < 3; i++)
            Add(Plain(900, 900, Color.White), 0, -20).Order = i;

        var picture = HiddenDevice.Run(static (device, _) =>
        {
            // A new painter has no textures from earlier frames, so all three have to be taken in
            // during the one frame that is pictured.
            using var painter = new Painter(device);
            return Picture.Take(device, painter);
        });

        Assert.Equal(Blue, At(picture, 640, 360));
    }

    private static Sprite Cut(Texture texture, int column) =>
        new() { Name = "tile", Texture = texture, Source = new Rectangle(column * 16, 0, 16, 16) };

    /// <summary>
    /// Returns the renderer so that a test can still change its order, material or place.
    /// </summary>
    private static SpriteRenderer Add(Sprite sprite, float x, float y)
    {
        var thing = Scenes.Add(new SceneObject("thing"));
        thing.Transform.Position = new Vector2(x, y);
        var renderer = thing.AddComponent<SpriteRenderer>();
        renderer.Sprite = sprite;
        return renderer;
    }

    private static Sprite Plain(int width, int height, Color color)
    {
        var texture = new Texture(width, height);
        Array.Fill(texture.Pixels, color);
        return new Sprite { Name = "plain", Texture = texture, Source = new Rectangle(0, 0, width, height) };
    }

    private static Color At(Texture picture, int x, int y) => picture.Pixels[y * picture.Width + x];

    /// <summary>
    /// Compares the two pixels on either side of each edge, at the edge's middle. Right and Bottom
    /// of a Rectangle are exclusive, so the last pixel inside is one less.
    /// </summary>
    private static void AssertEdges(Texture picture, Rectangle area, Color inside, Color outside)
    {
        var (x, y) = (area.Center.X, area.Center.Y);
        Assert.Equal([outside, inside], [At(picture, area.Left - 1, y), At(picture, area.Left, y)]);
        Assert.Equal([inside, outside], [At(picture, area.Right - 1, y), At(picture, area.Right, y)]);
        Assert.Equal([outside, inside], [At(picture, x, area.Top - 1), At(picture, x, area.Top)]);
        Assert.Equal([inside, outside], [At(picture, x, area.Bottom - 1), At(picture, x, area.Bottom)]);
    }
}
