namespace Engine2D;

/// <summary>A method that pauses and goes on in later frames.</summary>
public sealed class Routine
{
    internal static void ResumeAll() { }

    internal static void StopAll(Component component) { }

    internal static void Reset() { }
}
