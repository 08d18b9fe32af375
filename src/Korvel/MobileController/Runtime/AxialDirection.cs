namespace MobileController;

public enum AxialDirection
{
    Up = 0,
    Down = 1,
    Left = 2,
    Right = 3,
}

public static class Extensions
{
    public static Vector2 ToVector2(this AxialDirection direction) => direction switch
    {
        AxialDirection.Up => new Vector2(0, 1),
        AxialDirection.Down => new Vector2(0, -1),
        AxialDirection.Left => new Vector2(-1, 0),
        AxialDirection.Right => new Vector2(1, 0),
        _ => Vector2.Zero,
    };

    /// <summary>True if the vector has a component in this direction; a diagonal vector matches two directions.</summary>
    public static bool HasSameDirection(this AxialDirection direction, Vector2 vectorDirection)
    {
        var unit = direction.ToVector2();
        return unit.X * vectorDirection.X > 0 || unit.Y * vectorDirection.Y > 0;
    }
}
