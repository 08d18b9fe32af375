namespace Engine2D;

/// <summary>How a material's colours are applied.</summary>
public enum MaterialKind
{
    /// <summary>The texture is multiplied by "_Color".</summary>
    Tint,

    /// <summary>Black in the texture becomes "_Color1", white "_Color2", and greys are interpolated.</summary>
    TwoColors,

    /// <summary>The whole shape is blended towards "_Color" by that colour's alpha: a flash, or a silhouette.</summary>
    Fill,

    /// <summary>From "_Color1" at the left to "_Color2" at the right.</summary>
    Gradient,

    /// <summary>"_ColorA" and "_ColorB" in the upper corners, "_ColorC" and "_ColorD" in the lower ones.</summary>
    Corners,
}

/// <summary>A shared asset that says how a sprite is coloured: its kind, its named colours and whether lights affect it.</summary>
public sealed class Material : DataAsset
{
    [Authored] private MaterialKind _kind;
    [Authored] private Dictionary<string, Color> _colors = [];
    [Authored] private bool _lit = true;

    private readonly Dictionary<string, Color> _changed = [];
    private MaterialColors? _ready;

    public Material() { }

    public Material(MaterialKind kind, bool lit = true) => (_kind, _lit) = (kind, lit);

    public MaterialKind Kind => _kind;

    public bool IsLit => _lit;

    /// <summary>The main colour.</summary>
    public Color Color => GetColor("_Color");

    internal bool IsGradient => _kind is MaterialKind.Gradient or MaterialKind.Corners;

    internal MaterialColors Colors => _ready ??= Prepare();

    /// <summary>A colour by its name, such as "_Color2"; white when the material has none of that name.</summary>
    public Color GetColor(string name) =>
        _changed.TryGetValue(name, out var color) ? color : _colors.GetValueOrDefault(name, Color.White);

    /// <summary>Changes a colour for everything that uses the material, until the engine is reset.</summary>
    public void SetColor(string name, Color color)
    {
        _changed[name] = color;
        _ready = null;
    }

    protected override void OnUnloaded()
    {
        _changed.Clear();
        _ready = null;
    }

    /// <summary>Copies a mesh with the gradient as its vertex colours.</summary>
    internal void Paint(Mesh mesh, Mesh into)
    {
        into.Clear();
        if (_kind == MaterialKind.Gradient)
        {
            Paint(mesh, into, GetColor("_Color1"), GetColor("_Color2"), fades: false);
            return;
        }

        // Four colours only blend smoothly as two layers: the bottom colours are drawn over the top ones and fade out upwards.
        Paint(mesh, into, GetColor("_ColorA"), GetColor("_ColorB"), fades: false);
        Paint(mesh, into, GetColor("_ColorC"), GetColor("_ColorD"), fades: true);
    }

    private static void Paint(Mesh mesh, Mesh into, Color left, Color right, bool fades)
    {
        var area = mesh.Area;

        foreach (ref readonly var run in mesh.Runs)
        {
            into.Use(run.Texture);
            var shift = into.VertexCount - run.FirstVertex;
            foreach (ref readonly var vertex in mesh.Vertices.Slice(run.FirstVertex, run.VertexCount))
            {
                var place = (vertex.Position - area.Min) / area.Size;
                var color = Shading.Multiply(vertex.Color, Color.Lerp(left, right, place.X));
                if (fades)
                    color.A = (byte)(color.A * (1 - place.Y));
                into.AddVertex(vertex.Position, color, vertex.Uv);
            }

            into.AddIndices(mesh.Indices.Slice(run.FirstIndex, run.IndexCount), shift);
        }
    }

    private MaterialColors Prepare()
    {
        var lit = (byte)(_lit ? 255 : 0);
        switch (_kind)
        {
            case MaterialKind.TwoColors:
                return new MaterialColors(GetColor("_Color2"), GetColor("_Color1"), default, lit);
            case MaterialKind.Fill:
                var fill = Color;
                var rest = (byte)(255 - fill.A);
                return new MaterialColors(new Color(rest, rest, rest, (byte)255), default, Color.FromNonPremultiplied(fill.R, fill.G, fill.B, fill.A), lit);
            default:
                return new MaterialColors(Color, default, default, lit);
        }
    }
}
