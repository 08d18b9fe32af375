/// <summary>Adds ambient effects to map objects by their sprite: maples lose leaves, chimneys smoke.</summary>
public sealed class MapLife : Component
{
    [Authored] private LivingPicture[] _pictures = [];

    protected override void OnCreated()
    {
        var map = Scenes.Find<SceneMap>()!;
        foreach (var thing in map.Map.Objects)
            if (map.ObjectOf(thing) is { } shown && Array.Find(_pictures, picture => picture.Sprite == shown.Get<SpriteRenderer>()?.Sprite) is { } living)
                living.Life.Copy(Object).Transform.Position = thing.Position + living.From;
    }
}
