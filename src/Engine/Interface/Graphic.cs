namespace Engine2D;

/// <summary>Anything that an interface object shows. It fills its mesh when it changed, never while nothing happens.</summary>
public abstract class Graphic : Component
{
    private readonly Mesh _mesh = new();
    private Color _color = Color.White;
    private bool _isDirty = true;

    /// <summary>Multiplied into everything that the graphic shows.</summary>
    public Color Color
    {
        get => _color;
        set
        {
            if (_color == value)
                return;

            _color = value;
            SetDirty();
        }
    }

    /// <summary>Asks for a new mesh before the next drawing.</summary>
    public void SetDirty() => _isDirty = true;

    /// <summary>The triangles in local units of the rectangle, rebuilt if something changed.</summary>
    public Mesh GetMesh()
    {
        if (!_isDirty)
            return _mesh;

        _isDirty = false;
        _mesh.Clear();
        BuildMesh(_mesh);
        return _mesh;
    }

    protected abstract void BuildMesh(Mesh mesh);
}
