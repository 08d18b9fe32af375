namespace Engine2D;

/// <summary>Moves bodies, resolves collisions, sends contact events and answers spatial queries.</summary>
public static class PhysicsWorld
{
    private static readonly PieceMap Map = new();
    private static readonly List<Body> Bodies = [];
    private static readonly List<Collider> Displaced = [];
    private static readonly List<Piece> Near = [];
    private static int _appearances;

    /// <summary>
    /// Fills the list with all hits of a ray, including triggers, the nearest first. A zero direction finds the colliders at the
    /// start point.
    /// </summary>
    public static void Raycast(Vector2 start, Vector2 direction, float length, LayerMask layers, List<RayHit> hits)
    {
        hits.Clear();
        var way = direction == Vector2.Zero ? Vector2.Zero : Vector2.Normalize(direction) * Math.Clamp(length, 0, 1e6f);
        Find(Vector2.Min(start, start + way), Vector2.Max(start, start + way));
        foreach (var piece in Near)
        {
            if (!layers.Contains(piece.Collider.Object.Layer))
                continue;

            var (time, normal) = (MathF.BitIncrement(1), Vector2.Zero);
            if (Outline.Distance(piece.Corners, start, out _) <= piece.Radius)
                time = 0;
            else if (!Outline.Meets(piece.Corners, piece.Radius, start, way, ref time, ref normal))
                continue;

            Insert(new RayHit(piece.Collider, start + way * time, way.Length() * time), hits);
        }
    }

    /// <summary>Fills the list with the colliders that overlap a circle, including triggers.</summary>
    public static void FindInCircle(Vector2 center, float radius, LayerMask layers, List<Collider> found)
    {
        found.Clear();
        Find(center - new Vector2(radius), center + new Vector2(radius));
        foreach (var piece in Near)
            if (layers.Contains(piece.Collider.Object.Layer)
                && Outline.Distance(piece.Corners, center, out _) <= piece.Radius + radius
                && !found.Contains(piece.Collider))
                found.Add(piece.Collider);
    }

    /// <summary>Fills the list with the colliders at a point, including triggers.</summary>
    public static void FindAt(Vector2 point, LayerMask layers, List<Collider> found) => FindInCircle(point, 0, layers, found);

    /// <summary>Moves every body to its simulated position before the next step.</summary>
    internal static void BeginStep()
    {
        for (var i = 0; i < Bodies.Count; i++)
            Bodies[i].Settle();
    }

    /// <summary>Moves interpolated bodies to their displayed position between two steps.</summary>
    internal static void Glide(float share)
    {
        for (var i = 0; i < Bodies.Count; i++)
            Bodies[i].Glide(share);
    }

    internal static void Step(double seconds)
    {
        for (var i = 0; i < Bodies.Count; i++)
        {
            Refresh();
            Bodies[i].Advance((float)seconds);
        }

        Refresh();
        Contacts.Update();
        Contacts.Publish();
    }

    internal static void Reset()
    {
        Refresh();
        Contacts.Reset();
    }

    internal static void Add(Body body) => Bodies.Add(body);

    internal static void Remove(Body body) => Bodies.Remove(body);

    internal static int NextAppearance() => ++_appearances;

    /// <summary>Records a collider that was moved, changed or added since the last refresh.</summary>
    internal static void MarkDisplaced(Collider collider) => Displaced.Add(collider);

    internal static void Remove(Collider collider)
    {
        foreach (var piece in collider.Pieces)
            Map.Remove(piece);
    }

    /// <summary>Applies the collider changes since the last refresh.</summary>
    internal static void Refresh()
    {
        if (Displaced.Count == 0)
            return;

        foreach (var collider in Displaced)
        {
            if (collider.Settle())
                foreach (var piece in collider.Pieces)
                    Map.Put(piece);
            else
                Remove(collider);
            Contacts.Check(collider);
        }

        Displaced.Clear();
    }

    /// <summary>The pieces whose bounds overlap the rectangle. The list is reused by the next query.</summary>
    internal static List<Piece> Find(Vector2 min, Vector2 max)
    {
        Refresh();
        Map.Find(min, max, Near);
        return Near;
    }

    /// <summary>Keeps the hits sorted, and only the nearest one of each collider.</summary>
    private static void Insert(RayHit hit, List<RayHit> hits)
    {
        for (var i = 0; i < hits.Count; i++)
        {
            if (hits[i].Collider != hit.Collider)
                continue;
            if (hits[i].Distance <= hit.Distance)
                return;

            hits.RemoveAt(i);
            break;
        }

        var place = hits.Count;
        while (place > 0 && hits[place - 1].Distance > hit.Distance)
            place--;
        hits.Insert(place, hit);
    }
}
