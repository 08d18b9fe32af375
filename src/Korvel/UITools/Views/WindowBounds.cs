namespace UITools;

/// <summary>Moves its rectangle back whenever a part of it would lie outside the window.</summary>
public sealed class WindowBounds : Component
{
    /// <summary>The distance that it keeps from the edges, in pixels.</summary>
    [Authored] private float _margin = 8;

    /// <summary>What is larger than the window shows its upper left corner.</summary>
    protected override void OnLateUpdate()
    {
        Canvas.LayOut();
        var (min, max) = (Rect.ToWorld(Rect.Area.Min), Rect.ToWorld(Rect.Area.Max));
        var way = new Vector2(
            Math.Max(Math.Min(0, Screen.Width - _margin - max.X), _margin - min.X),
            Math.Min(Math.Max(0, _margin - min.Y), Screen.Height - _margin - max.Y));
        if (way != Vector2.Zero)
            Rect.Position += way;
    }
}
