/*
 * Measures drags from the point where the touch began and lets the base class reduce them to four
 * directions. The stick jumps to the touch and returns home on release or disabling.
 */
namespace MobileController;

/// <summary>A joystick that moves to where the touch begins.</summary>
public sealed class JoystickVirtualController : VirtualController
{
    [Authored] private RectTransform _joystick = null!;

    /// <summary>
    /// Null until OnStarted has read it; a return before then resets the direction but leaves the
    /// stick in place.
    /// </summary>
    private Vector2? _defaultPosition;
    private Vector2 _touchInitPosition;

    public override void OnPointerDown(PointerEvent pointer)
    {
        // Marks the controller as active without giving a direction yet.
        Point(Vector2.Zero);
        _touchInitPosition = pointer.Position;
        Place(Rect.FromWorld(pointer.Position));
    }

    public override void OnDrag(PointerEvent pointer)
    {
        // From (200, 100) to (230, 90) this is (30, -10), which Point reduces to (1, 0). A drag
        // back to the exact start keeps the last direction.
        var direction = pointer.Position - _touchInitPosition;
        if (direction != Vector2.Zero)
            Point(direction);
    }

    protected override void OnStarted()
    {
        _defaultPosition = _joystick.LocalPosition;
        ReturnToDefaultPosition(forceNotify: false);
    }

    protected override void ReturnToDefaultPosition(bool forceNotify)
    {
        base.ReturnToDefaultPosition(forceNotify);
        if (_defaultPosition is { } home)
            Place(home);
    }

    private void Place(Vector2 position)
    {
        _joystick.LocalPosition = position;
        _joystick.LocalDepth = 0;
    }
}
