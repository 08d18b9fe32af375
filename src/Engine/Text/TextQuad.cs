namespace Engine2D;

/// <summary>The quad of one character: a region of a texture and its destination.</summary>
internal readonly record struct TextQuad(Texture? Texture, Rectangle Source, Area Area)
{
    /// <summary>Adds four vertices (lower left, upper left, upper right, lower right) and returns the index of the first.</summary>
    public int AddTo(Mesh mesh, Color color)
    {
        var size = Texture == null ? Vector2.One : new Vector2(Texture.Width, Texture.Height);
        var (from, to) = (Source.Location.ToVector2() / size, (Source.Location + Source.Size).ToVector2() / size);
        mesh.Use(Texture);
        var first = mesh.AddVertex(Area.Min, color, new Vector2(from.X, to.Y));
        mesh.AddVertex(new Vector2(Area.Left, Area.Top), color, from);
        mesh.AddVertex(Area.Max, color, new Vector2(to.X, from.Y));
        mesh.AddVertex(new Vector2(Area.Right, Area.Bottom), color, to);
        mesh.AddTriangle(first, first + 1, first + 2);
        mesh.AddTriangle(first, first + 2, first + 3);
        return first;
    }
}
