using CharacterSkins;
using Tools;
using Tools2D;

/// <summary>
/// Peoples the scene with the crowd of its map, the spots of the class "bubbles": who has a rectangle strolls in it, who has a point
/// stays there.
/// </summary>
public sealed class MapCrowd : Component
{
    [Authored] private Template _person = null!;
    [Authored] private Template _stroller = null!;

    protected override void OnCreated()
    {
        foreach (var spot in Scenes.Find<SceneMap>()!.Map.OfKind("bubbles"))
            if (spot.Properties["figure"] is { } figure)
                Add(spot, figure.Split(' '));
    }

    private void Add(MapObject spot, string[] figure)
    {
        var strolls = spot.Area.Width > 0;
        var somebody = (strolls ? _stroller : _person).Copy(Object);
        somebody.Name = spot.Name.Length > 0 ? spot.Name : figure[0];
        somebody.Transform.Position = strolls ? spot.Area.PickRandomPoint() : spot.Position;
        somebody.Get<DirectionDataContainer>()!.SetDirection(spot.Facing());
        somebody.Get<RandomWalkerAI>()?.SetWalkArea(spot.Area);

        var element = Assets.Find<SkinElementData>("Figures/" + figure[0])
            ?? throw spot.Properties.Error("figure", $"There is nobody called \"{figure[0]}\".");
        var skin = new CharacterSkin();
        skin.AddSkin(element, Color.White);
        somebody.Get<CharacterSkinDataContainer>()!.SetValue(skin);
    }
}
