namespace Tools;

public static class RectExtensions
{
    public static Vector2 PickRandomPoint(this Area rect) =>
        new(Chance.Between(rect.Left, rect.Right), Chance.Between(rect.Bottom, rect.Top));

    /// <summary>The middle of the edge with the lowest y.</summary>
    public static Vector2 TopCenter(this Area rect) => new((rect.Left + rect.Right) * 0.5f, rect.Bottom);
}
