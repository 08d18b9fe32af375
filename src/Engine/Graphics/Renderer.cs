using System.Numerics;

namespace Engine2D;

/// <summary>Base of everything that a camera draws, with its sorting and colour.</summary>
public abstract class Renderer : Component
{
    [Authored] private SortingLayer _layer = SortingLayer.World;
    [Authored] private int _order;
    [Authored] private float _raised;
    [Authored] private Color _color = Color.White;
    [Authored] private Material? _material;

    private Area _localArea;
    private int _knownPlacement = -1;
    private bool _isDirty = true;

    public SortingLayer Layer
    {
        get => _layer;
        set
        {
            _layer = value;
            _knownPlacement = -1;
        }
    }

    /// <summary>Within the layer, higher orders are drawn over lower ones.</summary>
    public int Order
    {
        get => _order;
        set
        {
            _order = value;
            _knownPlacement = -1;
        }
    }

    /// <summary>How many units the object is raised above the base line by which it sorts.</summary>
    public float Raised
    {
        get => _raised;
        set
        {
            _raised = value;
            _knownPlacement = -1;
        }
    }

    /// <summary>Multiplied into everything that is shown.</summary>
    public Color Color
    {
        get => _color;
        set => _color = value;
    }

    /// <summary>Null uses the default material.</summary>
    public Material? Material
    {
        get => _material;
        set => _material = value;
    }

    /// <summary>The part of the world that it covered when it was last drawn.</summary>
    public Area Area { get; private set; }

    internal SortingKey Key { get; private set; }

    /// <summary>Updates the sorting key and the area; true if the key changed.</summary>
    internal bool Refresh(int place)
    {
        var transform = Transform;
        if (_isDirty)
        {
            _isDirty = false;
            _localArea = Build();
        }
        else if (_knownPlacement == transform.Version && Key.Place == place)
            return false;

        var matrix = transform.Matrix;
        _knownPlacement = transform.Version;
        Area = Cover(_localArea, matrix);
        var key = new SortingKey(_layer, _order, transform.Depth, matrix.M32 - _raised, place);
        if (key == Key)
            return false;

        Key = key;
        return true;
    }

    internal abstract void Draw(Batch batch, in View view);

    /// <summary>Builds the shape and returns its bounds, both in local units. Runs only after <see cref="SetDirty"/>.</summary>
    internal abstract Area Build();

    /// <summary>Requests a rebuild before the next draw.</summary>
    protected void SetDirty() => _isDirty = true;

    /// <summary>The axis-aligned bounding box of a transformed local rectangle.</summary>
    private protected static Area Cover(Area area, in Matrix3x2 matrix)
    {
        var center = Transform.Apply(matrix, area.Center);
        var half = area.Size / 2;
        var reach = new Vector2(
            half.X * MathF.Abs(matrix.M11) + half.Y * MathF.Abs(matrix.M21),
            half.X * MathF.Abs(matrix.M12) + half.Y * MathF.Abs(matrix.M22));
        return new Area(center - reach, reach * 2);
    }
}
