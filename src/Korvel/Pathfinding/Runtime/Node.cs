namespace Pathfinding;

/// <summary>A grid cell reached by the search, with its costs and predecessor.</summary>
internal sealed class Node(Point cell, Vector2 position)
{
    /// <summary>The offset from the start, in cells.</summary>
    public Point Cell { get; } = cell;

    public Vector2 Position { get; } = position;

    public Node? Parent { get; set; }

    /// <summary>The length of the path from the start.</summary>
    public float GCost { get; set; } = float.MaxValue;

    /// <summary>The straight distance to the target.</summary>
    public float HCost { get; init; }

    public float FCost => GCost + HCost;

    public override string ToString() => $"{Position}";
}
