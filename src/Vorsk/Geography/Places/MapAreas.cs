using Tools2D;

/// <summary>
/// Creates the effects of the map's areas on walkers, such as grass footsteps. "World/Areas" has a template for each kind of area, such as
/// "ground_grass".
/// </summary>
public sealed class MapAreas : Component
{
    protected override void OnCreated()
    {
        foreach (var area in Scenes.Find<SceneMap>()!.Map.Objects)
            if (area.Kind is "ground" or "slow")
                Add(area, $"{area.Kind}_{area.Properties["percent"] ?? area.Name}");
            else if (area.Kind == "stop")
                Add(area, area.Kind);
            else if (area.Kind == "spin")
                Add(area, area.Kind).GetBelow<DirectionCycler>()!.Directions =
                    [.. (area.Properties["facing"] ?? "down").Split(' ').Select(static way => Enum.Parse<Direction2D>(way, ignoreCase: true))];
    }

    private SceneObject Add(MapObject area, string template)
    {
        var ground = Assets.Load<Template>("World/Areas/" + template).Copy(Object);
        ground.Transform.Position = area.Position;
        area.AddCollider(ground);
        return ground;
    }
}
