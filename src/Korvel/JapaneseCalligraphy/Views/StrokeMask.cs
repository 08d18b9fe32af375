namespace JapaneseCalligraphy;

/// <summary>Covers one segment of a stroke, from the edge a-c where the brush enters to the edge b-d where it leaves.</summary>
public sealed class StrokeMask : MeshRenderer
{
    private float _revealed;

    public (Vector2 A, Vector2 B, Vector2 C, Vector2 D) Corners { get; private set; }

    /// <summary>How far the entering edge has moved towards the other, from 0 to 1.</summary>
    public float Revealed
    {
        get => _revealed;
        set
        {
            _revealed = value;
            SetDirty();
        }
    }

    public void Cover(Vector2 a, Vector2 b, Vector2 c, Vector2 d) => (Corners, Revealed) = ((a, b, c, d), 0);

    protected override void BuildMesh(Mesh mesh)
    {
        var (a, b, c, d) = Corners;
        mesh.AddVertex(Vector2.Lerp(a, b, _revealed), Color.White);
        mesh.AddVertex(b, Color.White);
        mesh.AddVertex(Vector2.Lerp(c, d, _revealed), Color.White);
        mesh.AddVertex(d, Color.White);
        mesh.AddTriangle(0, 1, 2);
        mesh.AddTriangle(2, 1, 3);
    }
}
