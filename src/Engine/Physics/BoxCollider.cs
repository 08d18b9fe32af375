namespace Engine2D;

/// <summary>A rectangle that turns with its object.</summary>
public sealed class BoxCollider : Collider
{
    [Authored] private Vector2 _size = Vector2.One;
    [Authored] private float _rounding;

    public Vector2 Size
    {
        get => _size;
        set => Reshape(ref _size, value);
    }

    /// <summary>The radius of the corners. A rounded box slides past the corners of houses where a sharp one gets caught.</summary>
    public float Rounding
    {
        get => _rounding;
        set => Reshape(ref _rounding, value);
    }

    private protected override Piece[] Shape()
    {
        var half = new Vector2(Math.Abs(Size.X), Math.Abs(Size.Y)) / 2;
        var radius = Math.Clamp(Rounding, 0, Math.Min(half.X, half.Y));
        half -= new Vector2(radius);
        return
        [
            new Piece(this, [Offset - half, Offset + new Vector2(half.X, -half.Y), Offset + half, Offset + new Vector2(-half.X, half.Y)], radius),
        ];
    }
}
