namespace Engine2D;

/// <summary>One corner of a triangle to draw: its place, the colour that its picture is multiplied by, and the point of the picture.</summary>
public struct Vertex(Vector2 position, Color color, Vector2 uv)
{
    public Vector2 Position = position;
    public Color Color = color;

    /// <summary>From (0, 0) at the picture's top left to (1, 1).</summary>
    public Vector2 Uv = uv;
}
