/// <summary>Gives the boats of the map their front half, behind which passengers sit.</summary>
public sealed class MapBoats : Component
{
    /// <summary>Where the pictures of all boats are.</summary>
    private const string Sheet = "garden/";

    protected override void OnCreated()
    {
        var map = Scenes.Find<SceneMap>()!;
        foreach (var boat in map.Map.OfKind("boat"))
            if (map.ObjectOf(boat)?.Get<SpriteRenderer>() is { Sprite: { } hull } rear)
                AddFront(rear, Assets.Load<Sprite>($"{Sheet}{hull.Name}_front"));
    }

    private static void AddFront(SpriteRenderer rear, Sprite sprite)
    {
        var front = new SceneObject("Front");
        front.SetParent(rear.Object);
        front.Transform.LocalPosition = Vector2.Zero;
        var renderer = front.AddComponent<SpriteRenderer>();
        (renderer.Sprite, renderer.FlipX, renderer.Layer, renderer.Order) = (sprite, rear.FlipX, rear.Layer, rear.Order);
    }
}
