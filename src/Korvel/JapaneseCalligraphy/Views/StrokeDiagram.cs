using System.Runtime.CompilerServices;

namespace JapaneseCalligraphy;

/// <summary>A static drawing of a character or digraph, in which one stroke can be highlighted.</summary>
public sealed class StrokeDiagram : Graphic
{
    /// <summary>The part of the square that each half of a pair takes; their empty margins overlap.</summary>
    private const float PairSize = 0.56f;

    private static readonly ConditionalWeakTable<VectorPath, Mesh> Shapes = [];

    [Authored] private Color _earlierColor = Color.Black;
    [Authored] private Color _currentColor = Color.Red;
    [Authored] private Color _laterColor = Color.Gray;

    private CharacterStrokes?[] _characters = [];
    private int _current;

    /// <summary>The area of one of <paramref name="count"/> characters within the unit square.</summary>
    public static Area CellOf(int index, int count) => count < 2
        ? new Area(Vector2.Zero, Vector2.One)
        : new Area(new Vector2(index * (1 - PairSize), (1 - PairSize) / 2), new Vector2(PairSize));

    /// <param name="current">The highlighted stroke, counted across all characters; -1 shows all strokes as not yet drawn.</param>
    public void Show(CharacterStrokes?[] characters, int current)
    {
        (_characters, _current) = (characters, current);
        SetDirty();
    }

    public override bool IsHit(Vector2 localPoint) => false;

    /// <summary>Later strokes are added first, so that they are drawn behind.</summary>
    protected override void BuildMesh(Mesh mesh)
    {
        AddStrokes(mesh, _current + 1, int.MaxValue, _laterColor);
        AddStrokes(mesh, 0, _current - 1, _earlierColor);
        AddStrokes(mesh, _current, _current, _currentColor);
    }

    private void AddStrokes(Mesh mesh, int first, int last, Color color)
    {
        var (area, number) = (Rect.Area, 0);
        for (var i = 0; i < _characters.Length; i++)
        {
            var cell = CellOf(i, _characters.Length);
            var topLeft = area.Min + new Vector2(cell.Left, cell.Top) * area.Size;
            foreach (var path in _characters[i]?.Paths ?? [])
            {
                if (number >= first && number <= last)
                    AddStroke(mesh, Shapes.GetValue(path, Fill), topLeft, cell.Size * area.Size / CharacterStrokes.BoxSize, color);
                number++;
            }
        }
    }

    private static Mesh Fill(VectorPath path)
    {
        var shape = new Mesh();
        path.Fill(shape, Color.White);
        return shape;
    }

    /// <summary>The shape's vertices are in outline order. A one-pixel transparent fringe is added around them for antialiasing.</summary>
    private void AddStroke(Mesh mesh, Mesh shape, Vector2 origin, Vector2 scale, Color color)
    {
        var corners = shape.Vertices;
        var (first, rim) = (mesh.VertexCount, Turning(corners) / (Canvas?.Scale ?? 1) / 2);
        for (var i = 0; i < corners.Length; i++)
        {
            var along = corners[(i + 1) % corners.Length].Position - corners[(i + corners.Length - 1) % corners.Length].Position;
            var outwards = along == Vector2.Zero ? along : Vector2.Normalize(new Vector2(along.Y, -along.X)) * rim;
            var place = origin + corners[i].Position * scale;
            mesh.AddVertex(place - outwards / 2, color);
            mesh.AddVertex(place + outwards * 1.5f, color with { A = 0 });
        }

        for (var i = 0; i < corners.Length; i++)
        {
            var (here, next) = (first + 2 * i, first + 2 * ((i + 1) % corners.Length));
            mesh.AddTriangle(here, here + 1, next);
            mesh.AddTriangle(next, here + 1, next + 1);
        }

        for (var i = 0; i < shape.Indices.Length; i += 3)
            mesh.AddTriangle(first + 2 * shape.Indices[i], first + 2 * shape.Indices[i + 1], first + 2 * shape.Indices[i + 2]);
    }

    /// <summary>1 for an outline that runs anticlockwise, -1 for one that runs clockwise.</summary>
    private static float Turning(ReadOnlySpan<Vertex> corners)
    {
        var area = 0f;
        for (var i = 0; i < corners.Length; i++)
        {
            var (a, b) = (corners[i].Position, corners[(i + 1) % corners.Length].Position);
            area += a.X * b.Y - a.Y * b.X;
        }

        return Math.Sign(area);
    }
}
