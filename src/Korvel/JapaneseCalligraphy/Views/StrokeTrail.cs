namespace JapaneseCalligraphy;

/// <summary>
/// The part of a stroke that the brush has already drawn, shown in front of the stroke's masks. Without it, where a stroke crosses
/// itself, the masks of the second passage would hide the first.
/// </summary>
public sealed class StrokeTrail : MeshRenderer
{
    /// <summary>A little more than the width of a stroke, in the units of the stroke data.</summary>
    private const float Width = 72;

    /// <summary>More vertices than the longest stroke takes, cut along its masks.</summary>
    private const int MostVertices = 2048;

    private readonly Mesh _shape = new();
    private StrokeMask[] _masks = [];

    /// <summary>Begins to follow the masks of a stroke; no masks show nothing.</summary>
    public void Follow(VectorPath? path, StrokeMask[] masks)
    {
        _shape.Clear();
        if (path != null)
        {
            _shape.Reserve(MostVertices);
            path.Fill(_shape, Color.White);
        }

        _masks = masks;
        Refresh();
    }

    /// <summary>Call it after the masks have moved.</summary>
    public void Refresh() => SetDirty();

    protected override void BuildMesh(Mesh mesh)
    {
        if (_masks.Length > 0)
            mesh.Reserve(MostVertices);
        foreach (var mask in _masks)
        {
            if (mask.Revealed == 0)
                continue;

            var (a, b, c, d) = mask.Corners;
            ((a, c), (b, d)) = (Narrow(a, c), Narrow(b, d));
            (b, d) = (Vector2.Lerp(a, b, mask.Revealed), Vector2.Lerp(c, d, mask.Revealed));
            AddShapeWithin(a, b, c, mesh);
            AddShapeWithin(c, b, d, mesh);
        }
    }

    private static (Vector2, Vector2) Narrow(Vector2 left, Vector2 right)
    {
        var middle = (left + right) / 2;
        var side = left == right ? Vector2.Zero : Vector2.Normalize(left - right) * Width / 2;
        return (middle + side, middle - side);
    }

    /// <summary>Adds the part of the stroke that lies within a triangle.</summary>
    private void AddShapeWithin(Vector2 a, Vector2 b, Vector2 c, Mesh mesh)
    {
        if (IsLeft(a, b, c) < 0)
            (b, c) = (c, b);

        // Each of the three edges can add one corner to a triangle.
        Span<Vector2> piece = stackalloc Vector2[6];
        for (var i = 0; i < _shape.Indices.Length; i += 3)
        {
            for (var k = 0; k < 3; k++)
                piece[k] = _shape.Vertices[_shape.Indices[i + k]].Position;

            var count = Cut(Cut(Cut(3, piece, a, b), piece, b, c), piece, c, a);
            if (count < 3)
                continue;

            var first = mesh.AddVertex(piece[0], Color.White);
            for (var k = 1; k < count; k++)
                mesh.AddVertex(piece[k], Color.White);
            for (var k = 1; k < count - 1; k++)
                mesh.AddTriangle(first, first + k, first + k + 1);
        }
    }

    /// <summary>Keeps what lies left of the line from a to b, and returns its number of corners.</summary>
    private static int Cut(int count, Span<Vector2> piece, Vector2 a, Vector2 b)
    {
        Span<Vector2> old = stackalloc Vector2[6];
        piece[..count].CopyTo(old);
        var kept = 0;
        for (var i = 0; i < count; i++)
        {
            var (from, to) = (old[i], old[(i + 1) % count]);
            var (before, after) = (IsLeft(a, b, from), IsLeft(a, b, to));
            if (before >= 0)
                piece[kept++] = from;
            if (before > 0 && after < 0 || before < 0 && after > 0)
                piece[kept++] = Vector2.Lerp(from, to, before / (before - after));
        }

        return kept;
    }

    /// <summary>Positive for a point left of the line from a to b, negative right of it.</summary>
    private static float IsLeft(Vector2 a, Vector2 b, Vector2 point) => (b.X - a.X) * (point.Y - a.Y) - (b.Y - a.Y) * (point.X - a.X);
}
