using Tools;

namespace Tools2D;

/// <summary>Flips or rotates a sprite drawn for one direction to match the character's direction.</summary>
public sealed class SpriteFliperAccordingToDirection : Component
{
    [Authored] private Direction2D _defaultDirection = Direction2D.Right;
    [Authored] private bool _allowRotate = true;

    private SpriteRenderer _renderer = null!;

    /// <summary>Degrees, counter-clockwise; 0 for the opposite direction, for which the sprite is mirrored.</summary>
    public float GetRotation(Direction2D direction) =>
        _allowRotate ? 90 * Math.Sign(Vector2.Dot(_defaultDirection.ToVector2().GetOrthogonal(), direction.ToVector2())) : 0;

    protected override void OnCreated()
    {
        _renderer = this.Get<SpriteRenderer>()!;
        this.GetAbove<DirectionDataContainer>()!.DirectionProperty.Subscribe(Turn).AddTo(this);
    }

    private void Turn(Direction2D direction)
    {
        var isOpposite = direction == _defaultDirection.GetOpposite();
        var isSideways = direction is Direction2D.Left or Direction2D.Right;
        (_renderer.FlipX, _renderer.FlipY) = (isOpposite && isSideways, isOpposite && !isSideways);
        Transform.LocalRotation = GetRotation(direction);
    }
}
