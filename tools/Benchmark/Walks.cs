/*
 * Measures walking people and path searches in scenes with randomly placed walls. MeasurePeople
 * advances a crowd for a fixed number of frames and reports time and allocation per frame.
 * MeasureSearches calls Search with few and with many obstacles to show how the cost grows. Every
 * scene is built after seeding Chance, so repeated runs meet the same walls.
 */
using System.Diagnostics;
using CharacterSkins;
using Pathfinding;

namespace Tools.Benchmark;

/// <summary>People on their way through a town, without the time that drawing them takes.</summary>
internal static class Walks
{
    private const int Frames = 3000;
    private const int Searches = 100;

    /// <summary>Prints the milliseconds and bytes of a frame in which 100 people stroll between 200 walls.</summary>
    public static void MeasurePeople()
    {
        Chance.Seed(1);
        Scenes.OpenEmpty();
        AddWalls(200, new Vector2(40, 24));
        // One skin is made for all 100 people, so dressing them differently is no part of the
        // measurement.
        var looks = new CharacterSkin();
        looks.AddSkin(Assets.Load<SkinElementData>("Figures/cast/mio"), Microsoft.Xna.Framework.Color.White);
        for (var i = 0; i < 100; i++)
        {
            var person = Assets.Load<Template>("World/Stroller").Copy();
            person.Transform.Position = new Vector2(Chance.Between(-20, 20), Chance.Between(-12, 12));
            // A square of 6 by 6 units with the person in the middle: someone at (5, 2) gets the
            // area from (2, -1) to (8, 5).
            person.Get<RandomWalkerAI>()!.SetWalkArea(new Area(person.Transform.Position - new Vector2(3), new Vector2(6)));
            person.Get<CharacterSkinDataContainer>()!.SetValue(looks);
        }

        // A warm-up of 3000 frames, or 50 seconds of game time, which is not measured.
        Run();
        var (began, before) = (Stopwatch.GetTimestamp(), GC.GetAllocatedBytesForCurrentThread());
        Run();
        var (passed, allocated) = (Stopwatch.GetElapsedTime(began).TotalMilliseconds, GC.GetAllocatedBytesForCurrentThread() - before);
        Console.Write($"{passed / Frames:0.0000} {(double)allocated / Frames:0.0}");
    }

    /// <summary>Prints the milliseconds of a path search among 300 obstacles, and the ratio to one among 30.</summary>
    public static void MeasureSearches()
    {
        // Starts at the largest value so that the first round replaces it. The fastest of 20
        // rounds counts, because disturbances only ever add time.
        var (few, many) = (double.MaxValue, double.MaxValue);
        for (var round = 0; round < 20; round++)
            (few, many) = (Math.Min(few, Search(30)), Math.Min(many, Search(300)));
        Console.Write($"{many:0.0000} {many / few:0.00}");
    }

    private static void Run()
    {
        for (var i = 0; i < Frames; i++)
            Engine.Advance(1 / 60.0);
    }

    private static double Search(int obstacles)
    {
        // Each call with the same number of obstacles repeats the same walls and the same
        // searches, which makes the minimum over the rounds meaningful.
        Chance.Seed(1);
        Scenes.OpenEmpty();
        AddWalls(obstacles, new Vector2(60, 40));
        var walker = (Collider)Scenes.Add(new SceneObject("Walker")).AddComponent(new BoxCollider { Size = new Vector2(0.5f) });
        var pathfinder = new AStarLocalPathfinder(0.5f, 16, LayerMask.Everything, walker);
        // The clock starts once the scene and the pathfinder are ready, so their construction is
        // left out.
        var began = Stopwatch.GetTimestamp();
        for (var i = 0; i < Searches; i++)
        {
            var start = new Vector2(Chance.Between(-25, 25), Chance.Between(-15, 15));
            // The goal lies at most 8 units sideways and 5 units up or down from the start, so
            // paths stay short however large the area is.
            pathfinder.GetPath(start, start + new Vector2(Chance.Between(-8, 8), Chance.Between(-5, 5)));
        }

        return Stopwatch.GetElapsedTime(began).TotalMilliseconds / Searches;
    }

    /// <summary>
    /// Centres lie within the area around the origin, and sides measure 0.3 to 1.5 units. Walls may
    /// overlap or reach a little over the edge.
    /// </summary>
    private static void AddWalls(int count, Vector2 area)
    {
        for (var i = 0; i < count; i++)
        {
            var wall = Scenes.Add(new SceneObject("Wall"));
            wall.Transform.Position = new Vector2(Chance.Between(-area.X / 2, area.X / 2), Chance.Between(-area.Y / 2, area.Y / 2));
            wall.AddComponent<BoxCollider>().Size = new Vector2(Chance.Between(0.3f, 1.5f), Chance.Between(0.3f, 1.5f));
        }
    }
}
