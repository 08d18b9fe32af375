using RPG2D;
using Tools;
using Tools2D;

/// <summary>
/// Adds the story's characters, objects, doors and crowd lines to the scene, from the templates in "Story/Places" named after the map's
/// spots.
/// </summary>
public sealed class MapStory : Component
{
    private static readonly string[] Kinds = ["talk", "thing", "look", "sign", "mark", "door", "lift"];

    private static SceneMap Map => Scenes.Find<SceneMap>()!;

    private static string Folder => $"Story/Places/{Map.Map.Path["Maps/".Length..]}";

    protected override void OnCreated()
    {
        var (map, folder) = (Map, Folder);
        Assets.Find<Template>($"{folder}/events")?.Copy(Object);
        foreach (var spot in map.Map.Objects)
            if (Kinds.Contains(spot.Kind)
                && FindTemplate(spot.ToString()) is { } template)
                Add(template, spot, map.ObjectOf(spot));
    }

    protected override void OnStarted()
    {
        if (Scenes.Find<MapCrowd>() is not { } crowd)
            return;

        foreach (var somebody in crowd.Object.GetChildren())
            FindTemplate("bubbles/" + somebody.Name)?.Copy(somebody);
    }

    /// <summary>
    /// Extends a character's trigger across a counter. It is added to the character's own object, because only those colliders count for
    /// reach.
    /// </summary>
    private static void ReachOver(float depth, SceneObject somebody) =>
        somebody.AddComponent(new BoxCollider { IsTrigger = true, Size = new Vector2(1, depth), Offset = new Vector2(0, -depth / 2) });

    private static Template? FindTemplate(string spot) =>
        Assets.Find<Template>($"{Folder}/{spot}") ?? Assets.Find<Template>("Story/Places/everywhere/" + spot);

    /// <summary>
    /// The template is parented to the spot's sprite, if any. Entrance triggers get the spot's area, or a 3 by 3 box when the spot is a
    /// point.
    /// </summary>
    private void Add(Template template, MapObject spot, SceneObject? picture)
    {
        var place = template.Copy(picture ?? Object);
        place.Name = spot.Name;
        place.Transform.Position = spot.Position;
        foreach (var direction in place.GetAllBelow<DirectionDataContainer>(includeInactive: true))
        {
            direction.SetDirection(spot.Facing());
            direction.Object.Raise(spot);
        }

        foreach (var entrance in place.GetAllBelow<TriggerOnWalkerWithTagEnter2D>(includeInactive: true))
            if (spot.Area.Width > 0)
                spot.AddCollider(entrance.Object);
            else
                entrance.Object.AddComponent(new BoxCollider { IsTrigger = true, Size = new Vector2(3, 3) });
        foreach (var shortCut in place.GetAllBelow<DirectionalObjectTeleporterOnTriggerEnter2D>(includeInactive: true))
        {
            spot.AddCollider(shortCut.Object);
            shortCut.Destination.Position = Map.Map.OfKind("spawn").First(spawn => spawn.Name == spot.Properties["spawn"]).Position;
        }

        foreach (var thing in place.GetAllBelow<BaseInteractable>(includeInactive: true))
            if (thing is not NPCInteractable && spot.Area.Width > 0)
                spot.AddCollider(thing.Object);
            else if (thing is not NPCInteractable)
                thing.Object.AddComponent(new BoxCollider { IsTrigger = true });
            else if (spot.Properties.Number("counter") / TileMap.CellSize is var depth and > 0)
                ReachOver(depth, thing.Object);
    }
}
