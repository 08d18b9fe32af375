using CharacterSkins;
using Tools;
using Tools2D;

/// <summary>Creates the crowd from the map's spots of class "bubbles". A rectangle spot strolls inside it, a point spot stands still.</summary>
public sealed class MapCrowd : Component
{
    [Authored] private Template _person = null!;
    [Authored] private Template _onlooker = null!;
    [Authored] private Template _stroller = null!;
    [Authored] private Template _resting = null!;
    [Authored] private Template _bird = null!;

    protected override void OnCreated()
    {
        foreach (var spot in Scenes.Find<SceneMap>()!.Map.OfKind("bubbles"))
            if (spot.Properties["figure"] is { } figure)
                Add(spot, figure).Raise(spot);
            else
                AddHidden(spot);
    }

    /// <summary>Adds a speaker with no sprite of its own, for a figure that is drawn as part of the map.</summary>
    private void AddHidden(MapObject spot)
    {
        var somebody = new SceneObject(spot.Name);
        somebody.Transform.Position = spot.Position;
        somebody.SetParent(Object);
    }

    private SceneObject Add(MapObject spot, string figure)
    {
        // "cast/mio" walks or stands, "animals/cat_ginger sit_0" keeps this pose. Birds are only drawn from the side.
        var words = figure.Split(' ');
        var strolls = spot.Area.Width > 0;
        var isBird = !strolls && words.Length == 1 && Assets.Find<Sprite>(figure + "/down_0") == null;
        if (isBird)
            words = [figure, "right_0"];
        var rests = words.Length > 1;
        var sits = spot.Properties.Number("raised") > 0;
        var somebody = (isBird ? _bird : rests ? _resting : strolls ? _stroller : sits ? _person : _onlooker).Copy(Object);
        somebody.Name = spot.Name.Length > 0 ? spot.Name : words[0];
        somebody.Transform.Position = strolls ? spot.Area.PickRandomPoint() : spot.Position;
        if (rests)
        {
            somebody.GetBelow<RestingAnimal>()!.Pose(FindPoses(words[0], words[1], spot), spot.Facing() == Direction2D.Left);
            somebody.Get<ShyBird>()?.SetWings(FindPoses(words[0], "fly_0", spot));
            return somebody;
        }

        var element = Assets.Find<SkinElementData>("Figures/" + words[0]) ?? throw Unknown(figure, spot);
        var skin = new CharacterSkin();
        skin.AddSkin(element, Color.White);
        somebody.Get<CharacterSkinDataContainer>()!.SetValue(skin);
        somebody.Get<DirectionDataContainer>()!.SetDirection(spot.Facing());
        somebody.Get<RandomWalkerAI>()?.SetWalkArea(spot.Area);
        return somebody;
    }

    /// <summary>The named sprite and all others of the same pose. A bird on its feet also pecks and calls.</summary>
    private static Sprite[] FindPoses(string figure, string first, MapObject spot)
    {
        var sheet = Assets.Find<SpriteSheet>("Sprites/" + figure) ?? throw Unknown(figure, spot);
        var pose = first[..(first.IndexOf('_') + 1)];
        string[] alike = pose switch { "" => [], "right_" => [pose, "peck_", "caw_"], _ => [pose] };
        return
        [
            sheet.Find(first) ?? throw Unknown($"{figure} {first}", spot),
            .. sheet.Sprites.Where(sprite => sprite.Name != first && alike.Any(sprite.Name.StartsWith)),
        ];
    }

    private static ContentException Unknown(string figure, MapObject spot) =>
        spot.Properties.Error("figure", $"There is no figure \"{figure}\".");
}
