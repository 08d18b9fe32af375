using System.Runtime.InteropServices;

namespace Engine2D;

/// <summary>
/// Triangles in local units, in runs that share a texture. Whatever is drawn by more than one plain quad
/// (text, frames, charts, strokes) fills one of these when it changes; drawing only copies it.
/// </summary>
public sealed class Mesh
{
    private readonly List<Vertex> _vertices = [];
    private readonly List<ushort> _indices = [];
    private readonly List<MeshRun> _runs = [];

    public int VertexCount => _vertices.Count;

    /// <summary>The corners, which may be changed in place after the mesh was built.</summary>
    public Span<Vertex> Vertices => CollectionsMarshal.AsSpan(_vertices);

    public ReadOnlySpan<ushort> Indices => CollectionsMarshal.AsSpan(_indices);

    public ReadOnlySpan<MeshRun> Runs => CollectionsMarshal.AsSpan(_runs);

    public void Clear()
    {
        _vertices.Clear();
        _indices.Clear();
        _runs.Clear();
    }

    /// <summary>The texture of the triangles that follow; none draws plain colour.</summary>
    public void Use(Texture? texture)
    {
        if (_runs.Count > 0 && _runs[^1].Texture == texture)
            return;

        _runs.Add(new MeshRun(texture, _indices.Count, 0));
    }

    public int AddVertex(Vector2 position, Color color, Vector2 uv = default)
    {
        _vertices.Add(new Vertex(position, color, uv));
        return _vertices.Count - 1;
    }

    public void AddTriangle(int a, int b, int c)
    {
        if (_runs.Count == 0)
            Use(null);

        _indices.Add((ushort)a);
        _indices.Add((ushort)b);
        _indices.Add((ushort)c);
        var run = _runs[^1];
        _runs[^1] = run with { IndexCount = run.IndexCount + 3 };
    }

    /// <summary>A rectangle with the part of the texture given in texture coordinates, (0, 0) being the picture's top left.</summary>
    public void AddQuad(Area area, Vector2 uvTopLeft, Vector2 uvBottomRight, Color color)
    {
        var first = AddVertex(new Vector2(area.Left, area.Top), color, uvTopLeft);
        AddVertex(new Vector2(area.Right, area.Top), color, new Vector2(uvBottomRight.X, uvTopLeft.Y));
        AddVertex(new Vector2(area.Left, area.Bottom), color, new Vector2(uvTopLeft.X, uvBottomRight.Y));
        AddVertex(new Vector2(area.Right, area.Bottom), color, uvBottomRight);
        AddTriangle(first, first + 1, first + 2);
        AddTriangle(first + 2, first + 1, first + 3);
    }
}

/// <summary>Consecutive triangles of a mesh with one texture.</summary>
public readonly record struct MeshRun(Texture? Texture, int FirstIndex, int IndexCount);
