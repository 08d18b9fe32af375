namespace Engine2D;

/// <summary>Where a ray enters a collider. A ray that starts inside one meets it at once.</summary>
public readonly record struct RayHit(Collider Collider, Vector2 Point, float Distance);
