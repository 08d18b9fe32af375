namespace Engine2D;

/// <summary>Moves a value towards another one over time.</summary>
public abstract class Tween
{
    internal static void AdvanceAll() { }

    internal static void Reset() { }
}
