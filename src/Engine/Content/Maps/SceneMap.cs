namespace Engine2D;

/// <summary>Sits on the root object of a scene's map, and gives access to the map's data.</summary>
public sealed class SceneMap : Component
{
    private readonly Dictionary<MapObject, SceneObject> _shown = [];

    public TileMap Map { get; internal init; } = null!;

    /// <summary>The scene object that shows a tile object of the map; null for points and areas.</summary>
    public SceneObject? ObjectOf(MapObject thing) => _shown.GetValueOrDefault(thing);

    internal void Add(MapObject thing, SceneObject shown) => _shown.Add(thing, shown);
}
