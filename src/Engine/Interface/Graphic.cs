namespace Engine2D;

/// <summary>
/// Anything that an interface object shows. It fills its mesh when it changed, never while nothing happens,
/// and keeps the pointer from what lies behind it.
/// </summary>
public abstract class Graphic : Component
{
    [Authored] private Color _color = Color.White;
    [Authored] private Material? _material;
    [Authored] private bool _blocksPointer = true;
    [Authored] private Padding _hitPadding;

    private readonly Mesh _mesh = new();
    private bool _isDirty = true;
    private int _placementVersion = -1;
    private Area _builtArea;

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

    /// <summary>How it is coloured beyond its own colour; none is the default.</summary>
    public Material? Material
    {
        get => _material;
        set => _material = value;
    }

    /// <summary>False to let the pointer reach what lies behind.</summary>
    public bool BlocksPointer
    {
        get => _blocksPointer;
        set => _blocksPointer = value;
    }

    /// <summary>How much smaller than the rectangle the part is that answers the pointer; negative values widen it.</summary>
    public Padding HitPadding
    {
        get => _hitPadding;
        set => _hitPadding = value;
    }

    /// <summary>The canvas that shows the graphic.</summary>
    public Canvas? Canvas => this.GetAbove<Canvas>();

    /// <summary>Asks for a new mesh before the next drawing.</summary>
    public void SetDirty() => _isDirty = true;

    /// <summary>The triangles in local units of the rectangle, rebuilt if something changed.</summary>
    public Mesh GetMesh()
    {
        FollowRect();
        if (!_isDirty)
            return _mesh;

        _isDirty = false;
        _mesh.Clear();
        BuildMesh(_mesh);
        return _mesh;
    }

    /// <summary>True when the pointer touches the graphic at a local point of its rectangle.</summary>
    public virtual bool IsHit(Vector2 localPoint) => _hitPadding.Shrink(Rect.Area).Contains(localPoint);

    protected abstract void BuildMesh(Mesh mesh);

    private void FollowRect()
    {
        var rect = Rect;
        if (_placementVersion == rect.Version)
            return;

        _ = rect.Matrix;
        _placementVersion = rect.Version;
        if (_builtArea == rect.Area)
            return;

        _builtArea = rect.Area;
        _isDirty = true;
    }
}
