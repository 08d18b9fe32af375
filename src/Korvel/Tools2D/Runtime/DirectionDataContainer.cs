using Tools;

namespace Tools2D;

/// <summary>Holds the direction a character faces and whether it is moving or spinning. Stopping keeps the direction.</summary>
public sealed class DirectionDataContainer : Component
{
    [Authored] private Direction2D _initDirection;

    private readonly ReactiveValue<Vector2> _movement = new();
    private readonly ReactiveValue<bool> _isMoving = new(), _isSpinning = new();

    public DirectionDataContainer() => DirectionProperty = _movement.Derive(DirectionExtensions.ToDirection);

    /// <summary>The last non-zero movement.</summary>
    public ReadOnlyReactiveValue<Vector2> MovementProperty => _movement;

    public ReadOnlyReactiveValue<Direction2D> DirectionProperty { get; }

    public ReadOnlyReactiveValue<bool> IsMoving => _isMoving;

    public ReadOnlyReactiveValue<bool> IsSpinning => _isSpinning;

    public Direction2D CurrentDirection => _movement.Value.ToDirection();

    public Direction2D InitDirection => _initDirection;

    /// <summary>Faces along the vector; a zero vector changes nothing.</summary>
    public void SetDirection(Vector2 direction)
    {
        if (!direction.IsAlmostEqualTo(Vector2.Zero))
            _movement.Value = direction;
    }

    public void SetDirection(Direction2D direction) => SetDirection(direction.ToVector2());

    public void SetIsMoving(bool isMoving) => _isMoving.Value = isMoving;

    public void SetIsSpinning(bool isSpinning) => _isSpinning.Value = isSpinning;

    protected override void OnCreated() => SetDirection(_initDirection);
}
