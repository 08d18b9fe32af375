namespace Engine2D;

/// <summary>What the player's devices do.</summary>
public static class Input
{
    internal static void ReadDevices() { }

    internal static void Publish() { }

    internal static void Reset() { }
}
