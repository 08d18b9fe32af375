namespace Engine2D;

/// <summary>Any polygon, including concave ones and, through a slit, ones with holes.</summary>
public sealed class PolygonCollider : Collider
{
    [Authored] private Vector2[] _points = [];

    /// <summary>The corners in local coordinates, in either winding order.</summary>
    public ReadOnlySpan<Vector2> Points
    {
        get => _points;
        set
        {
            _points = value.ToArray();
            Reshape();
        }
    }

    /// <summary>
    /// Splits the polygon into trapezoids between consecutive corner heights, and merges those that lie between the same two
    /// edges.
    /// </summary>
    private protected override Piece[] Shape()
    {
        var strips = new List<Strip>();
        var heights = _points.Select(point => point.Y).Distinct().Order().ToArray();
        for (var i = 1; i < heights.Length; i++)
        {
            var (bottom, top) = (heights[i - 1], heights[i]);
            var edges = EdgesBetween(bottom, top);
            for (var j = 1; j < edges.Length; j += 2)
            {
                var below = strips.FindIndex(strip => strip.Top == bottom && strip.Left == edges[j - 1] && strip.Right == edges[j]);
                if (below >= 0)
                    strips[below] = strips[below] with { Top = top };
                else
                    strips.Add(new Strip(edges[j - 1], edges[j], bottom, top));
            }
        }

        if (strips.Count == 0)
            throw new InvalidOperationException($"The polygon of \"{Object.Path()}\" covers no ground: it needs at least 3 points that are not in one line.");

        return [.. strips.Select(strip => new Piece(this, Array.ConvertAll(strip.Corners, corner => corner + Offset)))];
    }

    /// <summary>The edges that cross all heights between the two, from left to right.</summary>
    private Edge[] EdgesBetween(float bottom, float top) =>
    [
        .. _points
            .Select((point, i) => new Edge(point, _points[(i + 1) % _points.Length]))
            .Where(edge => Math.Min(edge.From.Y, edge.To.Y) <= bottom && Math.Max(edge.From.Y, edge.To.Y) >= top)
            .OrderBy(edge => edge.At((bottom + top) / 2)),
    ];

    private readonly record struct Edge(Vector2 From, Vector2 To)
    {
        public float At(float height) =>
            height == From.Y ? From.X : height == To.Y ? To.X : From.X + (To.X - From.X) * (height - From.Y) / (To.Y - From.Y);
    }

    private readonly record struct Strip(Edge Left, Edge Right, float Bottom, float Top)
    {
        public Vector2[] Corners =>
            [new(Left.At(Bottom), Bottom), new(Right.At(Bottom), Bottom), new(Right.At(Top), Top), new(Left.At(Top), Top)];
    }
}
