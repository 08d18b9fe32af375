namespace Engine2D;

/// <summary>
/// Base of everything that an interface object draws. It rebuilds its mesh only after a change, and blocks the pointer from what
/// is behind it.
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

    /// <summary>Null uses the default material.</summary>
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

    /// <summary>Shrinks the area that receives pointer events; negative values enlarge it.</summary>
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
