namespace Engine2D;

/// <summary>
/// The source of all randomness in the game. Never use a separate generator, so that a seed or a replaced source reproduces a
/// whole run.
/// </summary>
public static class Chance
{
    /// <summary>The shared generator; tests replace it.</summary>
    public static Random Source { get; set; } = new();

    /// <summary>Reseeds the generator, to make the random sequence reproducible.</summary>
    public static void Seed(int seed) => Source = new Random(seed);

    /// <summary>A uniformly random number between two bounds.</summary>
    public static float Between(float low, float high) => low + (high - low) * Source.NextSingle();

    /// <summary>True with a probability from 0 to 1.</summary>
    public static bool Happens(double probability) => Source.NextDouble() < probability;

    internal static void Reset() => Source = new Random();
}
