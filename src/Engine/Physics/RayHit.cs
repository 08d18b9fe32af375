namespace Engine2D;

/// <summary>Where a ray enters a collider. A ray that starts inside one hits it at distance 0.</summary>
public readonly record struct RayHit(Collider Collider, Vector2 Point, float Distance);
