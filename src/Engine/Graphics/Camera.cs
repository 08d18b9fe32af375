namespace Engine2D;

/// <summary>
/// An orthographic camera. On the screen it is pixel-perfect: each art pixel is a square of <see cref="PixelSize"/> window
/// pixels, and the camera moves in whole pixels.
/// </summary>
public sealed class Camera : Component
{
    /// <summary>Pixels of world art in one unit.</summary>
    public const int PixelsPerUnit = 16;

    private static readonly List<Camera> ByDepth = [];

    [Authored] private float _size;
    [Authored] private int _depth;
    [Authored] private LayerMask _layers = LayerMask.Everything;
    [Authored] private Color _background = new(20, 12, 28);
    [Authored] private bool _isLit = true;
    [Authored] private bool _overwrites;

    /// <summary>The camera through which the player sees the world: the one with the lowest depth that draws to the screen.</summary>
    public static Camera? Main
    {
        get
        {
            foreach (var camera in ByDepth)
                if (camera.Target == null)
                    return camera;

            return null;
        }
    }

    /// <summary>
    /// Half the height of the view in units; 0 gives the default scale. On the screen it snaps to the nearest pixel-perfect size,
    /// which the getter returns.
    /// </summary>
    public float Size
    {
        get => PictureSize.Y / Scale / PixelSize / 2;
        set => _size = value;
    }

    /// <summary>The view's width divided by its height.</summary>
    public float Aspect => PictureSize.X / PictureSize.Y;

    /// <summary>Cameras of a higher depth draw over the others.</summary>
    public int Depth
    {
        get => _depth;
        set
        {
            _depth = value;
            if (ByDepth.Remove(this))
                OnEnabled();
        }
    }

    /// <summary>Only objects of these layers are shown.</summary>
    public LayerMask Layers
    {
        get => _layers;
        set => _layers = value;
    }

    /// <summary>Fills the view behind everything; where it is transparent, cameras of a lower depth show through.</summary>
    public Color Background
    {
        get => _background;
        set => _background = value;
    }

    /// <summary>False to ignore the lights of the scene.</summary>
    public bool IsLit => _isLit;

    /// <summary>True to draw without blending, so that transparent pixels erase what is behind them.</summary>
    public bool Overwrites => _overwrites;

    /// <summary>The texture to render into instead of the screen.</summary>
    public RenderTexture? Target { get; set; }

    /// <summary>The size of one world art pixel, in screen pixels.</summary>
    public int PixelSize => Target != null ? 1
        : _size <= 0 ? Screen.WorldScale
        : Math.Max(1, (int)MathF.Round(Screen.Height / (_size * 2 * PixelsPerUnit)));

    /// <summary>The visible part of the world.</summary>
    public Area Area => Area.Between(ToWorld(Vector2.Zero), ToWorld(PictureSize));

    internal static IReadOnlyList<Camera> Running => ByDepth;

    /// <summary>The rendered view, in art pixels. It extends past the screen's edges if the screen is not a whole number of them.</summary>
    internal View View
    {
        get
        {
            var (size, corner) = (PictureSize / PixelSize, Transform.Position * Scale);
            if (Target != null)
                return new View(corner - size / 2, size.ToPoint(), Scale, OnWholePixels: false);

            size = Vector2.Ceiling(size);
            corner = new Vector2(View.Round(corner.X), View.Round(corner.Y)) - Vector2.Floor(size / 2);
            return new View(corner, size.ToPoint(), Scale, OnWholePixels: true);
        }
    }

    /// <summary>The screen position of the rendered view's lower left corner.</summary>
    internal Vector2 Margin => Vector2.Floor((PictureSize - View.Size.ToVector2() * PixelSize) / 2);

    private Vector2 PictureSize => Target == null ? Screen.Size : new Vector2(Target.Width, Target.Height);

    /// <summary>Rendered pixels per unit.</summary>
    private float Scale => Target == null || _size <= 0 ? PixelsPerUnit : Target.Height / _size / 2;

    /// <summary>The world point at a point of the screen, measured from its lower left.</summary>
    public Vector2 ToWorld(Vector2 screenPoint)
    {
        var view = View;
        return ((screenPoint - Margin) / PixelSize + view.Corner) / view.Scale;
    }

    public Vector2 ToScreen(Vector2 worldPoint)
    {
        var view = View;
        return (worldPoint * view.Scale - view.Corner) * PixelSize + Margin;
    }

    /// <summary>From (0, 0) at the lower left of the view to (1, 1).</summary>
    public Vector2 ToViewport(Vector2 worldPoint) => ToScreen(worldPoint) / PictureSize;

    public bool Sees(Vector2 worldPoint) => ToViewport(worldPoint) is { X: >= 0 and <= 1, Y: >= 0 and <= 1 };

    protected override void OnEnabled()
    {
        var place = ByDepth.FindLastIndex(camera => camera._depth <= _depth) + 1;
        ByDepth.Insert(place, this);
    }

    protected override void OnDisabled() => ByDepth.Remove(this);
}
