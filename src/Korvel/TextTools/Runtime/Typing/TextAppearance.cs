namespace TextTools;

internal static class TextAppearance
{
    /// <summary>Shows the four corners from an index on as far as the part says, of what their own colour shows.</summary>
    public static void Fade(this Span<Vertex> vertices, int first, float part)
    {
        foreach (ref var vertex in vertices.Slice(first, 4))
            vertex.Color.A = (byte)(vertex.Color.A * part);
    }
}
