namespace UITools;

/// <summary>
/// Keeps its rectangle where the player sees a place of the world, as far as that leaves its content in the window.
/// A place that is itself out of sight takes the content along.
/// </summary>
public sealed class WorldPointFollower : Component
{
    private const float Margin = 8;

    [Authored] private SceneObject _target = null!;
    [Authored] private RectTransform _content = null!;

    /// <summary>Part of the content, at its lower right, that goes on pointing at the place when the content has to move aside.</summary>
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
        var aside = IsInSight(place) ? WindowBounds.FindWayInside(_content, Margin) : Vector2.Zero;
        Rect.Position += aside;
        if (_tail != null)
            PointBack(_tail, aside.X);
    }

    /// <summary>Goes back as far as the content went aside, but not beyond its other end.</summary>
    private void PointBack(RectTransform tail, float aside)
    {
        var otherEnd = Math.Min(_tailHome, tail.Size.X - _tailHome - _content.Area.Width);
        tail.AnchoredPosition = tail.AnchoredPosition with { X = Math.Clamp(_tailHome - aside, otherEnd, _tailHome) };
    }

    /// <summary>Somebody is still seen when the place above them is just out of the picture.</summary>
    private static bool IsInSight(Vector2 place)
    {
        var edge = Screen.Height / 12f;
        return place.X > -edge && place.X < Screen.Width + edge && place.Y > -edge && place.Y < Screen.Height + edge;
    }
}
