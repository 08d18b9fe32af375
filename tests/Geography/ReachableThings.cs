using RPG2D;
using SceneTools;

namespace Tests.GeographyTests;

/// <summary>Every place of the world is complete, and nothing in it is out of reach.</summary>
public sealed class ReachableThings : GameTest
{
    /// <summary>The grid spacing of the tested positions, in units.</summary>
    private const float Step = 0.25f;

    /// <summary>The depth of the player's feet plus half a step: within this distance of a tested position they still touch a door.</summary>
    private const float Feet = 0.5f;

    public static TheoryData<string> Places => new(Directory.GetFiles(Path.Combine(Repository, "content", "Scenes"), "*_*.json").Select(Path.GetFileNameWithoutExtension).Order()!);

    [Theory]
    [MemberData(nameof(Places))]
    public void In(string place)
    {
        Assert.Contains(Assets.Load<GameSceneList>("Travel/Scenes").Value, scene => scene.Tag == place);
        Scenes.Load("Scenes/" + place);
        Seconds(1);
        var map = Scenes.Find<SceneMap>()!.Map;
        Assert.Equal(map.OfKind("bubbles").Count(), Scenes.Find<MapCrowd>()!.Object.Children.Count);

        var ground = FindGround(Scenes.FindTagged("Player")!);
        var reach = Scenes.Find<Interactor>()!.Reach!.Bounds.Width / 2;
        foreach (var thing in Scenes.FindAll<BaseInteractable>(includeInactive: true).Where(static thing => thing is not VocabularyInteractable))
        {
            var area = thing.GetAllBelow<Collider>(includeInactive: true).First(static collider => collider.IsTrigger).Bounds;
            Assert.True(DistanceTo(area) < reach, $"{thing.Object.Path()} is {DistanceTo(area)} away.");
        }

        foreach (var door in map.OfKind("door"))
            Assert.True(DistanceTo(door.Area) < Feet, $"{door} is {DistanceTo(door.Area)} away.");

        float DistanceTo(Area area) => ground.Min(spot => Vector2.Distance(spot, Vector2.Clamp(spot, area.Min, area.Max)));
    }

    private static List<Vector2> FindGround(SceneObject player)
    {
        var (start, layers, found) = (player.Transform.Position, player.Get<Body>()!.Meets, new List<Collider>());
        var (reached, open) = (new HashSet<Point> { Point.Zero }, new Queue<Point>([Point.Zero]));
        while (open.TryDequeue(out var cell))
            foreach (var next in (Point[])[cell + new Point(1, 0), cell - new Point(1, 0), cell + new Point(0, 1), cell - new Point(0, 1)])
                if (!reached.Contains(next) && IsFree(PlaceOf(next)))
                {
                    reached.Add(next);
                    open.Enqueue(next);
                }

        return [.. reached.Select(PlaceOf)];

        Vector2 PlaceOf(Point cell) => start + cell.ToVector2() * Step;

        bool IsFree(Vector2 place)
        {
            PhysicsWorld.FindInCircle(place + new Vector2(0, 0.1875f), 0.28f, layers, found);
            return found.TrueForAll(static collider => collider.IsTrigger || collider.Object.Tag == "Player" || collider.Get<RandomWalkerAI>() != null);
        }
    }
}
