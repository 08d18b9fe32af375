using System.Numerics;

namespace Engine2D;

/// <summary>A convex part of a collider, placed in the world. Most colliders have one.</summary>
internal sealed class Piece(Collider collider, Vector2[] corners, float radius = 0)
{
    public const int MostCorners = 4;

    private readonly Vector2[] _placed = new Vector2[corners.Length];
    private int _count;

    public Collider Collider { get; } = collider;

    /// <summary>Counter-clockwise, without duplicates.</summary>
    public ReadOnlySpan<Vector2> Corners => _placed.AsSpan(0, _count);

    public float Radius { get; private set; }

    public int Lowest { get; private set; }

    public int Highest { get; private set; }

    public Vector2 Min { get; private set; }

    public Vector2 Max { get; private set; }

    /// <summary>Its index in the <see cref="PieceMap"/>; negative while it is not in it.</summary>
    public int Slot { get; set; } = -1;

    /// <summary>Computes the outline in the world from the placement of the collider's object.</summary>
    public void Place(in Matrix3x2 matrix)
    {
        _count = Lowest = Highest = 0;
        var mirrored = matrix.M11 * matrix.M22 < matrix.M12 * matrix.M21;
        for (var i = 0; i < corners.Length; i++)
        {
            var corner = Transform.Apply(matrix, corners[mirrored ? corners.Length - 1 - i : i]);
            if (_count > 0 && (corner == _placed[_count - 1] || corner == _placed[0]))
                continue;

            _placed[_count] = corner;
            if (IsBelow(corner, _placed[Lowest]))
                Lowest = _count;
            if (IsBelow(_placed[Highest], corner))
                Highest = _count;
            _count++;
        }

        Radius = radius == 0 ? 0 : radius * MathF.Sqrt(MathF.Max(
            matrix.M11 * matrix.M11 + matrix.M12 * matrix.M12,
            matrix.M21 * matrix.M21 + matrix.M22 * matrix.M22));
        var (left, right) = (_placed[0].X, _placed[0].X);
        for (var i = 1; i < _count; i++)
            (left, right) = (MathF.Min(left, _placed[i].X), MathF.Max(right, _placed[i].X));
        Min = new Vector2(left - Radius, _placed[Lowest].Y - Radius);
        Max = new Vector2(right + Radius, _placed[Highest].Y + Radius);
    }

    private static bool IsBelow(Vector2 a, Vector2 b) => a.Y < b.Y || (a.Y == b.Y && a.X < b.X);
}
