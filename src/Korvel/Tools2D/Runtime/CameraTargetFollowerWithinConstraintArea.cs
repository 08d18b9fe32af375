using Tools;

namespace Tools2D;

/// <summary>Keeps the camera on its target, within the scene's camera bounds. If the scene is smaller than the view, the camera is centred.</summary>
public sealed class CameraTargetFollowerWithinConstraintArea : Component
{
    /// <summary>The share of the remaining way to <see cref="WantedDrop"/> covered in a second, and the least speed in units a second.</summary>
    private const float DropRate = 10, SlowestDrop = 2;

    [Authored] private SceneObject? _target;

    private readonly SerialDisposable _transition = new();
    private readonly ReactiveValue<float> _drop = new();

    /// <summary>The bounds colliders that the view currently touches.</summary>
    private readonly List<Collider> _currentColliders = [];

    private Camera _camera = null!;
    private CameraBoundsHolder? _cameraBounds;
    private Vector2 _mapCenter;
    private bool _isTransition;
    private bool _isDirty;

    public SceneObject? Target => _target;

    /// <summary>How far the camera should sink below its place, even beyond the bounds, while a panel covers the lower edge of the view.</summary>
    public float WantedDrop { get; set; }

    /// <summary>How far the camera has sunk so far.</summary>
    public float Drop => _drop.Value;

    public ReadOnlyReactiveValue<float> DropProperty => _drop;

    private float HalfWidth => _camera.GetWidth() / 2;

    private float HalfHeight => _camera.GetHeight() / 2;

    private bool MapSmallInX => _cameraBounds != null && _camera.GetWidth() > _cameraBounds.Width;

    private bool MapSmallInY => _cameraBounds != null && _camera.GetHeight() > _cameraBounds.Height;

    /// <summary>Moves the camera to another target, and follows it after the transition. A null target stops following.</summary>
    public void SetTarget(SceneObject? target, float transitionDuration, Easing ease)
    {
        SetTarget(target);
        if (target == null)
            return;

        _isTransition = true;
        SetDrop(0);
        _transition.Disposable = Transform.MoveTo(KeepInside(target.Transform.Position), transitionDuration).Ease(ease).OnCompleted(() => _isTransition = false);
    }

    public void SetTarget(SceneObject? target)
    {
        _transition.Disposable = null;
        (_target, _isTransition) = (target, false);
    }

    public bool IsTargetVisible() => _target.Exists() && _camera.IsInViewPort(_target.Transform.Position);

    /// <summary>The camera position for a given target position, limited by the bounds.</summary>
    public Vector2 LimitPosition(float x, float y)
    {
        if (!IsTargetVisible())
            return new Vector2(x, y);

        var center = Transform.Position;
        var touches = _currentColliders.Count > 0;
        var (lockedX, lockedY) = (touches && MapSmallInX, touches && MapSmallInY);
        var result = new Vector2(lockedX ? _mapCenter.X : x, lockedY ? _mapCenter.Y : y);
        foreach (var wall in _currentColliders)
        {
            var point = wall.ClosestPoint(center);
            if (!lockedX && IsHeldBy(point.X - center.X, x - center.X))
            {
                result.X = point.X + (point.X <= center.X ? HalfWidth : -HalfWidth);
                lockedX = true;
            }

            if (!lockedY && IsHeldBy(point.Y - center.Y, y - center.Y))
            {
                result.Y = point.Y + (point.Y <= center.Y ? HalfHeight : -HalfHeight);
                lockedY = true;
            }
        }

        _isDirty = false;
        return result;
    }

    protected override void OnCreated()
    {
        _transition.AddTo(this);
        _camera = this.Get<Camera>()!;
    }

    protected override void OnStarted()
    {
        _cameraBounds = Scenes.Find<CameraBoundsHolder>();
        _mapCenter = _cameraBounds?.Center ?? default;
    }

    protected override void OnContactEntered(Contact contact)
    {
        _currentColliders.Add(contact.Other);
        _isDirty = true;
    }

    protected override void OnContactExited(Contact contact)
    {
        _currentColliders.Remove(contact.Other);
        _isDirty = true;
    }

    protected override void OnLateUpdate()
    {
        if (!_target.Exists() || _isTransition)
            return;

        var place = _target.Transform.Position;
        Transform.Position += new Vector2(0, Drop);
        var limited = KeepInside(LimitPosition(place.X, place.Y));
        var step = Math.Max(Math.Abs(WantedDrop - Drop) * DropRate, SlowestDrop) * Time.Delta;
        SetDrop(Math.Clamp(WantedDrop, Drop - step, Drop + step));
        Transform.Position = limited - new Vector2(0, Drop);
    }

    /// <summary>The collider stays at the camera's usual place, so that the drop changes no contact with the bounds.</summary>
    private void SetDrop(float drop)
    {
        if (Drop == drop)
            return;

        _drop.Value = drop;
        this.Get<Collider>()?.Offset = new Vector2(0, drop);
    }

    /// <summary>On one axis, a wall blocks the camera unless the target is in the direction away from it.</summary>
    private bool IsHeldBy(float toWall, float toTarget) =>
        !toWall.IsAlmostZero() && (_isDirty || toTarget.IsAlmostZero() || toWall >= 0 == toTarget >= 0);

    /// <summary>
    /// Clamps to the bounds immediately, because a contact is only reported in the next physics step and the player would see
    /// beyond them until then.
    /// </summary>
    private Vector2 KeepInside(Vector2 place)
    {
        if (_cameraBounds == null)
            return place;

        var reach = new Vector2(
            MathF.Max(_cameraBounds.Width / 2 - HalfWidth, 0),
            MathF.Max(_cameraBounds.Height / 2 - HalfHeight, 0));
        return Vector2.Clamp(place, _mapCenter - reach, _mapCenter + reach);
    }
}
