namespace Pathfinding;

/// <summary>A place that a search has reached, and how it got there.</summary>
internal sealed class Node(Point cell, Vector2 position)
{
    /// <summary>Steps of the grid from the start.</summary>
    public Point Cell { get; } = cell;

    public Vector2 Position { get; } = position;

    public Node? Parent { get; set; }

    /// <summary>The length of the way from the start.</summary>
    public float GCost { get; set; }

    /// <summary>The straight distance to the target.</summary>
    public float HCost { get; set; }

    public float FCost => GCost + HCost;

    public override string ToString() => $"{Position}";
}
