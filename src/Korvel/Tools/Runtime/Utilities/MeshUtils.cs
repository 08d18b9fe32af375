namespace Tools;

public static class MeshUtils
{
    /// <summary>Two triangles between four points. The first point shows the right edge of a texture, all others its corner.</summary>
    public static Mesh GenerateQuadMesh(Vector2 a, Vector2 b, Vector2 c, Vector2 d)
    {
        var mesh = new Mesh();
        mesh.AddVertex(a, Color.White, new Vector2(1, 0));
        mesh.AddVertex(b, Color.White);
        mesh.AddVertex(c, Color.White);
        mesh.AddVertex(d, Color.White);
        mesh.AddTriangle(0, 1, 2);
        mesh.AddTriangle(2, 1, 3);
        return mesh;
    }
}
