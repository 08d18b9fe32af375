namespace Engine2D;

/// <summary>A circle; on an object with different scales it takes the larger one and stays round.</summary>
public sealed class CircleCollider : Collider
{
    [Authored] private float _radius = 0.5f;

    public float Radius
    {
        get => _radius;
        set => Reshape(ref _radius, value);
    }

    private protected override Piece[] Shape() => [new Piece(this, [Offset], Math.Abs(Radius))];
}
