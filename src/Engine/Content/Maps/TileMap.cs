namespace Engine2D;

/// <summary>
/// A map from the Tiled editor, with its layers and objects. A scene shows it by naming it. A cell is one unit wide, and the
/// lower left corner of the map is (0, 0) unless the map sets another cell as its origin.
/// </summary>
public sealed class TileMap
{
    /// <summary>Pixels per cell, and so per unit.</summary>
    public const int CellSize = Camera.PixelsPerUnit;

    private const uint NumberBits = 0x0FFFFFFF;

    private List<(uint First, TileSet Tiles)> _tileSets = [];
    private Vector2 _origin;

    private TileMap(string path) => Path = path;

    public string Path { get; }

    /// <summary>In cells.</summary>
    public int Width { get; private set; }

    public int Height { get; private set; }

    /// <summary>The map's area in the scene, in units.</summary>
    public Area Bounds => new(new Vector2(-_origin.X, _origin.Y - Height), new Vector2(Width, Height));

    public MapProperties Properties { get; private set; } = null!;

    /// <summary>The objects of all layers, in their order.</summary>
    public IReadOnlyList<MapObject> Objects { get; private set; } = [];

    /// <summary>The layers from back to front.</summary>
    internal IReadOnlyList<MapLayer> Layers { get; private set; } = [];

    /// <summary>The first object of that name; "door/out" asks for one of a certain kind.</summary>
    public MapObject? Find(string name) => FindAll(name).FirstOrDefault();

    /// <summary>All objects of a kind.</summary>
    public IEnumerable<MapObject> OfKind(string kind) => Objects.Where(mapObject => mapObject.Kind == kind);

    internal IEnumerable<MapObject> FindAll(string name) =>
        Objects.Where(mapObject => mapObject.Name.Length > 0 && (mapObject.Name == name || mapObject.ToString() == name));

    /// <summary>Converts a point of the map file, in pixels from the top left, to scene units.</summary>
    internal Vector2 ToScene(Vector2 point) => new(point.X / CellSize - _origin.X, _origin.Y - point.Y / CellSize);

    /// <summary>The tile kind for a tile number, ignoring its flip flags.</summary>
    internal TileKind? KindOf(uint number)
    {
        number &= NumberBits;
        var (first, tiles) = _tileSets.LastOrDefault(set => set.First <= number);
        return tiles?.Find((int)(number - first));
    }

    internal TileKind? KindNamed(string ending) =>
        _tileSets.Select(set => set.Tiles.FindNamed(ending)).FirstOrDefault(kind => kind != null);

    /// <summary>Preloads the textures of its tiles, so that building the map loads nothing.</summary>
    internal void LoadPictures()
    {
        foreach (var number in Layers.SelectMany(layer => layer.Cells).Concat(Objects.Select(thing => thing.Number)).Distinct())
            _ = KindOf(number)?.Tile.At(0).Texture.Pixels;
    }

    internal static TileFlips FlipsOf(uint number) =>
        (number >> 31 != 0 ? TileFlips.X : 0)
        | ((number >> 30 & 1) != 0 ? TileFlips.Y : 0)
        | ((number >> 29 & 1) != 0 ? TileFlips.Diagonal : 0);

    internal static TileMap Load(string path)
    {
        var map = new TileMap(path);
        map.Read();
        Assets.Watch(path + ".tmx", () =>
        {
            new TileMap(path).Read(); // A faulty file changes nothing.
            map.Read();
        });
        return map;
    }

    private void Read()
    {
        var map = MapElement.Read(Path + ".tmx", "map");
        if (map.Text("orientation") != "orthogonal" || map.Number("tilewidth") != CellSize || map.Number("tileheight") != CellSize)
            throw map.Error($"A map has upright cells of {CellSize} x {CellSize} pixels.");

        (Width, Height) = ((int)map.Number("width"), (int)map.Number("height"));
        Properties = new MapProperties(map);
        _origin = new Vector2(Properties.Number("originX"), Properties.Number("originY", Height));
        _tileSets = [.. map.Children.Where(child => child.Name == "tileset").Select(set => (set.TileNumber("firstgid"), FindTileSet(set)))];
        var layers = new List<MapLayer>();
        foreach (var child in map.Children)
        {
            if (child.Name is "layer" or "objectgroup")
                layers.Add(new MapLayer(child, this));
            else if (child.Name is "group" or "imagelayer")
                throw child.Error("A map has tile layers and object layers, and no groups of them.");
        }

        Layers = layers;
        Objects = [.. layers.SelectMany(layer => layer.Objects)];
    }

    private TileSet FindTileSet(MapElement set)
    {
        if (!set.Has("source"))
            throw set.Error("Tiles lie in a file of their own. In the editor, export the tile set.");

        var folder = System.IO.Path.GetDirectoryName(ContentFolder.FullPath(Path))!;
        var file = System.IO.Path.GetFullPath(System.IO.Path.Combine(folder, set.Text("source")));
        var path = System.IO.Path.ChangeExtension(System.IO.Path.GetRelativePath(Assets.Root, file), null).Replace('\\', '/');
        return Assets.Find<TileSet>(path) ?? throw set.Error($"There are no tiles \"{path}\"{Spelling.Suggest(path, ContentFolder.Paths(".tsx"))}");
    }
}
