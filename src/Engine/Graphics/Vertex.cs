namespace Engine2D;

/// <summary>A vertex: its position, the colour that the texture is multiplied by, and its texture coordinates.</summary>
public struct Vertex(Vector2 position, Color color, Vector2 uv)
{
    public Vector2 Position = position;
    public Color Color = color;

    /// <summary>From (0, 0) at the texture's top left to (1, 1).</summary>
    public Vector2 Uv = uv;
}
