namespace Pathfinding;

public interface IPathfinder
{
    /// <summary>The waypoints, excluding the start; null if there is no path.</summary>
    Queue<Vector2>? GetPath(Vector2 start, Vector2 target);
}
