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
        Add(Plain(16, 16, Red), 0.02f, 0.02f);

        var picture = Picture.Take();

        AssertEdges(picture, new Rectangle(608, 296, 64, 64), Red, _camera.Background);
    }

    [PictureFact]
    public void Who_stands_lower_is_drawn_in_front()
    {
        var red = Add(Plain(16, 32, Red), 0, 0);
        var blue = Add(Plain(16, 32, Blue), 0, 0.5f);
        Assert.Equal(Red, At(Picture.Take(), 640, 300));

        red.Transform.Position = new Vector2(0, 1);
        Assert.Equal(Blue, At(Picture.Take(), 640, 280));

        blue.Order = -1;
        Assert.Equal(Red, At(Picture.Take(), 640, 280));
    }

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

    private static void AssertEdges(Texture picture, Rectangle area, Color inside, Color outside)
    {
        var (x, y) = (area.Center.X, area.Center.Y);
        Assert.Equal([outside, inside], [At(picture, area.Left - 1, y), At(picture, area.Left, y)]);
        Assert.Equal([inside, outside], [At(picture, area.Right - 1, y), At(picture, area.Right, y)]);
        Assert.Equal([outside, inside], [At(picture, x, area.Top - 1), At(picture, x, area.Top)]);
        Assert.Equal([inside, outside], [At(picture, x, area.Bottom - 1), At(picture, x, area.Bottom)]);
    }
}
