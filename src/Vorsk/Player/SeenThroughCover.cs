/// <summary>
/// Draws the player faintly over a tree, roof or wall that covers their head. The renderer on its object draws above everything and gets
/// all of the character's layers as one sprite, so uncovered parts look unchanged.
/// </summary>
public sealed class SeenThroughCover : Component
{
    /// <summary>From the feet to the face, in units of the scene.</summary>
    private static readonly Vector2 Face = new(0, 0.9f);

    /// <summary>Holds the layers of the character.</summary>
    [Authored] private SceneObject _look = null!;

    private readonly Dictionary<int, Sprite> _pictures = [];
    private SpriteRenderer _ghost = null!;
    private List<SpriteRenderer> _layers = [];
    private List<Renderer> _covers = [];

    protected override void OnStarted()
    {
        _ghost = this.Get<SpriteRenderer>()!;
        _layers = _look.GetAllBelow<SpriteRenderer>(includeInactive: true);
        _covers = Scenes.Find<SceneMap>()?.GetAllBelow<Renderer>().FindAll(static cover => cover.Layer >= SortingLayer.World) ?? [];
    }

    protected override void OnLateUpdate()
    {
        _ghost.Enabled = _look.ActiveInHierarchy && IsCovered(_look.Transform.Position) && ShowLayers();
        Transform.Position = _look.Transform.Position;
    }

    private bool IsCovered(Vector2 feet)
    {
        foreach (var cover in _covers)
            if (cover.IsRunning && Covers(cover, feet))
                return true;
        return false;
    }

    private static bool Covers(Renderer cover, Vector2 feet)
    {
        var face = feet + Face;
        if (cover is TileLayerRenderer tiles)
            return cover.Layer > SortingLayer.World && IsOpaque(tiles.FindSprite(face, out var inside), inside);
        if (cover is not SpriteRenderer { Sprite: { } sprite } thing || cover.Layer == SortingLayer.World && cover.Transform.Position.Y - cover.Raised >= feet.Y)
            return false;

        var way = (face - cover.Transform.Position) / thing.Size;
        return IsOpaque(sprite, sprite.Pivot + (thing.FlipX ? way with { X = -way.X } : way));
    }

    /// <param name="place">The position in the sprite, 0 to 1 from its lower left corner.</param>
    private static bool IsOpaque(Sprite? sprite, Vector2 place) =>
        sprite != null && place is { X: >= 0 and < 1, Y: > 0 and <= 1 }
        && PixelOf(sprite, (int)(place.X * sprite.Source.Width), (int)((1 - place.Y) * sprite.Source.Height)).A > 128;

    private static Color PixelOf(Sprite sprite, int x, int y) => sprite.Texture.Pixels[(sprite.Source.Y + y) * sprite.Texture.Width + sprite.Source.X + x];

    /// <summary>False while no layer is drawn.</summary>
    private bool ShowLayers()
    {
        var key = new HashCode();
        SpriteRenderer? first = null;
        foreach (var layer in _layers)
            if (layer is { Enabled: true, Sprite: { } sprite })
            {
                key.Add(sprite);
                first ??= layer;
            }

        if (first == null)
            return false;

        if (!_pictures.TryGetValue(key.ToHashCode(), out var picture))
            _pictures[key.ToHashCode()] = picture = Merge(first.Sprite!);
        (_ghost.Sprite, _ghost.FlipX) = (picture, first.FlipX);
        return true;
    }

    private Sprite Merge(Sprite shape)
    {
        var (width, height) = (shape.Source.Width, shape.Source.Height);
        var pixels = new Color[width * height];
        foreach (var layer in _layers.Where(layer => layer.Enabled && layer.Sprite?.Size == shape.Size).OrderBy(static layer => layer.Raised))
            for (var i = 0; i < pixels.Length; i++)
                if (PixelOf(layer.Sprite!, i % width, i / width) is { A: > 0 } pixel)
                    pixels[i] = pixel;
        return new Sprite { Name = shape.Name, Texture = new Texture(width, height, pixels), Source = new Rectangle(0, 0, width, height), Pivot = shape.Pivot };
    }
}
