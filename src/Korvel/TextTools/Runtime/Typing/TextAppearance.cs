namespace TextTools;

internal static class TextAppearance
{
    /// <summary>Multiplies the alpha of four vertices, starting at <paramref name="first"/>, by <paramref name="part"/>.</summary>
    public static void Fade(this Span<Vertex> vertices, int first, float part)
    {
        foreach (ref var vertex in vertices.Slice(first, 4))
            vertex.Color.A = (byte)(vertex.Color.A * part);
    }
}
