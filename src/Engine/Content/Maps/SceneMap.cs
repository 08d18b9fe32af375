namespace Engine2D;

/// <summary>Stands on the object that holds everything a scene's map shows, and tells what else the map knows.</summary>
public sealed class SceneMap : Component
{
    private readonly Dictionary<MapObject, SceneObject> _shown = [];

    public TileMap Map { get; internal init; } = null!;

    /// <summary>The object that shows a thing of the map; none for places and areas.</summary>
    public SceneObject? ObjectOf(MapObject thing) => _shown.GetValueOrDefault(thing);

    internal void Add(MapObject thing, SceneObject shown) => _shown.Add(thing, shown);
}
