namespace Engine2D;

/// <summary>Distances from the four sides of a rectangle, inwards; negative ones reach beyond it.</summary>
public readonly record struct Padding(float Left, float Bottom, float Right, float Top)
{
    public Padding(float all) : this(all, all, all, all) { }

    public float Width => Left + Right;

    public float Height => Bottom + Top;

    public Area Shrink(Area area) => Area.Between(
        new Vector2(area.Left + Left, area.Bottom + Bottom),
        new Vector2(area.Right - Right, area.Top - Top));
}
