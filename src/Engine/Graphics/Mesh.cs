using System.Runtime.InteropServices;

namespace Engine2D;

/// <summary>
/// Triangles in local units, in runs that share a texture. Anything more complex than one quad (text, frames, charts, strokes)
/// rebuilds its mesh when it changes; drawing only copies it.
/// </summary>
public sealed class Mesh
{
    /// <summary>A run is drawn in one call with 16-bit indices, so a longer mesh continues in a new run.</summary>
    private const int LongestRun = 60000;

    private readonly List<Vertex> _vertices = [];
    private readonly List<ushort> _indices = [];
    private readonly List<MeshRun> _runs = [];

    public int VertexCount => _vertices.Count;

    /// <summary>The vertices, which may be changed in place after the mesh is built.</summary>
    public Span<Vertex> Vertices => CollectionsMarshal.AsSpan(_vertices);

    public ReadOnlySpan<ushort> Indices => CollectionsMarshal.AsSpan(_indices);

    public ReadOnlySpan<MeshRun> Runs => CollectionsMarshal.AsSpan(_runs);

    /// <summary>The axis-aligned bounding box of all vertices.</summary>
    public Area Area
    {
        get
        {
            if (_vertices.Count == 0)
                return default;

            var (min, max) = (_vertices[0].Position, _vertices[0].Position);
            foreach (ref readonly var vertex in Vertices)
                (min, max) = (Vector2.Min(min, vertex.Position), Vector2.Max(max, vertex.Position));
            return Area.Between(min, max);
        }
    }

    public void Clear()
    {
        _vertices.Clear();
        _indices.Clear();
        _runs.Clear();
    }

    /// <summary>Makes room for so many vertices, so that a mesh which grows from frame to frame takes no memory on its way.</summary>
    public void Reserve(int vertices)
    {
        _vertices.EnsureCapacity(vertices);
        _indices.EnsureCapacity(vertices * 3);
    }

    /// <summary>Sets the texture of the vertices and triangles added next; null draws plain colour.</summary>
    public void Use(Texture? texture)
    {
        if (_runs.Count == 0 || _runs[^1].Texture != texture || _runs[^1].VertexCount >= LongestRun)
            _runs.Add(new MeshRun(texture, _indices.Count, 0, _vertices.Count, 0));
    }

    /// <summary>Adds a vertex for the current texture and returns its index.</summary>
    public int AddVertex(Vector2 position, Color color, Vector2 uv = default)
    {
        if (_runs.Count == 0)
            Use(null);

        _vertices.Add(new Vertex(position, color, uv));
        CollectionsMarshal.AsSpan(_runs)[^1].VertexCount++;
        return _vertices.Count - 1;
    }

    /// <summary>Adds a triangle between vertices that were added since the last change of texture.</summary>
    public void AddTriangle(int a, int b, int c)
    {
        _indices.Add((ushort)a);
        _indices.Add((ushort)b);
        _indices.Add((ushort)c);
        CollectionsMarshal.AsSpan(_runs)[^1].IndexCount += 3;
    }

    /// <summary>Adds the indices of another mesh, offset by <paramref name="shift"/>.</summary>
    internal void AddIndices(ReadOnlySpan<ushort> indices, int shift)
    {
        foreach (var index in indices)
            _indices.Add((ushort)(index + shift));
        CollectionsMarshal.AsSpan(_runs)[^1].IndexCount += indices.Length;
    }

    /// <summary>Adds a textured rectangle. The texture coordinate (0, 0) is the top left.</summary>
    public void AddQuad(Area area, Vector2 uvTopLeft, Vector2 uvBottomRight, Color color)
    {
        var first = AddVertex(new Vector2(area.Left, area.Top), color, uvTopLeft);
        AddVertex(new Vector2(area.Right, area.Top), color, new Vector2(uvBottomRight.X, uvTopLeft.Y));
        AddVertex(new Vector2(area.Left, area.Bottom), color, new Vector2(uvTopLeft.X, uvBottomRight.Y));
        AddVertex(new Vector2(area.Right, area.Bottom), color, uvBottomRight);
        AddTriangle(first, first + 1, first + 2);
        AddTriangle(first + 2, first + 1, first + 3);
    }

    /// <summary>A rectangle of plain colour.</summary>
    public void AddQuad(Area area, Color color)
    {
        Use(null);
        AddQuad(area, Vector2.Zero, Vector2.Zero, color);
    }
}

/// <summary>Consecutive vertices and triangles of a mesh with one texture.</summary>
public record struct MeshRun(Texture? Texture, int FirstIndex, int IndexCount, int FirstVertex, int VertexCount);
