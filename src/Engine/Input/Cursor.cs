namespace Engine2D;

/// <summary>The system cursor over the window. The window applies these settings once a frame.</summary>
public static class Cursor
{
    private static (Texture? Picture, Point Hotspot) _look;
    private static bool _isVisible = true;
    private static bool _isConfined;

    static Cursor() => Engine.OnReset(() => (_look, _isVisible, _isConfined, Target, HasChanged) = (default, true, false, null, true));

    public static bool IsVisible
    {
        get => _isVisible;
        set => Change(ref _isVisible, value);
    }

    /// <summary>True while the cursor can't leave the window.</summary>
    public static bool IsConfined
    {
        get => _isConfined;
        set => Change(ref _isConfined, value);
    }

    /// <summary>The cursor's image; null for the system's arrow.</summary>
    public static Texture? Picture => _look.Picture;

    /// <summary>The pixel of the image that points, from its top left corner.</summary>
    public static Point Hotspot => _look.Hotspot;

    /// <summary>The position to move the cursor to, in pixels from the bottom left corner of the window.</summary>
    internal static Vector2? Target { get; set; }

    internal static bool HasChanged { get; set; } = true;

    public static void SetPicture(Texture? picture, Point hotspot = default) => Change(ref _look, (picture, hotspot));

    private static void Change<T>(ref T field, T value)
    {
        HasChanged |= !EqualityComparer<T>.Default.Equals(field, value);
        field = value;
    }
}
