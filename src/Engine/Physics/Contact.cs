namespace Engine2D;

/// <summary>Two touching colliders, as seen from the object that is told.</summary>
public readonly record struct Contact(Collider Own, Collider Other, Vector2 Point)
{
    /// <summary>True when at least one of the two only notices and does not block.</summary>
    public bool IsTrigger => Own.IsTrigger || Other.IsTrigger;
}
