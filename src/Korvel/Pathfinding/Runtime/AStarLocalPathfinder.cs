namespace Pathfinding;

/// <summary>
/// Finds a path around obstacles between two nearby points, with A* on a small grid whose origin is the start. The search is
/// bounded, so that it can run within a frame.
/// </summary>
public sealed class AStarLocalPathfinder(float cellSize, float areaMinSize, LayerMask walkableLayerMask, Collider agentCollider) : IPathfinder
{
    private const int StepLimit = 1000;

    private static readonly Point[] Neighbors = [new(0, 1), new(0, -1), new(-1, 0), new(1, 0)];

    private readonly float _cellSize = cellSize;
    private readonly float _areaMinSize = areaMinSize;
    private readonly LayerMask _walkableLayerMask = walkableLayerMask;
    private readonly Collider _agentCollider = agentCollider;
    private readonly List<Collider> _found = [];

    public Queue<Vector2>? GetPath(Vector2 start, Vector2 target)
    {
        var margin = new Vector2(_areaMinSize);
        var area = Area.Between(Vector2.Min(start, target) - margin, Vector2.Max(start, target) + margin);
        if (!CanEnd(start, target))
            return null;

        var startNode = new Node(Point.Zero, start);
        var openList = new Dictionary<Point, Node> { [Point.Zero] = startNode };
        var closedList = new HashSet<Point>();

        for (var step = 0; step < StepLimit && openList.Count > 0; step++)
        {
            var current = GetNodeWithLowestCost(openList);
            if (IsEnd(current.Position, target))
                return RetracePath(startNode, current);

            openList.Remove(current.Cell);
            closedList.Add(current.Cell);
            foreach (var direction in Neighbors)
            {
                var cell = current.Cell + direction;
                var position = start + cell.ToVector2() * _cellSize;
                if (!area.Contains(position) || closedList.Contains(cell))
                    continue;

                var isKnown = openList.TryGetValue(cell, out var neighbor);
                if (!isKnown && !IsWalkable(position))
                {
                    closedList.Add(cell);
                    continue;
                }

                var cost = current.GCost + _cellSize;
                if (isKnown && neighbor!.GCost <= cost)
                    continue;

                neighbor ??= openList[cell] = new Node(cell, position);
                (neighbor.GCost, neighbor.HCost, neighbor.Parent) = (cost, Vector2.Distance(position, target), current);
            }
        }

        return null;
    }

    private bool IsEnd(Vector2 position, Vector2 target) => Vector2.Distance(position, target) <= _cellSize * 0.5f;

    /// <summary>False if no free cell is close enough to the target, in which case a search would exhaust the grid in vain.</summary>
    private bool CanEnd(Vector2 start, Vector2 target)
    {
        var corner = Vector2.Floor((target - start) / _cellSize);
        for (var i = 0; i < 4; i++)
        {
            var position = start + (corner + new Vector2(i % 2, i / 2)) * _cellSize;
            if (IsEnd(position, target) && (position == start || IsWalkable(position)))
                return true;
        }

        return false;
    }

    /// <summary>Ties go to the node nearest the target, then to the one found first.</summary>
    private static Node GetNodeWithLowestCost(Dictionary<Point, Node> openList)
    {
        Node? best = null;
        foreach (var node in openList.Values)
            if (best == null || node.FCost < best.FCost || (node.FCost == best.FCost && node.HCost < best.HCost))
                best = node;

        return best!;
    }

    private static Queue<Vector2> RetracePath(Node startNode, Node endNode)
    {
        var path = new List<Vector2>();
        for (var node = endNode; node != startNode; node = node.Parent!)
            path.Add(node.Position);
        path.Reverse();
        return new Queue<Vector2>(path);
    }

    private bool IsWalkable(Vector2 position)
    {
        PhysicsWorld.FindInCircle(position, _cellSize * 0.5f, _walkableLayerMask, _found);
        foreach (var collider in _found)
            if (collider != _agentCollider && !collider.IsTrigger)
                return false;

        return true;
    }
}
