/*
 * Offsets the knob by the walking direction, taken from the shared variable or the move action,
 * whichever reported last.
 */
using Tools;

namespace MobileController;

/// <summary>Moves the knob of the joystick, whichever device the player walks with.</summary>
public sealed class JoystickView : Component
{
    [Authored] private int _maxDistanceFromCenterInPx = 100;
    [Authored] private Vector2ReactiveVariable _direction = null!;
    [Authored] private InputAction _moveAction = null!;

    /// <summary>
    /// The first value the property delivers is skipped.
    /// </summary>
    protected override void OnStarted() => _direction.Property.Skip(1).Subscribe(Show).AddTo(this);

    protected override void OnEnabled() =>
        _moveAction.Performed.Merge(_moveAction.Cancelled).Subscribe(move => Show(move.Value)).AddToEnabled(this);

    /// <summary>
    /// With the default of 100, (0, -1) puts the knob at (0, -100) and zero puts it back at the
    /// anchor.
    /// </summary>
    private void Show(Vector2 direction) => Rect.AnchoredPosition = direction * _maxDistanceFromCenterInPx;
}
