namespace Pathfinding;

/// <summary>
/// Finds a path around obstacles between two nearby points, with A* on a small grid whose origin is the start. The search is
/// bounded, so that it can run within a frame.
/// </summary>
public sealed class AStarLocalPathfinder(float cellSize, float areaMinSize, LayerMask walkableLayerMask, Collider agentCollider) : IPathfinder
{
    private const int StepLimit = 4000;

    private static readonly Point[] Neighbors = [new(0, 1), new(0, -1), new(-1, 0), new(1, 0)];

    private readonly float _cellSize = cellSize;
    private readonly float _areaMinSize = areaMinSize;
    private readonly LayerMask _walkableLayerMask = walkableLayerMask;
    private readonly Collider _agentCollider = agentCollider;
    private readonly List<Collider> _found = [];

    /// <summary>The cells seen so far; null where something blocks the way.</summary>
    private readonly Dictionary<Point, Node?> _nodes = [];
    private readonly PriorityQueue<Node, (float FCost, float HCost, int Number)> _open = new();

    /// <summary>The last search that has seen every cell it could reach, in vain.</summary>
    private (Vector2 Start, Vector2 Target, double Time) _deadEnd = (default, default, -1);

    public Queue<Vector2>? GetPath(Vector2 start, Vector2 target)
    {
        if (IsKnownDeadEnd(start, target) || !CanEnd(start, target))
            return null;

        var margin = new Vector2(_areaMinSize);
        var area = Area.Between(Vector2.Min(start, target) - margin, Vector2.Max(start, target) + margin);
        var startNode = new Node(Point.Zero, start) { GCost = 0 };
        _nodes.Clear();
        _open.Clear();
        _nodes[Point.Zero] = startNode;
        Open(startNode);

        for (var step = 0; step < StepLimit && _open.TryDequeue(out var current, out _); step++)
        {
            if (IsEnd(current.Position, target))
                return RetracePath(startNode, current);

            foreach (var direction in Neighbors)
            {
                var cell = current.Cell + direction;
                var position = start + cell.ToVector2() * _cellSize;
                if (!area.Contains(position))
                    continue;

                if (!_nodes.TryGetValue(cell, out var neighbor))
                    _nodes[cell] = neighbor = IsWalkable(position) ? new Node(cell, position) { HCost = Vector2.Distance(position, target) } : null;

                var cost = current.GCost + _cellSize;
                if (neighbor == null || neighbor.GCost <= cost)
                    continue;

                (neighbor.GCost, neighbor.Parent) = (cost, current);
                Open(neighbor);
            }
        }

        if (_open.Count == 0)
            _deadEnd = (start, target, Time.Now);
        return null;
    }

    /// <summary>True if a search in this frame has reached the start, but not the same target.</summary>
    private bool IsKnownDeadEnd(Vector2 start, Vector2 target) =>
        _deadEnd.Target == target && _deadEnd.Time == Time.Now
        && _nodes.GetValueOrDefault(Vector2.Round((start - _deadEnd.Start) / _cellSize).ToPoint()) is { } node && Vector2.Distance(node.Position, start) < _cellSize / 8;

    /// <summary>Queues the node. Ties go to the node nearest the target, then to the one found first.</summary>
    private void Open(Node node) => _open.Enqueue(node, (node.FCost, node.HCost, _nodes.Count));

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
