namespace Engine2D;

/// <summary>
/// The rectangle of an interface object: anchored to its parent's rectangle, with its pivot as local origin.
/// Sizes follow the parent at once; there is no moment at which a rectangle is out of date.
/// </summary>
public sealed class RectTransform : Transform
{
    private Vector2 _anchorMin = new(0.5f, 0.5f);
    private Vector2 _anchorMax = new(0.5f, 0.5f);
    private Vector2 _pivot = new(0.5f, 0.5f);
    private Vector2 _anchoredPosition;
    private Vector2 _sizeDelta;

    internal RectTransform(SceneObject sceneObject) : base(sceneObject) { }

    /// <summary>Set when any rectangle changes size; read by <see cref="Layout"/>.</summary>
    internal static bool AnyResized { get; set; }

    /// <summary>The anchor of the lower left corner in the parent, from (0, 0) at its bottom left to (1, 1).</summary>
    public Vector2 AnchorMin
    {
        get => _anchorMin;
        set => Resize(ref _anchorMin, value);
    }

    public Vector2 AnchorMax
    {
        get => _anchorMax;
        set => Resize(ref _anchorMax, value);
    }

    public Vector2 Pivot
    {
        get => _pivot;
        set => Change(ref _pivot, value);
    }

    /// <summary>The pivot's distance from its anchor.</summary>
    public Vector2 AnchoredPosition
    {
        get => _anchoredPosition;
        set => Change(ref _anchoredPosition, value);
    }

    /// <summary>The size minus the distance between the anchors; equal to the size when both anchors coincide.</summary>
    public Vector2 SizeDelta
    {
        get => _sizeDelta;
        set => Resize(ref _sizeDelta, value);
    }

    public Vector2 Size
    {
        get => _sizeDelta + (_anchorMax - _anchorMin) * ParentSize;
        set => SizeDelta = value - (_anchorMax - _anchorMin) * ParentSize;
    }

    /// <summary>The rectangle around the local origin, in local units.</summary>
    public Area Area => new(-_pivot * Size, Size);

    public override Vector2 LocalPosition
    {
        get => AnchorPoint + _anchoredPosition;
        set => AnchoredPosition = value - AnchorPoint;
    }

    private Vector2 ParentSize => Parent is RectTransform parent ? parent.Size : Vector2.Zero;

    private Vector2 AnchorPoint
    {
        get
        {
            var anchor = _anchorMin + (_anchorMax - _anchorMin) * _pivot;
            return Parent is RectTransform parent ? parent.Area.Min + anchor * parent.Size : Vector2.Zero;
        }
    }

    /// <summary>True when the world point lies inside the rectangle.</summary>
    public bool Contains(Vector2 worldPoint) => Area.Contains(FromWorld(worldPoint));

    private void Resize(ref Vector2 field, Vector2 value)
    {
        AnyResized |= field != value;
        Change(ref field, value);
    }

    private void Change(ref Vector2 field, Vector2 value)
    {
        if (field == value)
            return;

        field = value;
        Invalidate();
    }
}
