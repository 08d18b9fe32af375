namespace Engine2D;

/// <summary>The position of content within a larger space.</summary>
public enum Alignment
{
    TopLeft,
    Top,
    TopRight,
    Left,
    Center,
    Right,
    BottomLeft,
    Bottom,
    BottomRight,
}

public static class AlignmentExtensions
{
    /// <summary>The fraction of the free space that goes to the left: 0, 0.5 or 1.</summary>
    public static float FromLeft(this Alignment alignment) => (int)alignment % 3 / 2f;

    /// <summary>The fraction of the free space that goes above: 0, 0.5 or 1.</summary>
    public static float FromTop(this Alignment alignment) => (int)alignment / 3 / 2f;
}
