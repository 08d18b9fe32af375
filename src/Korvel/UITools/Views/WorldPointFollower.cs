namespace UITools;

/// <summary>
/// Keeps its rectangle at the screen position of a world point, shifted so that its content stays in the window and covers no
/// <see cref="UncoveredWidget"/>. If the point itself is off screen, the content leaves the screen with it.
/// </summary>
public sealed class WorldPointFollower : Component
{
    private const float Margin = 8;

    /// <summary>The distance of the tail from both ends of the content.</summary>
    private const float TailMargin = 24;

    /// <summary>Half the width, and the height, of a character, in scene units.</summary>
    private static readonly Vector2 Body = new(0.5f, 1.5f);

    [Authored] private SceneObject _target = null!;
    [Authored] private RectTransform _content = null!;

    /// <summary>The tail at the content's lower edge, which keeps pointing at the world point when the content is shifted.</summary>
    [Authored] private RectTransform? _tail;

    /// <summary>The feet of the character below the world point. Content that finds no room above the character lies beside it.</summary>
    [Authored] private SceneObject? _owner;

    private float _tailHome;

    protected override void OnCreated() => _tailHome = _tail?.AnchoredPosition.X ?? 0;

    protected override void OnEnabled() => Follow();

    protected override void OnLateUpdate() => Follow();

    private void Follow()
    {
        if (Camera.Main is not { } camera)
            return;

        var place = Rect.Position = camera.ToScreen(_target.Transform.Position);
        var aside = IsInSight(place) ? FindWayIntoSight(camera) : Vector2.Zero;
        Rect.Position += aside;
        if (_tail != null)
            PointBack(_tail, aside.X);
    }

    private Vector2 FindWayIntoSight(Camera camera)
    {
        var inside = WindowBounds.FindWayInside(_content, Margin);
        var content = Area.Between(_content.ToWorld(_content.Area.Min) + inside, _content.ToWorld(_content.Area.Max) + inside);
        var way = UncoveredWidget.FindWayBeside(content, Margin);
        if (_owner == null)
            return inside + way;

        var feet = _owner.Transform.Position;
        var body = Area.Between(camera.ToScreen(feet - new Vector2(Body.X, 0)), camera.ToScreen(feet + Body));
        return inside + (body.Overlaps(new Area(content.Min + way, content.Size)) ? FindWayToSide(content, body) ?? way : way);
    }

    /// <summary>The shorter way to a free side of the body; null if neither is free.</summary>
    private static Vector2? FindWayToSide(Area content, Area body)
    {
        Vector2? way = null;
        foreach (var aside in (ReadOnlySpan<float>)[body.Right - content.Left, body.Left - content.Right])
        {
            var beside = new Area(content.Min + new Vector2(aside, 0), content.Size);
            if ((way == null || Math.Abs(aside) < Math.Abs(way.Value.X)) && beside.Left >= Margin && beside.Right <= Screen.Width - Margin && UncoveredWidget.FindWayBeside(beside, Margin) == Vector2.Zero)
                way = new Vector2(aside, 0);
        }

        return way;
    }

    /// <summary>Moves the tail back by the content's shift, but not past the content's ends.</summary>
    private void PointBack(RectTransform tail, float aside)
    {
        var first = TailMargin + tail.Size.X * tail.Pivot.X - _content.Area.Width * tail.AnchorMin.X;
        var last = first + _content.Area.Width - tail.Size.X - 2 * TailMargin;
        tail.AnchoredPosition = tail.AnchoredPosition with { X = Math.Clamp(_tailHome - aside, Math.Min(first, last), last) };
    }

    /// <summary>Includes a margin, because a character is still visible when the point above it is just off screen.</summary>
    private static bool IsInSight(Vector2 place)
    {
        var edge = Screen.Height / 12f;
        return place.X > -edge && place.X < Screen.Width + edge && place.Y > -edge && place.Y < Screen.Height + edge;
    }
}
