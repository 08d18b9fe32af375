namespace Engine2D;

/// <summary>Triangulates outlines.</summary>
internal static class Triangles
{
    /// <summary>
    /// Fills a possibly concave outline, whose y points down, by ear clipping. If a self-intersecting outline has no ear left,
    /// the next corner is clipped anyway.
    /// </summary>
    public static void Fill(IReadOnlyList<Vector2> outline, Mesh mesh, Color color)
    {
        // The outline may meet its first point on its way, as a loop does; only at its end that point is a repetition.
        var count = outline.Count;
        while (count > 1 && outline[count - 1] == outline[0])
            count--;

        var corners = new List<(Vector2 Place, int Vertex)>(count);
        for (var i = 0; i < count; i++)
        {
            var place = new Vector2(outline[i].X, -outline[i].Y);
            if (i == 0 || corners[^1].Place != place)
                corners.Add((place, mesh.AddVertex(place, color)));
        }

        if (Area(corners) < 0)
            corners.Reverse();

        for (var (i, misses) = (0, 0); corners.Count >= 3;)
        {
            i %= corners.Count;
            var (before, corner, after) = (corners[(i + corners.Count - 1) % corners.Count], corners[i], corners[(i + 1) % corners.Count]);
            if (misses < corners.Count && !IsEar(corners, before.Place, corner.Place, after.Place))
            {
                misses++;
                i++;
                continue;
            }

            mesh.AddTriangle(before.Vertex, corner.Vertex, after.Vertex);
            corners.RemoveAt(i);
            misses = 0;
        }
    }

    private static bool IsEar(List<(Vector2 Place, int)> corners, Vector2 a, Vector2 b, Vector2 c)
    {
        if (Turn(a, b, c) <= 0)
            return false;

        foreach (var (place, _) in corners)
            if (place != a && place != b && place != c && Turn(a, b, place) >= 0 && Turn(b, c, place) >= 0 && Turn(c, a, place) >= 0)
                return false;

        return true;
    }

    /// <summary>Positive if the path from a through b to c turns left.</summary>
    private static float Turn(Vector2 a, Vector2 b, Vector2 c) => (b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X);

    private static float Area(List<(Vector2 Place, int)> corners)
    {
        var area = 0f;
        for (var i = 0; i < corners.Count; i++)
        {
            var (a, b) = (corners[i].Place, corners[(i + 1) % corners.Count].Place);
            area += a.X * b.Y - a.Y * b.X;
        }

        return area;
    }
}
