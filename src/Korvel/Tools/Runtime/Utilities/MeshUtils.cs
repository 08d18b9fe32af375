namespace Tools;

public static class MeshUtils
{
    /// <summary>A quad of two triangles. The first vertex has the texture coordinate (1, 0), the others (0, 0).</summary>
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
