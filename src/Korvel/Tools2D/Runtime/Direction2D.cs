using System.ComponentModel;
using Microsoft.Xna.Framework;

namespace Tools2D;

/// <summary>The four directions that a character can face.</summary>
public enum Direction2D
{
    Up = 0,
    Down = 1,
    Left = 2,
    Right = 3,
}

public static class DirectionExtensions
{
    public static Vector2 ToVector2(this Direction2D direction) => direction switch
    {
        Direction2D.Up => new Vector2(0, 1),
        Direction2D.Down => new Vector2(0, -1),
        Direction2D.Left => new Vector2(-1, 0),
        Direction2D.Right => new Vector2(1, 0),
        _ => Vector2.Zero,
    };

    /// <summary>The nearest direction. An exact diagonal gives left or right when it points up, and down when it points down.</summary>
    public static Direction2D ToDirection(this Vector2 v)
    {
        var (x, y) = (Math.Abs(v.X), Math.Abs(v.Y));
        if (y > x)
            return v.Y > 0 ? Direction2D.Up : Direction2D.Down;
        if (y < x || v.Y > 0)
            return v.X > 0 ? Direction2D.Right : Direction2D.Left;
        return Direction2D.Down;
    }

    public static Direction2D ToDirection(this Vector3 v) => new Vector2(v.X, v.Y).ToDirection();

    public static Direction2D GetOpposite(this Direction2D direction) => direction switch
    {
        Direction2D.Up => Direction2D.Down,
        Direction2D.Down => Direction2D.Up,
        Direction2D.Left => Direction2D.Right,
        Direction2D.Right => Direction2D.Left,
        _ => throw new InvalidEnumArgumentException(nameof(direction), (int)direction, typeof(Direction2D)),
    };

    /// <summary>True if the vector has a component in this direction.</summary>
    public static bool HasSameDirection(this Direction2D direction, Vector2 v) => Vector2.Dot(direction.ToVector2(), v) > 0;

    /// <summary>True if a character at <paramref name="me"/> that faces this direction is facing <paramref name="other"/>.</summary>
    public static bool IsFacing(this Direction2D direction, Vector2 me, Vector2 other) => (other - me).ToDirection() == direction;
}
