namespace Engine2D;

/// <summary>Finds how far a body gets: up to the first obstacle, then along it, and so on.</summary>
internal static class Sliding
{
    /// <summary>The distance that a blocked body keeps from a wall, so that it doesn't catch on the seam to the next one.</summary>
    private const float Gap = 0.005f;

    /// <summary>How far a body may intrude into the gap before it counts as blocked and is pushed back.</summary>
    private const float Give = 0.001f;

    private const int Turns = 4;

    private static readonly Vector2[] Differences = new Vector2[2 * Piece.MostCorners];

    public static Vector2 Slide(Body body, Vector2 wish)
    {
        var way = Vector2.Zero;
        var rest = wish;
        for (var turn = 0; turn < Turns && rest != Vector2.Zero; turn++)
        {
            var (time, side) = (1f, Vector2.Zero);
            foreach (var collider in body.Colliders)
                if (!collider.IsTrigger)
                    foreach (var piece in collider.Pieces)
                        Meet(piece, way, rest, ref time, ref side);

            way += rest * time;
            rest *= 1 - time;
            rest += side * (Give - Vector2.Dot(rest, side));
            if (side == Vector2.Zero)
                break;
        }

        return way;
    }

    private static void Meet(Piece piece, Vector2 way, Vector2 rest, ref float time, ref Vector2 side)
    {
        var (min, max) = (piece.Min + way, piece.Max + way);
        var gap = new Vector2(Gap);
        var near = PhysicsWorld.Find(Vector2.Min(min, min + rest) - gap, Vector2.Max(max, max + rest) + gap);
        foreach (var obstacle in near)
        {
            if (obstacle.Collider.IsTrigger || !piece.Collider.CanMeet(obstacle.Collider))
                continue;

            var corners = Differences.AsSpan(0, Outline.Subtract(obstacle, piece, Differences));
            Outline.Meets(corners, obstacle.Radius + piece.Radius + Gap - Give, way, rest, ref time, ref side);
        }
    }
}
