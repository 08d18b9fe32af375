namespace UITools;

/// <summary>
/// Keeps its rectangle at the screen position of a world point, shifted so that its content stays in the window and covers no
/// <see cref="UncoveredWidget"/>. If the point itself is off screen, the content leaves the screen with it.
/// </summary>
public sealed class WorldPointFollower : Component
{
    private const float Margin = 8;

    [Authored] private SceneObject _target = null!;
    [Authored] private RectTransform _content = null!;

    /// <summary>The bubble's tail, at the lower right of the content, which keeps pointing at the world point when the content is shifted.</summary>
    [Authored] private RectTransform? _tail;

    private float _tailHome;

    protected override void OnCreated() => _tailHome = _tail?.AnchoredPosition.X ?? 0;

    protected override void OnEnabled() => Follow();

    protected override void OnLateUpdate() => Follow();

    private void Follow()
    {
        if (Camera.Main is not { } camera)
            return;

        var place = Rect.Position = camera.ToScreen(_target.Transform.Position);
        var aside = IsInSight(place) ? FindWayIntoSight() : Vector2.Zero;
        Rect.Position += aside;
        if (_tail != null)
            PointBack(_tail, aside.X);
    }

    private Vector2 FindWayIntoSight()
    {
        var way = WindowBounds.FindWayInside(_content, Margin);
        return way + UncoveredWidget.FindWayBeside(Area.Between(_content.ToWorld(_content.Area.Min) + way, _content.ToWorld(_content.Area.Max) + way), Margin);
    }

    /// <summary>Moves the tail back by the content's shift, but not past the content's other end.</summary>
    private void PointBack(RectTransform tail, float aside)
    {
        var otherEnd = Math.Min(_tailHome, tail.Size.X - _tailHome - _content.Area.Width);
        tail.AnchoredPosition = tail.AnchoredPosition with { X = Math.Clamp(_tailHome - aside, otherEnd, _tailHome) };
    }

    /// <summary>Includes a margin, because a character is still visible when the point above it is just off screen.</summary>
    private static bool IsInSight(Vector2 place)
    {
        var edge = Screen.Height / 12f;
        return place.X > -edge && place.X < Screen.Width + edge && place.Y > -edge && place.Y < Screen.Height + edge;
    }
}
