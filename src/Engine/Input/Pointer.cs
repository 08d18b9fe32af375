namespace Engine2D;

/// <summary>The current pointer: a mouse, a finger or the virtual mouse.</summary>
public static class Pointer
{
    /// <summary>The most recently used pointing device.</summary>
    public static PointingDevice Device { get; private set; } = null!;

    /// <summary>In pixels of the window, from its bottom left corner.</summary>
    public static Vector2 Position => Device.Position.Value;

    /// <summary>The left button or a finger.</summary>
    public static InputControl Primary => Device.Primary;

    /// <summary>Notches of the wheel in this frame, positive upwards and to the right.</summary>
    public static Vector2 Scroll => Device.Scroll.Value;

    /// <summary>True while the pointer is over an interface element; the world ignores such clicks.</summary>
    public static bool IsOverInterface { get; internal set; }

    /// <summary>Switches to the device, unless the current one is in the middle of a press.</summary>
    internal static void Follow(PointingDevice device)
    {
        if (!Primary.IsPressed && !Primary.ChangedThisFrame)
            Device = device;
    }

    internal static void Reset(PointingDevice device) => (Device, IsOverInterface) = (device, false);
}
