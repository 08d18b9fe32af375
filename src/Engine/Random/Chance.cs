namespace Engine2D;

/// <summary>
/// All that is random in the game is drawn here, never from a generator of one's own,
/// so that a seed or another source repeats a whole run.
/// </summary>
public static class Chance
{
    /// <summary>The generator that everybody shares; tests put their own here.</summary>
    public static Random Source { get; set; } = new();

    /// <summary>From now on the same draws come in the same order.</summary>
    public static void Seed(int seed) => Source = new Random(seed);

    /// <summary>A uniform draw between two numbers.</summary>
    public static float Between(float low, float high) => low + (high - low) * Source.NextSingle();

    /// <summary>True with a probability from 0 to 1.</summary>
    public static bool Happens(double probability) => Source.NextDouble() < probability;

    internal static void Reset() => Source = new Random();
}
