namespace Engine2D;

/// <summary>
/// Geometry of convex outlines, with counter-clockwise corners all rounded by one radius. Two outlines are compared through their
/// Minkowski difference, which reduces the test to a single point.
/// </summary>
internal static class Outline
{
    /// <summary>Lengths below this may be rounding errors.</summary>
    private const float Tiny = 1e-5f;

    /// <summary>Writes the Minkowski difference "still minus moving" and returns its number of corners.</summary>
    public static int Subtract(Piece still, Piece moving, Span<Vector2> into)
    {
        var a = still.Corners;
        var b = moving.Corners;
        var (aEdges, bEdges) = (a.Length == 1 ? 0 : a.Length, b.Length == 1 ? 0 : b.Length);
        var (i, j) = (still.Lowest, moving.Highest);
        var count = 0;
        do
        {
            into[count++] = a[i] - b[j];
            var (nextI, nextJ) = (i + 1 == a.Length ? 0 : i + 1, j + 1 == b.Length ? 0 : j + 1);
            var turn = aEdges == 0 ? -1 : bEdges == 0 ? 1 : Cross(a[nextI] - a[i], b[j] - b[nextJ]);
            if (turn >= 0)
                (i, aEdges) = (nextI, aEdges - 1);
            if (turn <= 0)
                (j, bEdges) = (nextJ, bEdges - 1);
        }
        while (aEdges > 0 || bEdges > 0);

        return count;
    }

    /// <summary>The distance between two shapes; zero or less if they overlap.</summary>
    public static float Distance(Piece a, Piece b)
    {
        Span<Vector2> differences = stackalloc Vector2[2 * Piece.MostCorners];
        return Distance(differences[..Subtract(a, b, differences)], Vector2.Zero, out _) - a.Radius - b.Radius;
    }

    /// <summary>The signed distance from the point to the unrounded outline, negative inside, and the outward normal.</summary>
    public static float Distance(ReadOnlySpan<Vector2> corners, Vector2 point, out Vector2 normal)
    {
        var inside = corners.Length > 2;
        var shortest = float.MaxValue;
        var (away, side) = (Vector2.Zero, Vector2.Zero);
        var from = corners[^1];
        foreach (var to in corners)
        {
            var (edge, offset) = (to - from, point - from);
            inside &= Cross(edge, offset) >= 0;
            var squared = edge.LengthSquared();
            if (squared > 0)
                offset -= edge * Math.Clamp(Vector2.Dot(offset, edge) / squared, 0, 1);
            var length = offset.LengthSquared();
            if (length < shortest)
                (shortest, away, side) = (length, offset, new Vector2(edge.Y, -edge.X));
            from = to;
        }

        shortest = MathF.Sqrt(shortest);
        if (shortest > Tiny)
            normal = away / (inside ? -shortest : shortest);
        else
            normal = side == Vector2.Zero ? Vector2.UnitY : Vector2.Normalize(side);
        return inside ? -shortest : shortest;
    }

    /// <summary>
    /// Sweeps a point against the rounded outline. On an earlier hit, lowers <paramref name="time"/> and sets
    /// <paramref name="normal"/>. A point that starts inside may only move outwards.
    /// </summary>
    public static bool Meets(ReadOnlySpan<Vector2> corners, float radius, Vector2 start, Vector2 move, ref float time, ref Vector2 normal)
    {
        var distance = Distance(corners, start, out var outward) - radius;
        if (distance <= Tiny)
        {
            if (time <= 0 || Vector2.Dot(move, outward) >= 0)
                return false;

            (time, normal) = (0, outward);
            return true;
        }

        var speed = move.LengthSquared();
        if (distance * distance >= speed * time * time)
            return false;

        var met = false;
        var from = corners[^1] - start;
        foreach (var corner in corners)
        {
            var to = corner - start;
            var edge = to - from;
            var length = edge.Length();
            if (length > 0)
            {
                var side = new Vector2(edge.Y, -edge.X) / length;
                var approach = -Vector2.Dot(move, side);
                var reached = (-Vector2.Dot(from, side) - radius) / approach;
                if (approach > 0 && reached >= 0 && reached < time)
                {
                    var along = Vector2.Dot(move * reached - from, edge);
                    if (along >= 0 && along <= length * length)
                        (time, normal, met) = (reached, side, true);
                }
            }

            var closing = Vector2.Dot(move, to);
            var root = closing * closing - speed * (to.LengthSquared() - radius * radius);
            if (closing > 0 && root > 0 && radius > 0)
            {
                var reached = (closing - MathF.Sqrt(root)) / speed;
                if (reached >= 0 && reached < time)
                    (time, normal, met) = (reached, (move * reached - to) / radius, true);
            }

            from = to;
        }

        return met;
    }

    public static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;
}
