using Tools;

namespace MobileController;

public interface IVirtualController
{
    /// <summary>True while the player touches the controller.</summary>
    ReadOnlyReactiveValue<bool> IsActive { get; }
}

/// <summary>Turns touches into one of four directions, or none, that the player character follows.</summary>
public abstract class VirtualController : Component, IVirtualController, IPointerDown, IDrag, IPointerUp
{
    [Authored] private Vector2ReactiveVariable _direction = null!;

    private readonly ReactiveValue<bool> _isInInteraction = new();

    public ReadOnlyReactiveValue<bool> IsActive => _isInInteraction;

    /// <summary>The distance a touch must move before it counts as a direction.</summary>
    protected virtual float DeadZone => 0;

    public abstract void OnPointerDown(PointerEvent pointer);

    public abstract void OnDrag(PointerEvent pointer);

    public void OnPointerUp(PointerEvent pointer) => ReturnToDefaultPosition(forceNotify: false);

    /// <summary>Keeps only the dominant axis; an exact diagonal gives 0 on both.</summary>
    public float RestrainAxisValueToFourDirection(float value, float other) =>
        Math.Abs(value) > DeadZone && Math.Abs(value) > Math.Abs(other) ? Math.Sign(value) : 0;

    public Vector2 RestrainToAllowedDirections(Vector2 direction) => new(
        RestrainAxisValueToFourDirection(direction.X, direction.Y),
        RestrainAxisValueToFourDirection(direction.Y, direction.X));

    protected void Point(Vector2 touch)
    {
        _direction.SetValue(RestrainToAllowedDirections(touch));
        _isInInteraction.Value = true;
    }

    protected virtual void ReturnToDefaultPosition(bool forceNotify)
    {
        _direction.SetValue(Vector2.Zero, forceNotify);
        _isInInteraction.Value = false;
    }

    protected override void OnDisabled() => ReturnToDefaultPosition(forceNotify: true);
}
