namespace Engine2D;

/// <summary>Finds what the pointer and the selection mean, and tells the objects.</summary>
public static class PointerEvents
{
    internal static void Publish() { }

    internal static void Reset() { }
}
