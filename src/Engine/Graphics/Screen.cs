namespace Engine2D;

/// <summary>The size of the picture that the player sees, in pixels.</summary>
public static class Screen
{
    public static int Width { get; internal set; } = 1280;

    public static int Height { get; internal set; } = 720;

    public static Vector2 Size => new(Width, Height);

    /// <summary>The scale of interface art: one dot is so many pixels.</summary>
    public static int InterfaceScale => Math.Max(1, Math.Min(Width / 640, Height / 360));

    /// <summary>The scale of world art, always twice that of the interface.</summary>
    public static int WorldScale => InterfaceScale * 2;
}
