namespace Engine2D;

/// <summary>Distances from the four sides of a rectangle, inwards; negative ones reach beyond it.</summary>
public readonly record struct Padding(float Left = 0, float Top = 0, float Right = 0, float Bottom = 0)
{
    public float Width => Left + Right;

    public float Height => Top + Bottom;

    public static Padding All(float side) => new(side, side, side, side);

    public Area Shrink(Area area) => Area.Between(
        new Vector2(area.Left + Left, area.Bottom + Bottom),
        new Vector2(area.Right - Right, area.Top - Top));
}
