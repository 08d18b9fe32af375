namespace Engine2D;

/// <summary>Two touching colliders, as seen from the object that is told.</summary>
/// <param name="IsTrigger">True when at least one of the two only notices and does not block.</param>
public readonly record struct Contact(Collider Own, Collider Other, bool IsTrigger)
{
    /// <summary>Where the other collider is nearest to the middle of the own one.</summary>
    public Vector2 Point => Other.ClosestPoint(Own.Bounds.Center);
}
