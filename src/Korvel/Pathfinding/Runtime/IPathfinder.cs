namespace Pathfinding;

public interface IPathfinder
{
    /// <summary>The places to pass on the way, the start left out; none when there is no way.</summary>
    Queue<Vector2>? GetPath(Vector2 start, Vector2 target);
}
