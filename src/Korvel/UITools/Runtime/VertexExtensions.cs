namespace UITools;

/// <summary>Draws thick lines and filled arcs into the mesh of a graphic.</summary>
public static class VertexExtensions
{
    public static void AddVertexForPoint(this Mesh mesh, Vector2 point, Color color) => mesh.AddVertex(point, color);

    /// <summary>Adds the corners of one thick line: both sides of its start, then both sides of its end.</summary>
    public static void DrawVerticesForSegment(this Mesh mesh, Vector2 a, Vector2 b, Color color, float thickness)
    {
        var along = b - a;
        var length = along.Length();
        var side = length > 0.00001f ? new Vector2(-along.Y, along.X) / length * thickness / 2 : Vector2.Zero;
        mesh.AddVertexForPoint(a - side, color);
        mesh.AddVertexForPoint(a + side, color);
        mesh.AddVertexForPoint(b - side, color);
        mesh.AddVertexForPoint(b + side, color);
    }

    /// <summary>Draws a line through all points; filling the gaps closes its outer corners.</summary>
    public static void DrawSegments(this Mesh mesh, Color color, ReadOnlySpan<Vector2> points, float thickness, bool fillGaps)
    {
        if (points.Length < 2)
            return;

        var first = mesh.VertexCount;
        for (var i = 0; i < points.Length - 1; i++)
            mesh.DrawVerticesForSegment(points[i], points[i + 1], color, thickness);

        for (var i = 0; i < points.Length - 1; i++)
        {
            var k = first + 4 * i;
            mesh.AddTriangle(k, k + 1, k + 2);
            mesh.AddTriangle(k + 2, k + 1, k + 3);
            if (!fillGaps || i == points.Length - 2)
                continue;

            mesh.AddTriangle(k + 2, k + 3, k + 5);
            mesh.AddTriangle(k + 2, k + 4, k + 5);
        }
    }

    /// <summary>
    /// Fills a part of a circle in an empty mesh. Angles are degrees, clockwise from straight up. Both directions cover
    /// the same part and differ in the order of the points on its rim.
    /// </summary>
    public static void AddArc(
        this Mesh mesh, Color color, Vector2 center, float startAngle, float arcAngle, float radius, bool clockwise, int nSegmentsForFullCircle)
    {
        const float Radians = MathF.PI / 180;
        var count = (int)MathF.Ceiling(MathF.Abs(arcAngle) / 360 * nSegmentsForFullCircle);
        var from = (90 - startAngle) * Radians - (clockwise ? 0 : MathF.Abs(arcAngle) * Radians);
        var step = count == 0 ? 0 : arcAngle / count * Radians * (clockwise ? -1 : 1);

        mesh.AddVertex(center, color);
        for (var i = 0; i <= count; i++)
        {
            var (sin, cos) = MathF.SinCos(from + step * i);
            mesh.AddVertex(new Vector2(cos, sin) * radius, color, new Vector2(cos / 2 + 0.5f, sin / 2 + 0.5f));
            if (i > 0)
                mesh.AddTriangle(0, i, i + 1);
        }
    }
}
