namespace UITools;

/// <summary>Moves its rectangle back whenever a part of it would lie outside the window.</summary>
public sealed class WindowBounds : Component
{
    /// <summary>The distance that it keeps from the edges, in pixels.</summary>
    [Authored] private float _margin = 8;

    /// <summary>The offset that moves the rectangle inside the window. One larger than the window is aligned at its upper left corner.</summary>
    public static Vector2 FindWayInside(RectTransform rect, float margin)
    {
        Canvas.LayOut();
        var (min, max) = (rect.ToWorld(rect.Area.Min), rect.ToWorld(rect.Area.Max));
        return new Vector2(
            Math.Max(Math.Min(0, Screen.Width - margin - max.X), margin - min.X),
            Math.Min(Math.Max(0, margin - min.Y), Screen.Height - margin - max.Y));
    }

    protected override void OnLateUpdate()
    {
        var way = FindWayInside(Rect, _margin);
        if (way != Vector2.Zero)
            Rect.Position += way;
    }
}
