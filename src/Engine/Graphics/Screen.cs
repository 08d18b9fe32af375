namespace Engine2D;

/// <summary>
/// The size and display settings of the screen. Changes apply from the next frame, or from the first if they are made before the
/// window opens.
/// </summary>
public static class Screen
{
    /// <summary>In a smaller window, parts of the screens would be cut off.</summary>
    public static readonly Point SmallestSize = new(640, 360);

    private static Point _size;
    private static bool _isFullScreen;
    private static bool _hasChanged;

    static Screen()
    {
        Engine.OnReset(Reset);
        Reset();
    }

    /// <summary>In pixels, like the height.</summary>
    public static int Width => _size.X;

    public static int Height => _size.Y;

    public static Vector2 Size => _size.ToVector2();

    /// <summary>The size of one world art pixel, in screen pixels.</summary>
    public static int WorldScale => Math.Max(2, Math.Min(Width / 320, Height / 180));

    /// <summary>The scale of interface art, always half that of the world. Between whole numbers it is drawn with smooth edges.</summary>
    public static float InterfaceScale => WorldScale / 2f;

    internal static bool IsInterfaceSmooth => WorldScale % 2 != 0;

    /// <summary>The display's supported resolutions, from the smallest to the largest.</summary>
    public static IReadOnlyList<Resolution> Resolutions { get; internal set; } = [];

    /// <summary>The current size, with the refresh rate at which the display runs.</summary>
    public static Resolution Resolution => new(Width, Height, RefreshRate);

    public static bool IsFullScreen
    {
        get => _isFullScreen;
        set
        {
            _hasChanged |= _isFullScreen != value;
            _isFullScreen = value;
        }
    }

    /// <summary>Frames per second; 0 uses vertical sync.</summary>
    public static int FrameRate { get; set; }

    internal static int RefreshRate { get; set; }

    /// <summary>The explicitly requested size; null uses the default.</summary>
    internal static Point? ChosenSize { get; private set; }

    /// <summary>Changes the size without changing the full-screen mode.</summary>
    public static void Resize(int width, int height)
    {
        var size = new Point(width, height);
        if (width <= 0 || height <= 0)
            throw new ArgumentException($"A screen can't have {width} x {height} pixels.");
        if (_size == size)
            return;

        ChosenSize = _size = size;
        _hasChanged = true;
    }

    /// <summary>Records the window's actual size.</summary>
    internal static void Follow(int width, int height) => _size = new Point(Math.Max(1, width), Math.Max(1, height));

    /// <summary>True once after the size or full screen was changed.</summary>
    internal static bool TakeChange()
    {
        var changed = _hasChanged;
        _hasChanged = false;
        return changed;
    }

    private static void Reset()
    {
        (_size, ChosenSize) = (new Point(1280, 720), null);
        (_isFullScreen, _hasChanged, FrameRate, RefreshRate) = (false, false, 0, 60);
        Resolutions = [new Resolution(1280, 720, RefreshRate), new Resolution(1920, 1080, RefreshRate)];
    }
}

/// <summary>A size that a display supports, in pixels, and its refresh rate.</summary>
public sealed record Resolution(int Width, int Height, int RefreshRate);
