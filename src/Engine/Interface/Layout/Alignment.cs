namespace Engine2D;

/// <summary>Where something stands in the room that it does not fill.</summary>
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
    /// <summary>The part of the free room that lies to the left: 0, a half or 1.</summary>
    public static float FromLeft(this Alignment alignment) => (int)alignment % 3 / 2f;

    /// <summary>The part of the free room that lies above: 0, a half or 1.</summary>
    public static float FromTop(this Alignment alignment) => (int)alignment / 3 / 2f;
}
