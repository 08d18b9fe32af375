namespace Engine2D;

/// <summary>A tile set of the map editor. Each tile's class is the name of its sprite.</summary>
internal sealed class TileSet
{
    private readonly Dictionary<int, TileKind> _kinds = [];

    public TileKind? Find(int number) => _kinds.GetValueOrDefault(number);

    public TileKind? FindNamed(string ending) => _kinds.Values.FirstOrDefault(kind => kind.SpritePath.EndsWith(ending, StringComparison.Ordinal));

    /// <summary>Finds the sprites of all tiles, so that a wrong name is noticed.</summary>
    public void Check()
    {
        foreach (var kind in _kinds.Values)
            _ = kind.Tile;
    }

    public static TileSet Load(string path)
    {
        var set = new TileSet();
        foreach (var element in MapElement.Read(path + ".tsx", "tileset").Children)
            if (element.Name == "tile")
                set._kinds.Add((int)element.Number("id"), new TileKind(element, set));
        return set;
    }
}

/// <summary>One tile of a set. Its sprites are loaded when a map first shows it.</summary>
internal sealed class TileKind(MapElement element, TileSet set)
{
    private Tile? _tile;

    /// <summary>The sprite by its content path: "town/shop".</summary>
    public string SpritePath { get; } = element.Text("type", element.Text("class"));

    /// <summary>The size of its ground shadow; null if it has none.</summary>
    public string? Shadow { get; } = new MapProperties(element)["shadow"];

    /// <summary>True for lit windows and the like, which the ambient light doesn't darken.</summary>
    public bool Shines { get; } = new MapProperties(element).IsTrue("shines");

    public Sprite Sprite => Tile.At(0);

    public Tile Tile => _tile ??= element["animation"] is { } animation
        ? new Tile(animation.Children.Select(frame => new TileFrame(FrameSprite(frame), frame.Number("duration") / 1000)))
        : new Tile(FindSprite());

    private Sprite FrameSprite(MapElement frame) =>
        (set.Find((int)frame.Number("tileid")) ?? throw frame.Error($"There is no tile {frame.Text("tileid")}.")).FindSprite();

    private Sprite FindSprite() => Assets.Find<Sprite>(SpritePath) ?? throw element.Error(Assets.Missing(typeof(Sprite), SpritePath));
}
