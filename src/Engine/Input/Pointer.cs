namespace Engine2D;

/// <summary>Where the player points, be it with a mouse, a finger or the virtual mouse.</summary>
public static class Pointer
{
    /// <summary>The device that pointed last.</summary>
    public static PointingDevice Device { get; private set; } = null!;

    /// <summary>In pixels of the window, from its bottom left corner.</summary>
    public static Vector2 Position => Device.Position.Value;

    /// <summary>The left button or a finger.</summary>
    public static InputControl Primary => Device.Primary;

    public static InputControl Secondary => Device.Secondary;

    /// <summary>Notches of the wheel in this frame, positive upwards and to the right.</summary>
    public static Vector2 Scroll => Device.Scroll.Value;

    /// <summary>True while something of the interface lies under the pointer; the world leaves such clicks alone.</summary>
    public static bool IsOverInterface { get; internal set; }

    /// <summary>Follows the device, unless another one is in the middle of a press.</summary>
    internal static void Follow(PointingDevice device)
    {
        if (!Primary.IsPressed && !Primary.ChangedThisFrame)
            Device = device;
    }

    internal static void Reset(PointingDevice device) => (Device, IsOverInterface) = (device, false);
}
