/*
 * Builds a grid of colliders, gives every tenth a body and prints the average milliseconds of one
 * physics step.
 */
using System.Diagnostics;

namespace Tools.Benchmark;

/// <summary>Has 30 bodies walk to and fro among 270 colliders.</summary>
internal static class PhysicsSteps
{
    private const int Count = 10_000;

    public static void Measure()
    {
        Chance.Seed(1);
        var bodies = new List<Body>();
        for (var i = 0; i < 300; i++)
        {
            var thing = new SceneObject("Thing");
            // Twenty columns, two units apart: i = 45 lands at (10, 4).
            thing.Transform.Position = new Vector2(i % 20 * 2, i / 20 * 2);
            thing.AddComponent<BoxCollider>().IsTrigger = i % 4 == 0;
            if (i % 10 == 0)
                bodies.Add(thing.AddComponent<Body>());
            Scenes.Add(thing);
        }

        // Warms up the code and scatters the bodies before the timed run.
        Run(bodies);
        var began = Stopwatch.GetTimestamp();
        Run(bodies);
        Console.Write($"{Stopwatch.GetElapsedTime(began).TotalMilliseconds / Count:0.0000}");
    }

    private static void Run(List<Body> bodies)
    {
        for (var i = 0; i < Count; i++)
        {
            // New velocities every hundred steps keep the bodies moving; the fixed seed makes the
            // draws repeatable.
            if (i % 100 == 0)
                foreach (var body in bodies)
                    body.Velocity = new Vector2(Chance.Between(-4f, 4f), Chance.Between(-4f, 4f));
            PhysicsWorld.Step(Time.PhysicsStep);
        }
    }
}
