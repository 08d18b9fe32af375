/// <summary>
/// Makes what the areas of the map do to walkers, such as sounding like grass. "World/Areas" has a template for each kind of area,
/// such as "ground_grass".
/// </summary>
public sealed class MapAreas : Component
{
    protected override void OnCreated()
    {
        foreach (var area in Scenes.Find<SceneMap>()!.Map.Objects)
            if (area.Kind is "ground" or "slow")
                area.AddCollider(Assets.Load<Template>($"World/Areas/{area.Kind}_{area.Properties["percent"] ?? area.Name}").Copy(Object));
    }
}
