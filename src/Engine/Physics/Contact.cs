namespace Engine2D;

/// <summary>Two touching colliders, from the point of view of the notified object.</summary>
/// <param name="IsTrigger">True if at least one of the two is a trigger.</param>
public readonly record struct Contact(Collider Own, Collider Other, bool IsTrigger)
{
    /// <summary>The point of the other collider that is closest to the centre of <see cref="Own"/>.</summary>
    public Vector2 Point => Other.ClosestPoint(Own.Bounds.Center);
}
