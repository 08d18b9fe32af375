using Microsoft.Xna.Framework;

namespace Tools;

public static class VectorExtensions
{
    public static float DistanceTo(this Vector2 p1, Vector2 p2) => Vector2.Distance(p1, p2);

    /// <summary>The vector after a quarter turn counter-clockwise.</summary>
    public static Vector2 GetOrthogonal(this Vector2 v) => new(-v.Y, v.X);

    public static Vector2 ToVector2(this Vector3 v) => new(v.X, v.Y);

    /// <summary>True for points that only differ by rounding.</summary>
    public static bool IsAlmostEqualTo(this Vector2 value, Vector2 other) => Vector2.DistanceSquared(value, other) < 1e-10f;

    /// <summary>The vector with a length of 1; a near-zero vector gives zero.</summary>
    public static Vector2 Normalized(this Vector2 v) => v.Length() is > 1e-5f and var length ? v / length : Vector2.Zero;
}
