namespace Engine2D;

/// <summary>Moves bodies, keeps them out of walls and tells who touches whom.</summary>
public static class PhysicsWorld
{
    internal static void Step(double seconds) { }

    internal static void Reset() { }
}
