namespace Tools2D;

/// <summary>Gives its body a random speed in a fixed direction.</summary>
public sealed class RandomSpeedSetter : Component
{
    [Authored] private float _speedMin = 3;
    [Authored] private float _speedMax = 6;
    [Authored] private Direction2D _direction = Direction2D.Right;

    private Body _rb = null!;

    protected override void OnCreated() => _rb = this.Get<Body>()!;

    protected override void OnEnabled() => _rb.Velocity = _direction.ToVector2() * Chance.Between(_speedMin, _speedMax);
}
