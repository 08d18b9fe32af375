using Microsoft.Xna.Framework;

namespace Tools;

public static class VectorExtensions
{
    public static float DistanceTo(this Vector2 p1, Vector2 p2) => Vector2.Distance(p1, p2);

    /// <summary>The vector after a quarter turn counter-clockwise.</summary>
    public static Vector2 GetOrthogonal(this Vector2 v) => new(-v.Y, v.X);

    public static Vector2 ToVector2(this Vector3 v) => new(v.X, v.Y);
}
