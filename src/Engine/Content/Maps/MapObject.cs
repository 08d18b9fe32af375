using System.Globalization;

namespace Engine2D;

/// <summary>A point, an area or a tile object on a map. All measures are in scene units.</summary>
public sealed class MapObject
{
    private readonly MapElement _element;

    internal MapObject(MapElement element, TileMap map, string layer, Vector2 layerOffset)
    {
        _element = element;
        Layer = layer;
        Name = element.Text("name");
        Kind = element.Text("type", element.Text("class"));
        Properties = new MapProperties(element);
        if (element.Has("gid"))
            Number = element.TileNumber("gid");
        if (element.Number("rotation") != 0)
            throw element.Error("Objects of a map can't be turned.");

        var corner = layerOffset + new Vector2(element.Number("x"), element.Number("y"));
        var size = new Vector2(element.Number("width"), element.Number("height"));
        // The editor's y points down. A tile object's position is its lower left corner, an area's its upper left.
        Area = new Area(map.ToScene(Number != 0 ? corner : corner + new Vector2(0, size.Y)), size / TileMap.CellSize);
        Outline = [Area.Min, new(Area.Right, Area.Bottom), Area.Max, new(Area.Left, Area.Top)];
        if (element["polygon"] is { } polygon)
        {
            Outline = [.. polygon.Text("points").Split(' ').Select(point => map.ToScene(corner + ReadPoint(polygon, point)))];
            Area = Area.Between(Outline.Aggregate(Vector2.Min), Outline.Aggregate(Vector2.Max));
        }
        else if (element.Children.FirstOrDefault(child => child.Name is not ("properties" or "point")) is { } shape)
            throw shape.Error($"An object of a map is a point, a rectangle, a polygon or a tile, not a <{shape.Name}>.");
    }

    /// <summary>Empty for most decoration.</summary>
    public string Name { get; }

    /// <summary>The object's class in the editor, such as "spawn" or "door".</summary>
    public string Kind { get; }

    /// <summary>The name of the layer that holds it.</summary>
    public string Layer { get; }

    public MapProperties Properties { get; }

    /// <summary>The axis-aligned bounding box; of zero size for a point.</summary>
    public Area Area { get; }

    /// <summary>Its corners in order.</summary>
    public IReadOnlyList<Vector2> Outline { get; }

    /// <summary>The position for a character placed here: the centre of an area, or the bottom centre of a tile object.</summary>
    public Vector2 Position => Number != 0 ? new Vector2(Area.Center.X, Area.Bottom) : Area.Center;

    /// <summary>The tile number, including its flip flags; 0 for points and areas.</summary>
    internal uint Number { get; }

    /// <summary>Adds a collider with this shape and position to an object.</summary>
    public Collider AddCollider(SceneObject to, bool isTrigger = true)
    {
        if (Area.Width <= 0 || Area.Height <= 0)
            throw Error("A point has no shape that could touch anything.");

        var origin = to.Transform.Position;
        if (Outline.Count == 4 && Outline.All(corner => IsCorner(corner, Area)))
        {
            var box = to.AddComponent(new BoxCollider { IsTrigger = isTrigger, Size = Area.Size, Offset = Area.Center - origin });
            return (Collider)box;
        }

        var shape = new PolygonCollider { IsTrigger = isTrigger, Points = Outline.Select(corner => corner - origin).ToArray() };
        return (Collider)to.AddComponent(shape);
    }

    /// <summary>Creates an error located at this object in the map file.</summary>
    public ContentException Error(string message) => _element.Error(message);

    public override string ToString() => Name.Length == 0 ? Kind : $"{Kind}/{Name}";

    private static bool IsCorner(Vector2 point, Area area) =>
        (point.X == area.Left || point.X == area.Right) && (point.Y == area.Bottom || point.Y == area.Top);

    private static Vector2 ReadPoint(MapElement polygon, string text)
    {
        var parts = text.Split(',');
        return parts.Length == 2
            && float.TryParse(parts[0], NumberStyles.Float, CultureInfo.InvariantCulture, out var x)
            && float.TryParse(parts[1], NumberStyles.Float, CultureInfo.InvariantCulture, out var y)
            ? new Vector2(x, y)
            : throw polygon.Error($"\"{text}\" is no point X,Y.");
    }
}
