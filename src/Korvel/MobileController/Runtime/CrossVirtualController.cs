namespace MobileController;

/// <summary>A directional pad at a fixed position.</summary>
public sealed class CrossVirtualController : VirtualController
{
    /// <summary>The dead zone around the centre, as a fraction of the pad.</summary>
    [Authored] private float _dragOffsetPrc = 0.1f;

    [Authored] private RectTransform _touchContainer = null!;

    protected override float DeadZone => _dragOffsetPrc;

    public override void OnPointerDown(PointerEvent pointer) => Point(FromMiddle(pointer.Position));

    public override void OnDrag(PointerEvent pointer) => Point(FromMiddle(pointer.Position));

    protected override void OnCreated() => ReturnToDefaultPosition(forceNotify: false);

    /// <summary>From -0.5 to 0.5 inside the pad.</summary>
    private Vector2 FromMiddle(Vector2 touch) =>
        (_touchContainer.FromWorld(touch) - _touchContainer.Area.Center) / _touchContainer.Size;
}
