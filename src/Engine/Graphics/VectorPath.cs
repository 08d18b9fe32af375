using System.Globalization;

namespace Engine2D;

/// <summary>
/// A vector shape: outlines of lines, curves and arcs, as in SVG path data. Its y points down, as in SVG; when filled, a point
/// (x, y) is drawn at (x, -y).
/// </summary>
public sealed class VectorPath
{
    /// <summary>The number of line segments that approximate one curve.</summary>
    private const int CurvePieces = 8;

    /// <summary>Every outline as a chain of points; the last one is joined to the first.</summary>
    private readonly List<List<Vector2>> _outlines = [];

    /// <summary>The triangles of the shape, since the same path is often shown in several places; null after a change.</summary>
    private Mesh? _triangles;

    private Vector2 _at;

    public static VectorPath Parse(string data) => new PathReader(data).Read();

    /// <summary>Begins a new outline.</summary>
    public void MoveTo(Vector2 point)
    {
        _outlines.Add([point]);
        (_at, _triangles) = (point, null);
    }

    public void LineTo(Vector2 point)
    {
        if (_outlines.Count == 0)
            _outlines.Add([_at]);
        _outlines[^1].Add(point);
        (_at, _triangles) = (point, null);
    }

    /// <summary>Adds a cubic Bézier curve with two control points.</summary>
    public void CurveTo(Vector2 firstHandle, Vector2 secondHandle, Vector2 point)
    {
        var from = _at;
        for (var i = 1; i < CurvePieces; i++)
        {
            var t = i / (float)CurvePieces;
            var rest = 1 - t;
            LineTo(rest * rest * rest * from + 3 * rest * rest * t * firstHandle + 3 * rest * t * t * secondHandle + t * t * t * point);
        }

        LineTo(point);
    }

    /// <summary>Adds an arc of an ellipse rotated by <paramref name="degrees"/>. The two flags select one of the four possible arcs.</summary>
    public void ArcTo(Vector2 radius, float degrees, bool isLarge, bool isClockwise, Vector2 point)
    {
        radius = new Vector2(MathF.Abs(radius.X), MathF.Abs(radius.Y));
        if (radius.X == 0 || radius.Y == 0 || point == _at)
        {
            LineTo(point);
            return;
        }

        // Scaled by the radii and unrotated, the ellipse is a unit circle whose centre lies beside the chord.
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        var half = (_at - point) / 2;
        var chord = new Vector2(half.X * cos + half.Y * sin, half.Y * cos - half.X * sin) / radius;
        var length = chord.Length();
        if (length > 1)
            (radius, chord, length) = (radius * length, chord / length, 1);

        var away = MathF.Sqrt(Math.Max(0, 1 / (length * length) - 1)) * (isLarge == isClockwise ? -1 : 1);
        var center = new Vector2(chord.Y, -chord.X) * away;
        var from = MathF.Atan2(chord.Y - center.Y, chord.X - center.X);
        var turn = MathF.Atan2(-chord.Y - center.Y, -chord.X - center.X) - from;
        if (isClockwise && turn < 0)
            turn += MathF.Tau;
        else if (!isClockwise && turn > 0)
            turn -= MathF.Tau;

        var middle = (_at + point) / 2;
        var pieces = (int)MathF.Ceiling(MathF.Abs(turn) / (MathF.PI / 2) * CurvePieces);
        for (var i = 1; i < pieces; i++)
        {
            var (y, x) = MathF.SinCos(from + turn * i / pieces);
            var place = (new Vector2(x, y) + center) * radius;
            LineTo(middle + new Vector2(place.X * cos - place.Y * sin, place.X * sin + place.Y * cos));
        }

        LineTo(point);
    }

    /// <summary>Goes back to where the outline began.</summary>
    public void Close()
    {
        if (_outlines.Count > 0)
            _at = _outlines[^1][0];
    }

    /// <summary>Adds the filled shape to a mesh.</summary>
    public void Fill(Mesh mesh, Color color)
    {
        _triangles ??= FindTriangles();
        var shift = mesh.VertexCount;
        mesh.Use(null);
        foreach (ref readonly var vertex in _triangles.Vertices)
            mesh.AddVertex(vertex.Position, color);
        mesh.AddIndices(_triangles.Indices, shift);
    }

    private Mesh FindTriangles()
    {
        var triangles = new Mesh();
        foreach (var outline in _outlines)
            Triangles.Fill(outline, triangles, Color.White);
        return triangles;
    }

    /// <summary>Parses SVG path data. Lower-case commands are relative to the current point.</summary>
    private ref struct PathReader(string data)
    {
        private readonly VectorPath _path = new();
        private readonly string _data = data;
        private int _place;
        private Vector2 _origin;

        public VectorPath Read()
        {
            var command = '\0';
            var (last, handle) = ('\0', Vector2.Zero);
            while (SkipGaps())
            {
                if (char.IsLetter(_data[_place]))
                    command = _data[_place++];
                else if (command is '\0' or 'Z' or 'z')
                    throw Fault();

                _origin = char.IsLower(command) ? _path._at : Vector2.Zero;
                var mirrored = 2 * _path._at - handle;
                var kind = char.ToUpperInvariant(command);
                switch (kind)
                {
                    case 'M':
                        _path.MoveTo(Point());
                        command = command == 'M' ? 'L' : 'l';
                        break;
                    case 'L':
                        _path.LineTo(Point());
                        break;
                    case 'H':
                        _path.LineTo(new Vector2(_origin.X + Number(), _path._at.Y));
                        break;
                    case 'V':
                        _path.LineTo(new Vector2(_path._at.X, _origin.Y + Number()));
                        break;
                    case 'C':
                        var first = Point();
                        _path.CurveTo(first, handle = Point(), Point());
                        break;
                    case 'S':
                        first = last is 'C' or 'S' ? mirrored : _path._at;
                        _path.CurveTo(first, handle = Point(), Point());
                        break;
                    case 'Q':
                        Quadratic(handle = Point(), Point());
                        break;
                    case 'T':
                        Quadratic(handle = last is 'Q' or 'T' ? mirrored : _path._at, Point());
                        break;
                    case 'A':
                        _path.ArcTo(new Vector2(Number(), Number()), Number(), Flag(), Flag(), Point());
                        break;
                    case 'Z':
                        _path.Close();
                        break;
                    default:
                        _place--;
                        throw Fault();
                }

                last = kind;
            }

            return _path;
        }

        private readonly void Quadratic(Vector2 handle, Vector2 point) =>
            _path.CurveTo(Vector2.Lerp(_path._at, handle, 2 / 3f), Vector2.Lerp(point, handle, 2 / 3f), point);

        private Vector2 Point() => _origin + new Vector2(Number(), Number());

        /// <summary>Flags are single digits and need no separator after them.</summary>
        private bool Flag() => SkipGaps() && _data[_place] is '0' or '1' ? _data[_place++] == '1' : throw Fault();

        private float Number()
        {
            SkipGaps();
            var start = _place;
            if (Has("+-"))
                _place++;
            SkipDigits();
            if (Has("."))
                _place++;
            SkipDigits();
            if (Has("eE"))
            {
                _place++;
                if (Has("+-"))
                    _place++;
                SkipDigits();
            }

            if (float.TryParse(_data.AsSpan(start, _place - start), NumberStyles.Float, CultureInfo.InvariantCulture, out var number))
                return number;

            _place = start;
            throw Fault();
        }

        private readonly bool Has(string characters) => _place < _data.Length && characters.Contains(_data[_place]);

        private void SkipDigits()
        {
            while (_place < _data.Length && char.IsAsciiDigit(_data[_place]))
                _place++;
        }

        /// <summary>Skips separators; false at the end of the data.</summary>
        private bool SkipGaps()
        {
            while (_place < _data.Length && (char.IsWhiteSpace(_data[_place]) || _data[_place] == ','))
                _place++;
            return _place < _data.Length;
        }

        private readonly FormatException Fault() =>
            new($"The path \"{(_data.Length > 40 ? _data[..40] + "…" : _data)}\" can't be read from its character {_place + 1} on.");
    }
}
