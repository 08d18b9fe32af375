namespace Engine2D;

/// <summary>Decides whether a value changed, by the type's own equality. Vectors that differ only by rounding count as equal.</summary>
internal static class Sameness<T>
{
    public static readonly IEqualityComparer<T> Comparer =
        typeof(T) == typeof(Vector2) ? (IEqualityComparer<T>)(object)new SamePoints() : EqualityComparer<T>.Default;
}

internal sealed class SamePoints : IEqualityComparer<Vector2>
{
    public bool Equals(Vector2 one, Vector2 other) => Vector2.DistanceSquared(one, other) < 1e-10f;

    public int GetHashCode(Vector2 point) => 0;
}
